import { DELETE_GROUP_PRODUCT_ACTION, GET_GROUP_DETAIL_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  useDraft,
  useSingleFlight,
  useParams,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn } from '@/utils/values';
import { GroupFields } from './GroupFields';
import { groupValues, useGroupSave } from './groupForm';

const run = (upload: () => Promise<void>) => upload();

export function FormGroupProduct() {
  const { groups = [], reload } = useParams('PRODUCT_NAVIGATOR', 'FORM_GROUP_PRODUCT_SCREEN');
  const draft = useDraft(groupValues());
  const [upload, isUploading] = useSingleFlight(run);
  const save = useGroupSave(groups, reload);
  const canSave = draft.values.name !== '' && !isUploading;
  return (
    <FormScreen onSave={canSave ? () => save(draft.values) : undefined}>
      <GroupFields draft={draft} groups={groups} onUpload={upload} />
    </FormScreen>
  );
}

export function EditGroupProduct() {
  const { groups = [], reload, ...group } = useParams('PRODUCT_NAVIGATOR', 'EDIT_GROUP_PRODUCT_SCREEN');
  const { id } = group;
  const record = useRecord(() => GET_GROUP_DETAIL_PRODUCT_ACTION(id), { key: id });
  const parent = group.parent ? null : (group.parent_id ?? null);
  const draft = useDraft(groupValues(record.data, parent));
  const [upload, isUploading] = useSingleFlight(run);
  const save = useGroupSave(groups, reload, { id, parent });
  const canSave = draft.values.name !== '' && !isUploading;
  return (
    <FormScreen record={record} onSave={canSave ? () => save(draft.values) : undefined}>
      <GroupFields
        draft={draft}
        groups={groups}
        id={id}
        isParent={isOn(group.with_children)}
        onUpload={upload}
      />
      <DeleteRecord
        title={language.deleteCategory}
        question={language.deleteConfirmItem}
        onDelete={() => DELETE_GROUP_PRODUCT_ACTION({ _method: 'DELETE' }, id)}
      />
    </FormScreen>
  );
}
