/*
 * Builds the query for a list of outlets from the applied sort and choices. Each condition has its
 * own numbered slot, with slot 1 for outlets whose change waits for next month; city is matched by
 * id but category by name.
 */
import type { FilterValue, ListOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { Id } from '@/state/records';

type Choice = ListOption & { id: Id; value: string };

/** `place` is the outlet's place in the network: active, invited or frozen. */
export type OutletChoices = { city?: Choice; category?: Choice; place?: Choice };

/**
 * A function, so that the labels are read from `language` at each call and not once on import.
 */
export const statusChoices = (): Choice[] => [
  { id: '', value: language.modGlobal.all },
  { id: 'A', value: language.modGlobal.active },
  { id: 'P', value: language.modFranchise.invited },
  { id: 'F', value: language.modGlobal.frozen },
];

/**
 * `equals(2, 'city_id', 5)` gives `search_column[2]`, `search_operator[2]` and `search_text[2]`;
 * without a value the slot is left out.
 */
const equals = (place: number, column: string, text?: Id): ListQuery =>
  text
    ? {
        [`search_column[${place}]`]: column,
        [`search_operator[${place}]`]: '=',
        [`search_text[${place}]`]: text,
      }
    : {};

/** What the list of outlets asks for. */
export const outletQuery = (
  isPendingOnly: boolean,
  { sortType, city, category, place }: FilterValue & OutletChoices,
): ListQuery => ({
  search: '',
  ...equals(1, 'indicator_update_applied_next_month', isPendingOnly ? '1' : undefined),
  ...sortType,
  ...equals(2, 'city_id', city?.id),
  ...equals(3, 'category', category?.value),
  ...equals(4, 'status_added', place?.id),
});
