import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bearerHeader, config, ENDPOINTS, queryString } from '@/actions/ServiceFacade';
import { Loading, EmptyOrError, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PrivatePage } from '@/platform/ui/PrivatePage';
import { useSelectedStore } from '@/state/hooks';

/** A label or an invoice as the service renders it; it is always written in Indonesian. */
export function BukalapakViewLabel() {
  const { data, doc_type } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_VIEW_LABEL_SCREEN');
  const shop = useSelectedStore().url_id;
  const [phase, setPhase] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [page] = useState(() => {
    const { order_no_lazada, seller_lazada_id } = data;
    const query = queryString({ order_no_lazada, seller_lazada_id, doc_type });
    return {
      url: `${config.BASE_URL}/api/${shop}/admin/v1/id${ENDPOINTS.SALES_LAZADA_DOWNLOAD_HTML}${query}`,
      headers: bearerHeader(),
    };
  });
  if (phase === 'failed')
    return <EmptyOrError text={language.loadFailed} onRetry={() => setPhase('loading')} />;
  return (
    <View style={styles.fill}>
      <PrivatePage
        {...page}
        // It is also called after a failure.
        onLoaded={() => setPhase((now) => (now === 'failed' ? now : 'ready'))}
        onFailed={() => setPhase('failed')}
      />
      {phase === 'loading' && <Loading style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
