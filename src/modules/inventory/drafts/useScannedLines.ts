import { useState } from 'react';
import {
  UPDATE_INVENTORY_OPNAME_EVERYTHING_ACTION,
  type DecimalValue,
  type DraftEdit,
} from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { pinStore } from '@/services/pinStore';
import { sameId } from '@/utils';
import { STOCK_DOCUMENT_KINDS } from '../kinds';
import { writeDraft } from './draftWrites';
import { stockCountParam, countedUnit, type StockGoods } from './goods';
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

  const readCount = () => STOCK_DOCUMENT_KINDS.opname.read(document);

  const quantities = useQuantities(async (id, qty) => {
    const time = lines.find((line) => sameId(line.id, id))?.time ?? currentTime();
    const { status } = await edit({ pk: id, time, qty }, 'updateitem');
    if (status) setLines((all) => all.map((line) => (sameId(line.id, id) ? { ...line, qty } : line)));
    return status;
  });

  async function add(goods: StockGoods, qty: DecimalValue) {
    const inStore = pinStore();
    const time = currentTime();
    const { status, data } = await edit(
      { time, product_ids: stockCountParam([goods], qty), product_uom_id: countedUnit(goods)?.id ?? null },
      'additem',
    );
    // A response that was lost, or came without the document, is made up for by a read.
    const items = status ? (data?.items ?? (await inStore(readCount)).data.items) : undefined;
    const line = items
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

  /** Removes a line from the count, and from this list whatever the count no longer holds. */
  async function remove({ id }: ScannedLine) {
    quantities.drop(id);
    const { status, data } = await edit({ pk: id }, 'removeitem');
    const isLeft = (line: ScannedLine) => !data?.items || data.items.some((item) => sameId(item.id, line.id));
    if (status) setLines((all) => all.filter((line) => !sameId(line.id, id) && isLeft(line)));
  }

  return { lines, quantities, add, remove };
}
