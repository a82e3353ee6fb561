import type { Id } from '@/state/records';

/** Sorts by `ids`; rows that are not listed go last. */
export function inOrder<Row extends { id: Id }>(rows: Row[], ids: readonly Id[]): Row[] {
  if (ids.length === 0) return rows;
  const placeOf = ({ id }: Row) => (ids.includes(id) ? ids.indexOf(id) : ids.length);
  return [...rows].sort((a, b) => placeOf(a) - placeOf(b));
}
