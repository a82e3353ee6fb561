import { useState } from 'react';
import {
  ADD_GROUP_LOOKBOOK_ACTION,
  DELETE_GROUP_LOOKBOOK_ACTION,
  UPDATE_GROUP_LOOKBOOK_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useMay, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

export function FormGroupLookBookSpecial() {
  const [name, setName] = useState('');
  return (
    <FormScreen onSave={name ? () => ADD_GROUP_LOOKBOOK_ACTION({ name }) : undefined}>
      <Input title={language.modProduct.groupLookBookName} value={name} onChangeText={setName} />
    </FormScreen>
  );
}

export function EditGroupLookBookSpecial() {
  const group = useParams('SPECIAL_TYPE_NAVIGATOR', 'EDIT_GROUP_LOOKBOOK_SPECIAL_SCREEN');
  const { id } = group;
  const [name, setName] = useState(group.name ?? '');
  const may = useMay('lookbookgroup');
  return (
    <FormScreen onSave={name ? () => UPDATE_GROUP_LOOKBOOK_ACTION({ name }, id) : undefined}>
      <Input title={language.modProduct.groupLookBookName} value={name} onChangeText={setName} />
      {may('destroy') && <DeleteRecord onDelete={() => DELETE_GROUP_LOOKBOOK_ACTION(id)} />}
    </FormScreen>
  );
}
