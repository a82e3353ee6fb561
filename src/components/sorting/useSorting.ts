import { useState } from 'react';
import { isSame, listOver } from '@/utils/merge';
import { useUnsaved } from '../forms/unsaved';
import { useIsScreenInUse } from '../hooks/useIsScreenFocused';
import { useOnChange } from '../hooks/useOnChange';
import type { Sorted } from './order';
import { dragged } from './saveOrder';

type Options = {
  /** Discards an unsaved order when the user leaves the screen. */
  discardsOnLeave?: boolean;
};

/** Holds the unsaved order of a `SortableList`, also when its rows are read again. */
export function useSorting<Row extends Sorted>(data: readonly Row[], { discardsOnLeave }: Options = {}) {
  const [held, setHeld] = useState({ of: data, rows: data });
  const sorting = held.of === data ? held : { of: data, rows: listOver(data, held.of, held.rows) };
  if (sorting !== held) setHeld(sorting);
  const { rows } = sorting;
  const hasChanged = !isSame(data, rows);
  useUnsaved(hasChanged);
  const reset = () => setHeld({ of: data, rows: data });

  useOnChange(useIsScreenInUse(), () => discardsOnLeave && reset());

  return {
    /** Spread over the `SortableList`. */
    list: {
      data: rows,
      onChangeOrder: (order: number[]) =>
        setHeld({ of: data, rows: order.flatMap((from) => rows[from] ?? []) }),
    },
    hasChanged,
    /** For the save that `sorting` makes. */
    order: dragged(data, rows),
    reset,
  };
}
