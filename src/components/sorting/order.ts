import type { Id } from '@/state/records';
import { tryParseInt } from '@/utils/values';

/** A row of one or two levels: one marked as no parent belongs to the nearest parent above it. */
export type Sorted = { id?: Id; parent?: boolean };
export type SortedId = { id?: Id; children?: { id?: Id }[] };

/** Where each shown row stands in the list that it came from. */
export const orderOf = <Row>(data: readonly Row[], shown: readonly Row[]) =>
  shown.map((row) => data.indexOf(row));

/** Whether any row has left its place. */
export const isMoved = (order: readonly (number | string)[]) =>
  order.some((from, place) => tryParseInt(from) !== place);

/** The new order as the service stores it. The first row has nothing above it, so it is a parent in any case. */
export function sortedIds(rows: readonly Sorted[], order: readonly number[]) {
  const sorted: SortedId[] = [];
  for (const from of order) {
    const { id, parent } = rows[from] ?? {};
    const above = sorted.at(-1);
    if (above && parent === false) (above.children ??= []).push({ id });
    else sorted.push({ id });
  }
  return sorted;
}

/** Gives every row a key of its own that stays with its record through a reload. */
export function withKeys<Row>(data: readonly Row[]) {
  const seen = new Map<unknown, number>();
  return data.map((item, index) => {
    const id = (item as Sorted | null)?.id ?? index;
    const count = seen.get(id) ?? 0;
    seen.set(id, count + 1);
    return { item, key: `${id}-${count}` };
  });
}
