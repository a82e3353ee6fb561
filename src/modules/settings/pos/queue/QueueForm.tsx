import {
  ADD_QUEUE_DEVICE_ACTION,
  DELETE_QUEUE_DEVICE_ACTION,
  EDIT_POS_QUEUE_DEVICE_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = {
  device?: { serial?: string; prefix?: string };
  onSave: (device: { serial: string; prefix: string }) => Promise<{ status: boolean }>;
  onDelete?: () => Promise<{ status: boolean }>;
  reload?: () => void;
};

function DeviceFields({ device, onSave, onDelete, reload }: Props) {
  const draft = useDraft({ serial: device?.serial ?? '', prefix: device?.prefix ?? '' });
  const { serial, prefix } = draft.values;
  return (
    <FormScreen reload={reload} onSave={serial && prefix ? () => onSave({ serial, prefix }) : undefined}>
      <Input title={language.seri} {...draft.text('serial')} />
      <Input title="Prefix" {...draft.text('prefix')} />
      {onDelete && <DeleteRecord onDelete={onDelete} reload={reload} />}
    </FormScreen>
  );
}

export function QueueForm() {
  const { reload } = useParams('POS_NAVIGATOR', 'FORM_QUEUE_DEVICE_SCREEN');
  return <DeviceFields reload={reload} onSave={(device) => ADD_QUEUE_DEVICE_ACTION(device)} />;
}

export function QueueDetail() {
  const { id, reload, ...device } = useParams('POS_NAVIGATOR', 'DETAIL_QUEUE_DEVICE_SCREEN');
  return (
    <DeviceFields
      device={device}
      reload={reload}
      onSave={(changed) => EDIT_POS_QUEUE_DEVICE_ACTION({ id, ...changed }, id)}
      onDelete={() => DELETE_QUEUE_DEVICE_ACTION(id)}
    />
  );
}
