import { useState } from 'react';
import { CREATE_BRANCH_ACTION, GET_BRANCH_STORES_ACTION } from '@/actions/ServiceFacade';
import {
  FormScreen,
  InputList,
  Notice,
  pickFrom,
  usePagedList,
  useReturnToList,
} from '@/components/SharedComponents';
import { language } from '@/languages';

const query = {
  per_page: 15,
  sort_column: 'name',
  sort_type: 'asc',
  search_column: 'role_id',
  search_text: 'OW',
  active: 1,
};

export function BranchForm() {
  const toBranches = useReturnToList('BRANCH_SCREEN');
  const stores = usePagedList(GET_BRANCH_STORES_ACTION, { query });
  const [chosen, setChosen] = useState<(typeof stores.items)[number]>();
  return (
    <FormScreen
      onSave={
        chosen &&
        (() =>
          CREATE_BRANCH_ACTION({ branch_id: chosen.id, centralized_crm: 0, centralized_product_price: 0 }))
      }
      onSaved={toBranches}
    >
      <Notice text={language.info_branch} />
      <InputList
        title={language.storeName}
        {...pickFrom(stores)}
        empty={language.modStore.noOtherStore}
        value={chosen}
        onChange={setChosen}
      />
    </FormScreen>
  );
}
