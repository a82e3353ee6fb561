import type { DecimalValue, ReturnableLine } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';

/** A line of the order as the user returns it. */
export type ChosenLine = ReturnableLine & {
  selected: boolean;
  qty: DecimalValue;
  unit?: { id: Id; uom_name?: string | null } | null;
};

export const chosenLine = (line: ReturnableLine): ChosenLine => ({
  ...line,
  selected: false,
  qty: line.qty ?? 0,
  unit: line.product_uom?.default_uom,
});

/** What was ordered is the most that can come back; goods by weight also in parts. */
export const mostOf = (ordered?: DecimalValue) => (ordered ? Number(ordered) : undefined);

/** Nothing while a line is missing or one of them has no quantity. */
export function returnBody(lines: ChosenLine[]) {
  const [first, ...others] = lines.filter(({ selected }) => selected);
  if (!first) return undefined;
  const chosen = [first, ...others];
  if (!chosen.every(({ qty }) => Number(qty) > 0)) return undefined;
  return {
    id: first.sales_return_id,
    item_id: chosen.map(({ sales_order_item_id }) => sales_order_item_id).join(','),
    qty: chosen.map(({ qty }) => qty).join(','),
    product_uom_id: chosen.map(({ unit }) => unit?.id ?? '').join(','),
  };
}
