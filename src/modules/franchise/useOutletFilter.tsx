/*
 * Holds the filter of an outlet list in two stages: `choices` is what the sheet shows,
 * `filter.value` is what is applied. Only the applied value feeds the query and the chips.
 */
import { useState } from 'react';
import { Chips, useFilter, type FilterValue, type ListOption } from '@/components/SharedComponents';
import type { ListQuery } from '@/services/endpoint';
import type { Id } from '@/state/records';

type Choice = ListOption & { id: Id; value: string };

/** `place` is the outlet's status: active, invited or frozen. */
export type OutletChoices = { city?: Choice; category?: Choice; place?: Choice };

type Applied = FilterValue & OutletChoices;

const NAMES = ['city', 'category', 'place'] as const;

/**
 * Turns a filter with nothing set into null. A sort alone is enough to keep it.
 */
const orNone = (value?: Applied | null) => (value && Object.values(value).some(Boolean) ? value : null);

const equals = (place: number, column: string, text?: Id): ListQuery =>
  text
    ? {
        [`search_column[${place}]`]: column,
        [`search_operator[${place}]`]: '=',
        [`search_text[${place}]`]: text,
      }
    : {};

/**
 * City is matched by id but category by its name. A choice that isn't set adds no keys, so slots
 * may be skipped.
 */
const queryOf = ({ sortType, city, category, place }: Applied): ListQuery => ({
  ...sortType,
  ...equals(2, 'city_id', city?.id),
  ...equals(3, 'category', category?.value),
  ...equals(4, 'status_added', place?.id),
});

/** The applied filter and sort of an outlet list, plus the unapplied choices in its sheet. */
export function useOutletFilter() {
  const filter = useFilter<OutletChoices>();
  const [choices, setChoices] = useState<OutletChoices>({});
  const applied = filter.value ?? {};
  return {
    ...filter,
    query: queryOf(applied),
    sheet: {
      isVisible: filter.sheet.isVisible,
      // Normalises what the sheet returns before it is applied.
      onClose: (isApplied: boolean, value?: Applied | null) => filter.sheet.onClose(isApplied, orNone(value)),
      choices,
      setChoices,
    },
    chips: (
      <Chips
        chosen={NAMES.flatMap((name) => {
          const choice = applied[name];
          return choice ? [{ ...choice, name }] : [];
        })}
        onRemove={({ name }) => {
          // Cleared in both stages; if it stayed in `choices`, the sheet would still show the
          // removed choice and could apply it again.
          setChoices({ ...choices, [name]: undefined });
          filter.set(orNone({ ...applied, [name]: undefined }));
        }}
      />
    ),
  };
}
