import { useState } from 'react';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { isMoved, sortedIds, type Sorted } from './order';

type Options = {
  /** Whoever leaves the screen before saving drops the order. */
  endsOnLeave?: boolean;
};

/** The order that the user gives the rows of a `SortableList`, until it is saved. */
export function useSorting<Row extends Sorted>(data: readonly Row[], { endsOnLeave }: Options = {}) {
  const [sorting, setSorting] = useState({ of: data, rows: data, order: [] as number[] });
  const start = { of: data, rows: data, order: [] };
  if (sorting.of !== data) setSorting(start);
  const { rows, order } = sorting.of === data ? sorting : start;
  const hasChanged = isMoved(order);
  const reset = () => setSorting({ ...start, rows: [...data] });

  const isFocused = useIsScreenFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (wasFocused !== isFocused) {
    setWasFocused(isFocused);
    if (isFocused && hasChanged && endsOnLeave) reset();
  }

  return {
    /** What the list takes. */
    list: { data: rows, onChangeOrder: (next: number[]) => setSorting({ of: data, rows, order: next }) },
    hasChanged,
    /** The new order as a request sends it. */
    sortedIds: () => sortedIds(rows, order),
    /** Goes back to the order that was read. */
    reset,
  };
}
