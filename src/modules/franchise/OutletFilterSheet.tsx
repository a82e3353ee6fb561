import {
  GET_CATEGORY_FRANCHISOR_ACTION,
  GET_SHIPPING_CITY_ACTION,
  type CityRecord,
  type OutletLookup,
} from '@/actions/ServiceFacade';
import { FilterSheet, InputList, LookupField, type FilterValue } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { OutletChoices } from './useOutletFilter';

type Props = {
  isVisible: boolean;
  onClose: (applied: boolean, value?: (FilterValue & OutletChoices) | null) => void;
  choices: OutletChoices;
  setChoices: (choices: OutletChoices) => void;
};

export function OutletFilterSheet({ isVisible, onClose, choices, setChoices }: Props) {
  const { modFranchise, modGlobal } = language;
  const choose = (choice: OutletChoices) => setChoices({ ...choices, ...choice });
  return (
    <FilterSheet<OutletChoices>
      isVisible={isVisible}
      onClose={onClose}
      sort={[
        { value: 'name', name: modFranchise.outlet },
        { value: 'profit_indicator', name: modFranchise.profit },
        { value: 'fix_opex_indicator', name: modGlobal.fixOpex },
        { value: 'hpp_indicator', name: modGlobal.hpp },
      ]}
      more={choices}
      onReset={() => setChoices({})}
    >
      <LookupField<CityRecord>
        title={modGlobal.city}
        read={() => GET_SHIPPING_CITY_ACTION({ is_use_franchisor: 1, per_page: 999 })}
        textOf={(row) => row.city}
        value={choices.city}
        onChange={({ id, value }) => choose({ city: { id, value } })}
      />
      <LookupField<OutletLookup>
        title={modFranchise.outletCategory}
        read={() => GET_CATEGORY_FRANCHISOR_ACTION({ per_page: 999 })}
        textOf={(row) => row.name}
        value={choices.category}
        onChange={({ id, value }) => choose({ category: { id, value } })}
      />
      <InputList
        title={modGlobal.status}
        data={[
          { id: '', value: modGlobal.all },
          { id: 'A', value: modGlobal.active },
          { id: 'P', value: modFranchise.invited },
          { id: 'F', value: modGlobal.frozen },
        ]}
        value={choices.place}
        onChange={(place) => choose({ place })}
      />
    </FilterSheet>
  );
}
