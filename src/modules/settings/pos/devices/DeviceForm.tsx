import {
  ADD_POS_DEVICE_ACTION,
  DELETE_POS_DEVICE_ACTION,
  EDIT_POS_DEVICE_ACTION,
  GET_POS_DEVICES_ACTION,
  type PosDeviceRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { SignInPicture } from './SignInPicture';

export function DeviceForm() {
  const draft = useDraft({ serial: '', remark: '' });
  return (
    <FormScreen onSave={draft.values.serial.trim() ? () => ADD_POS_DEVICE_ACTION(draft.values) : undefined}>
      <Input title={`${language.seri} *`} {...draft.text('serial')} />
      <Input title={language.notes} {...draft.text('remark')} />
      <SignInPicture />
    </FormScreen>
  );
}

const formOf = ({ serial, remark }: Partial<PosDeviceRecord>) => ({
  serial: serial ?? '',
  remark: remark ?? '',
});

const saveDevice = update(EDIT_POS_DEVICE_ACTION, {
  read: (id: Id) => readRow(GET_POS_DEVICES_ACTION, id),
  values: formOf,
});

export function DeviceDetail() {
  const { id, ...device } = useParams('POS_NAVIGATOR', 'DETAIL_DEVICE_SCREEN');
  const draft = useDraft(formOf(device));
  return (
    <FormScreen
      onSave={draft.isChanged && draft.values.serial.trim() ? () => saveDevice(draft, id) : undefined}
    >
      <Input title={`${language.seri} *`} {...draft.text('serial')} />
      <Input title={language.notes} {...draft.text('remark')} />
      <DeleteRecord onDelete={() => DELETE_POS_DEVICE_ACTION(id)} />
    </FormScreen>
  );
}
