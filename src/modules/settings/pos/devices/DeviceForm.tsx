import {
  ADD_POS_DEVICE_ACTION,
  DELETE_POS_DEVICE_ACTION,
  EDIT_POS_DEVICE_ACTION,
  GET_POS_DEVICES_ACTION,
  type PosDeviceRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Input,
  saveLatest,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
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

const formOf = ({ serial, remark }: Partial<PosDeviceRecord>) => ({
  serial: serial ?? '',
  remark: remark ?? '',
});

export function DeviceDetail() {
  const { id, ...device } = useParams('POS_NAVIGATOR', 'DETAIL_DEVICE_SCREEN');
  const draft = useDraft(formOf(device));
  const save = () =>
    saveLatest(
      () => readRow(GET_POS_DEVICES_ACTION(), id),
      (latest) => EDIT_POS_DEVICE_ACTION(draft.over(formOf(latest)), id),
    );
  return (
    <FormScreen onSave={draft.isChanged ? save : undefined}>
      <Input title={language.seri} {...draft.text('serial')} />
      <Input title={language.notes} {...draft.text('remark')} />
      <DeleteRecord onDelete={() => DELETE_POS_DEVICE_ACTION(id)} />
    </FormScreen>
  );
}
