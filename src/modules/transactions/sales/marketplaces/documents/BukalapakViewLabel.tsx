import { useState } from 'react';
import { config, ENDPOINTS, queryString } from '@/actions/ServiceFacade';
import { ServiceDocument, useParams } from '@/components/SharedComponents';
import { useSelectedStore } from '@/state/hooks';

/** A label or an invoice as the service renders it; it is always written in Indonesian. */
export function BukalapakViewLabel() {
  const { data, doc_type } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_VIEW_LABEL_SCREEN');
  const shop = useSelectedStore().url_id;
  const [url] = useState(() => {
    const { order_no_lazada, seller_lazada_id } = data;
    const query = queryString({ order_no_lazada, seller_lazada_id, doc_type });
    return `${config.BASE_URL}/api/${shop}/admin/v1/id${ENDPOINTS.SALES_LAZADA_DOWNLOAD_HTML}${query}`;
  });
  return <ServiceDocument url={url} />;
}
