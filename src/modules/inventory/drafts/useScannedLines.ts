import { useState } from 'react';
import {
  UPDATE_INVENTORY_OPNAME_EVERYTHING_ACTION,
  type Amount,
  type DraftEdit,
} from '@/actions/ServiceFacade';
import { pinStore } from '@/services/storeScope';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { counted, countedUnit, countKeyOf, type StockGoods } from './goods';
import { now } from './rules';
import { useInOrder } from './useInOrder';
import { useQuantities } from './useQuantities';

/** What was scanned, with the line of the stock count that it has become. */
export type ScannedLine = { id: Id; goods: StockGoods; qty: Amount; time: string };

/** The lines that one visit adds to a stock count. `onSaved` follows each change that the service has taken. */
export function useScannedLines(document: Id, onSaved: () => void) {
  const [lines, setLines] = useState<ScannedLine[]>([]);
  const inOrder = useInOrder();
  async function edit(body: object, change: DraftEdit) {
    const result = await inOrder(() =>
      UPDATE_INVENTORY_OPNAME_EVERYTHING_ACTION({ id: document, ...body }, change),
    );
    if (result.status) onSaved();
    return result;
  }

  const quantities = useQuantities(async (id, qty) => {
    const time = lines.find((line) => sameId(line.id, id))?.time ?? now();
    const { status } = await edit({ pk: id, time, qty }, 'updateitem');
    if (status) setLines((all) => all.map((line) => (sameId(line.id, id) ? { ...line, qty } : line)));
    return status;
  });

  async function add(goods: StockGoods, qty: Amount) {
    const time = now();
    const { status, data } = await edit(
      { time, product_ids: counted([goods], qty), product_uom_id: countedUnit(goods)?.id ?? null },
      'additem',
    );
    const line = data.items
      ?.filter(
        ({ product_id, product_variant_id }) =>
          sameId(product_id, goods.id) && (!goods.variant_id || sameId(product_variant_id, goods.variant_id)),
      )
      .at(-1);
    // Counted again, it may have joined its earlier line.
    if (line)
      setLines((all) => [
        ...all.filter(({ id }) => !sameId(id, line.id)),
        { id: line.id, goods, qty: line.qty ?? qty, time },
      ]);
    return status;
  }

  /** Takes a product out of the count, however often it was scanned. */
  async function remove(goods: StockGoods) {
    const inStore = pinStore();
    await quantities.flush();
    for (const { id } of lines.filter((line) => countKeyOf(line.goods) === countKeyOf(goods))) {
      const { status } = await inStore(() => edit({ pk: id }, 'removeitem'));
      if (!status) return;
      setLines((all) => all.filter((line) => !sameId(line.id, id)));
    }
  }

  return { lines, quantities, add, remove };
}
