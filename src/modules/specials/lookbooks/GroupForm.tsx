import { useState } from 'react';
import {
  ADD_GROUP_LOOKBOOK_ACTION,
  DELETE_GROUP_LOOKBOOK_ACTION,
  UPDATE_GROUP_LOOKBOOK_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useMay, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

export function FormGroupLookBookSpecial() {
  const { reload } = useParams('SPECIAL_TYPE_NAVIGATOR', 'FORM_GROUP_LOOKBOOK_SPECIAL_SCREEN');
  const [name, setName] = useState('');
  return (
    <FormScreen reload={reload} onSave={name ? () => ADD_GROUP_LOOKBOOK_ACTION({ name }) : undefined}>
      <Input title={language.modProduct.groupLookBookName} value={name} onChangeText={setName} />
    </FormScreen>
  );
}

export function EditGroupLookBookSpecial() {
  const group = useParams('SPECIAL_TYPE_NAVIGATOR', 'EDIT_GROUP_LOOKBOOK_SPECIAL_SCREEN');
  const { id, reload } = group;
  const [name, setName] = useState(group.name ?? '');
  const may = useMay('lookbookgroup');
  return (
    <FormScreen reload={reload} onSave={name ? () => UPDATE_GROUP_LOOKBOOK_ACTION({ name }, id) : undefined}>
      <Input title={language.modProduct.groupLookBookName} value={name} onChangeText={setName} />
      {may('destroy') && <DeleteRecord reload={reload} onDelete={() => DELETE_GROUP_LOOKBOOK_ACTION(id)} />}
    </FormScreen>
  );
}
