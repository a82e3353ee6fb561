import { DOWNLOAD_BUKALAPAK_ORDER_ACTION, type BukalapakOrder } from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import { BUKALAPAK } from '../markets';
import { SearchableBulkOrders } from './BulkOrders';
import { useBulkOrders } from './useBulkOrders';

/** Downloads the PDFs of several orders. */
export function BukalapakBulkDownload() {
  const { selectedStore } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    'BUKALAPAK_BULK_DOWNLOAD_RECEIPT_SCREEN',
  );
  const { list, picks } = useBulkOrders(BUKALAPAK, { shop: selectedStore });

  /** Downloads sequentially; orders that fail stay selected. */
  async function download() {
    const inStore = pinStore();
    const failed: BukalapakOrder[] = [];
    for (const order of picks.picked) {
      if (!(await inStore(() => DOWNLOAD_BUKALAPAK_ORDER_ACTION(order)))) failed.push(order);
    }
    picks.setPicked(failed);
    if (failed.length > 0) toast.error(counted(failed.length, 'marketplaceTools.notDownloaded'));
  }

  return (
    <SearchableBulkOrders
      market={BUKALAPAK}
      list={list}
      picks={picks}
      title={language.modMarketplace.downOrder}
      onPress={download}
    />
  );
}
