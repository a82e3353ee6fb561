/*
 * Lists the orders not yet saved and sends the picked ones in one request. A request can succeed
 * as a whole while single orders fail; those are kept in `failed` and shown above the list until
 * the notice is closed or a later save replaces them.
 */
import { useState } from 'react';
import { POST_SALES_BUKALAPAK_BULK_SAVE_ACTION, type BukalapakOrder } from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BUKALAPAK } from '../markets';
import { BulkOrders } from './BulkOrders';
import { FailedOrders } from './FailedOrders';
import { useBukalapakBulk } from './useBukalapakBulk';

/** Brings several orders on Bukalapak into the store's own sales. */
export function BukalapakBulkSaveOrder() {
  const { selectedStore, returnData } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    'BUKALAPAK_BULK_SAVE_ORDER_SCREEN',
  );
  const { list, picks, done } = useBukalapakBulk({ shop: selectedStore, isSaved: false, reload: returnData });
  const [failed, setFailed] = useState<(BukalapakOrder & { message?: string })[]>([]);

  async function save() {
    const { status, data, failed_save } = await POST_SALES_BUKALAPAK_BULK_SAVE_ACTION(
      picks.picked.map(({ id, seller_bukalapak_id }) => ({ id, store_seller_id: seller_bukalapak_id })),
    );
    if (!status) return;
    // `Number` lets the count be a number or text: "0" gives an empty list, which also clears the
    // failures of an earlier run, and "2" keeps the returned orders.
    setFailed(Number(failed_save) ? data : []);
    done();
  }

  return (
    <BulkOrders
      market={BUKALAPAK}
      list={list}
      picks={picks}
      search
      mostAtOnce={15}
      empty={language.modGlobal.notFound}
      top={
        failed.length > 0 ? (
          <FailedOrders orders={failed} onClose={() => setFailed([])} reload={list.refresh} />
        ) : undefined
      }
      title={language.modMarketplace.saveOrder}
      onPress={save}
    />
  );
}
