import { useState } from 'react';
import { isMoved, sortedIds, type Sorted } from './order';

/** The order that the user gives the rows of a `SortableList`, until it is saved. */
export function useSorting<Row extends Sorted>(data: readonly Row[]) {
  const [sorting, setSorting] = useState({ of: data, rows: data, order: [] as number[] });
  const start = { of: data, rows: data, order: [] };
  if (sorting.of !== data) setSorting(start);
  const { rows, order } = sorting.of === data ? sorting : start;
  return {
    /** What the list takes. */
    list: { data: rows, onChangeOrder: (next: number[]) => setSorting({ of: data, rows, order: next }) },
    hasChanged: isMoved(order),
    /** The new order as a request sends it. */
    sortedIds: () => sortedIds(rows, order),
    /** Goes back to the order that was read. */
    reset: () => setSorting({ ...start, rows: [...data] }),
  };
}
