import { useState } from 'react';
import type { FilterValue } from './FilterSheet';
import { NEWEST_FIRST, type SortType } from './sorting';

/** A list's filter state: whether the sheet is open, and the last applied value. */
export function useFilter<More extends object = object>(usual: SortType = NEWEST_FIRST) {
  const [value, setValue] = useState<(FilterValue & More) | null>(null);
  const [isVisible, setVisible] = useState(false);
  return {
    value,
    /** The sort params to send: the chosen ones, or else the default. */
    sort: value?.sortType ?? usual,
    isOn: value !== null,
    /** Applies a filter that was chosen elsewhere. */
    set: setValue,
    open: () => setVisible(true),
    /** Spread over the `FilterSheet`. */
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
