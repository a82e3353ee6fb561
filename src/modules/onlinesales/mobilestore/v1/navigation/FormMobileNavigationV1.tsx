import { ADD_MOBILE_NAVIGATION_V1_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, useDraft, useParams } from '@/components/SharedComponents';
import { readLinkTypes, useChoices } from '../choices';
import { navigationBody, NavigationFields, navigationValues } from './NavigationFields';

export function FormMobileNavigationV1() {
  const params = useParams('MOBILE_STORE_NAVIGATOR', 'FORM_MOBILE_NAVIGATION_V1_SCREEN');
  const types = useChoices(params.listTypeLink, readLinkTypes);
  const draft = useDraft(navigationValues({ link_type_id: types.data?.[0]?.id }));
  const { title, link } = draft.values;
  const save = () => ADD_MOBILE_NAVIGATION_V1_ACTION(navigationBody(draft.values));
  return (
    <FormScreen onSave={title && link.type ? save : undefined}>
      <NavigationFields draft={draft} types={types} />
    </FormScreen>
  );
}
