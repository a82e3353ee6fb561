import type { Id } from '@/state/records';
import { sameId } from '@/utils';

/** The ids of several lists in the order of their rows, by the name of the list. */
export type Orders = Record<string, Id[]>;

export const idsOf = (rows: readonly { id: Id }[]) => rows.map(({ id }) => id);

/** Rows that others have added since the order was made go last. */
export function inOrder<Row extends { id: Id }>(rows: readonly Row[], order: readonly Id[] = []) {
  const place = ({ id }: Row) => order.findIndex((one) => sameId(one, id)) + 1 || order.length + 1;
  return [...rows].sort((one, other) => place(one) - place(other));
}
