import { useState } from 'react';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { isMoved, type Sorted } from './order';
import { dragged } from './saveOrder';

type Options = {
  /** Discards an unsaved order when the user leaves the screen. */
  discardsOnLeave?: boolean;
};

/** Holds the unsaved order of a `SortableList`. */
export function useSorting<Row extends Sorted>(data: readonly Row[], { discardsOnLeave }: Options = {}) {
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
    if (isFocused && hasChanged && discardsOnLeave) reset();
  }

  return {
    /** Spread over the `SortableList`. */
    list: { data: rows, onChangeOrder: (next: number[]) => setSorting({ of: data, rows, order: next }) },
    hasChanged,
    /** For the save that `sorting` makes. */
    order: dragged(
      rows,
      order.flatMap((from) => rows[from] ?? []),
    ),
    reset,
  };
}
