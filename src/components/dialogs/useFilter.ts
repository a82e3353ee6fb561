import { useState } from 'react';
import type { FilterValue } from './FilterSheet';
import { NEWEST_FIRST, type SortType } from './sorting';

/** What a list holds of its filter sheet: whether it is open, and the value that was applied last. */
export function useFilter<More extends object = object>(usual: SortType = NEWEST_FIRST) {
  const [value, setValue] = useState<(FilterValue & More) | null>(null);
  const [isVisible, setVisible] = useState(false);
  return {
    value,
    /** The order to ask for: the chosen one, else the usual one. */
    sort: value?.sortType ?? usual,
    isOn: value !== null,
    /** Applies a filter that was chosen elsewhere. */
    set: setValue,
    open: () => setVisible(true),
    /** Goes to the sheet as it is. */
    sheet: {
      isVisible,
      onClose: (applied: boolean, next?: (FilterValue & More) | null) => {
        setVisible(false);
        if (applied) setValue(next ?? null);
      },
    },
  };
}

export type Filter = Pick<ReturnType<typeof useFilter>, 'isOn' | 'open'>;
