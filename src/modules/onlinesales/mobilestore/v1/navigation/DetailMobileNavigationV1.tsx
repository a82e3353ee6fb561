import {
  DELETE_MOBILE_NAVIGATION_V1_ACTION,
  EDIT_MOBILE_NAVIGATION_V1_ACTION,
  GET_MOBILE_NAVIGATION_V1_DETAIL_ACTION,
  type ShopAppEntry,
} from '@/actions/ServiceFacade';
import { saveLatest, useDraft, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AppDetail } from '../AppDetail';
import { readLinkTypes, useChoices } from '../choices';
import { navigationBody, NavigationFields, navigationValues } from './NavigationFields';

export function DetailMobileNavigationV1() {
  const { id, ...params } = useParams('MOBILE_STORE_NAVIGATOR', 'DETAIL_MOBILE_NAVIGATION_V1_SCREEN');
  const types = useChoices(params.listTypeLink, readLinkTypes);
  const read = () => GET_MOBILE_NAVIGATION_V1_DETAIL_ACTION(id);
  const entry = useRecord<ShopAppEntry>(read, { key: id, onFocus: true });
  const draft = useDraft(navigationValues(entry.data));
  const { title } = draft.values;
  const save = () =>
    saveLatest(read, (latest) =>
      EDIT_MOBILE_NAVIGATION_V1_ACTION(navigationBody(draft.over(navigationValues(latest))), id),
    );
  return (
    <AppDetail
      module="mobile_store_navigation"
      record={entry}
      reload={params.reload}
      onSave={title ? save : undefined}
      onDelete={() => DELETE_MOBILE_NAVIGATION_V1_ACTION(id)}
      question={`${language.modGlobal.deleteConfirm} ${title}`}
    >
      {(isLocked) => <NavigationFields draft={draft} types={types} disabled={isLocked} />}
    </AppDetail>
  );
}
