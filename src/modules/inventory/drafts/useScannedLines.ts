import { useState } from 'react';
import {
  UPDATE_INVENTORY_OPNAME_EVERYTHING_ACTION,
  type DecimalValue,
  type DraftEdit,
} from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { writeDraft } from './draftWrites';
import { stockCountParam, countedUnit, countKeyOf, type StockGoods } from './goods';
import { currentTime } from './rules';
import { useQuantities } from './useQuantities';

/** `id` is that of the line in the stock count. */
export type ScannedLine = { id: Id; goods: StockGoods; qty: DecimalValue; time: string };

/** The lines added to a stock count since the scanner screen opened. */
export function useScannedLines(document: Id) {
  const [lines, setLines] = useState<ScannedLine[]>([]);
  const edit = (body: object, change: DraftEdit) =>
    writeDraft('opname', document, () =>
      UPDATE_INVENTORY_OPNAME_EVERYTHING_ACTION({ id: document, ...body }, change),
    );

  const quantities = useQuantities(async (id, qty) => {
    const time = lines.find((line) => sameId(line.id, id))?.time ?? currentTime();
    const { status } = await edit({ pk: id, time, qty }, 'updateitem');
    if (status) setLines((all) => all.map((line) => (sameId(line.id, id) ? { ...line, qty } : line)));
    return status;
  });

  async function add(goods: StockGoods, qty: DecimalValue) {
    const time = currentTime();
    const { status, data } = await edit(
      { time, product_ids: stockCountParam([goods], qty), product_uom_id: countedUnit(goods)?.id ?? null },
      'additem',
    );
    const line = data?.items
      ?.filter(
        ({ product_id, product_variant_id }) =>
          sameId(product_id, goods.id) && (!goods.variant_id || sameId(product_variant_id, goods.variant_id)),
      )
      .at(-1);
    // A product counted again may have been merged into its earlier line.
    if (line)
      setLines((all) => [
        ...all.filter(({ id }) => !sameId(id, line.id)),
        { id: line.id, goods, qty: line.qty ?? qty, time },
      ]);
    return status;
  }

  /** Removes one line from the count. The product's other lines stay in the document, but leave this list. */
  async function remove({ id, goods }: ScannedLine) {
    quantities.drop(id);
    const { status } = await edit({ pk: id }, 'removeitem');
    if (status) setLines((all) => all.filter((line) => countKeyOf(line.goods) !== countKeyOf(goods)));
  }

  return { lines, quantities, add, remove };
}
