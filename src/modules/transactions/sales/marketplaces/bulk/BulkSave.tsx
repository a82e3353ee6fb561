/*
 * Sends the picked orders to the marketplace's save call, passes the outcome to the selection, and
 * turns the returned failures into a notice above the list. The list and picks come from
 * useBulkOrders, limited to unsaved orders of the selected store.
 */
import { useState } from 'react';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { sameId } from '@/utils';
import type { ManagedMarket } from '../markets';
import { SearchableBulkOrders } from './BulkOrders';
import { FailedOrders, type FailedOrder } from './FailedOrders';
import { useBulkOrders } from './useBulkOrders';

/** Saves several marketplace orders into the store's sales. */
export function BulkSave({ market }: { market: ManagedMarket }) {
  const { selectedStore } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    `${market.prefix}_BULK_SAVE_ORDER_SCREEN`,
  );
  const { list, picks } = useBulkOrders(market, { shop: selectedStore, isSaved: false });
  const [failed, setFailed] = useState<FailedOrder[]>([]);

  async function save() {
    // Held before the await, so the lookup below uses the very orders that were sent, whatever
    // settle does to the selection.
    const { picked } = picks;
    const { data, failed_save, ...outcome } = await market.api.saveOrders(picked);
    picks.settle(outcome);
    if (!outcome.status) return;
    // A failure lacks the shop key that the order's detail needs.
    const failures = data.map((failure) => ({
      invoice_num: '',
      ...failure,
      ...picked.find(({ id }) => sameId(id, failure.id)),
    }));
    // Later spreads win: a picked order's own invoice_num replaces the failure's, and '' remains
    // only if neither has one. A run without failed_save empties the list, which removes an
    // earlier notice.
    setFailed(failed_save ? failures : []);
  }

  return (
    <SearchableBulkOrders
      market={market}
      list={list}
      picks={picks}
      top={
        failed.length > 0 ? (
          <FailedOrders market={market} orders={failed} onClose={() => setFailed([])} />
        ) : undefined
      }
      title={language.modMarketplace.saveOrder}
      onPress={save}
    />
  );
}
