import {
  ADD_POS_DEVICE_ACTION,
  DELETE_POS_DEVICE_ACTION,
  EDIT_POS_DEVICE_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SignInPicture } from './SignInPicture';

export function DeviceForm() {
  const draft = useDraft({ serial: '', remark: '' });
  return (
    <FormScreen onSave={draft.values.serial ? () => ADD_POS_DEVICE_ACTION(draft.values) : undefined}>
      <Input title={language.seri} {...draft.text('serial')} />
      <Input title={language.notes} {...draft.text('remark')} />
      <SignInPicture />
    </FormScreen>
  );
}

export function DeviceDetail() {
  const { id, serial, remark } = useParams('POS_NAVIGATOR', 'DETAIL_DEVICE_SCREEN');
  const draft = useDraft({ serial: serial ?? '', remark: remark ?? '' });
  return (
    <FormScreen onSave={draft.isChanged ? () => EDIT_POS_DEVICE_ACTION(draft.values, id) : undefined}>
      <Input title={language.seri} {...draft.text('serial')} />
      <Input title={language.notes} {...draft.text('remark')} />
      <DeleteRecord onDelete={() => DELETE_POS_DEVICE_ACTION(id)} />
    </FormScreen>
  );
}
