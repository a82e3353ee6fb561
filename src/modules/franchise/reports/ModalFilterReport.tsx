/*
 * A filter sheet with two lookups, city and category. The choices live in the parent: each pick
 * goes up through `setChoices` and comes back as a prop, while `onClose` tells the parent whether
 * the filter was applied.
 */
import {
  GET_CATEGORY_FRANCHISOR_ACTION,
  GET_SHIPPING_CITY_ACTION,
  type CityRecord,
  type OutletLookup,
} from '@/actions/ServiceFacade';
import { FilterSheet, LookupField, type ListOption } from '@/components/SharedComponents';
import { language } from '@/languages';

export type ReportFilter = { city?: ListOption; category?: ListOption };

type Props = {
  isVisible: boolean;
  onClose: (applied: boolean, value?: ReportFilter | null) => void;
  choices: ReportFilter;
  /**
   * Replaces the whole object, so each field spreads the current choices first; picking a city
   * would otherwise drop the category. Reset passes an empty object.
   */
  setChoices: (choices: ReportFilter) => void;
};

/** Narrows the report to a city and a category of outlets. */
export const ModalFilterReport = ({ isVisible, onClose, choices, setChoices }: Props) => (
  <FilterSheet<ReportFilter>
    isVisible={isVisible}
    onClose={onClose}
    more={choices}
    onReset={() => setChoices({})}
  >
    <LookupField<CityRecord>
      title={language.modGlobal.city}
      read={() => GET_SHIPPING_CITY_ACTION({ is_use_franchisor: 1, per_page: 999 })}
      textOf={(row) => row.city}
      value={choices.city}
      onChange={({ id, value }) => setChoices({ ...choices, city: { id, value } })}
    />
    <LookupField<OutletLookup>
      title={language.modFranchise.outletCategory}
      read={() => GET_CATEGORY_FRANCHISOR_ACTION({ per_page: 999 })}
      textOf={(row) => row.name}
      value={choices.category}
      onChange={({ id, value }) => setChoices({ ...choices, category: { id, value } })}
    />
  </FilterSheet>
);
