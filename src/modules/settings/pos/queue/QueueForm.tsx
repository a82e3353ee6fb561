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
};

function DeviceFields({ device, onSave, onDelete }: Props) {
  const draft = useDraft({ serial: device?.serial ?? '', prefix: device?.prefix ?? '' });
  const { serial, prefix } = draft.values;
  return (
    <FormScreen onSave={serial && prefix ? () => onSave({ serial, prefix }) : undefined}>
      <Input title={language.seri} {...draft.text('serial')} />
      <Input title="Prefix" {...draft.text('prefix')} />
      {onDelete && <DeleteRecord onDelete={onDelete} />}
    </FormScreen>
  );
}

export const QueueForm = () => <DeviceFields onSave={(device) => ADD_QUEUE_DEVICE_ACTION(device)} />;

export function QueueDetail() {
  const { id, ...device } = useParams('POS_NAVIGATOR', 'DETAIL_QUEUE_DEVICE_SCREEN');
  return (
    <DeviceFields
      device={device}
      onSave={(changed) => EDIT_POS_QUEUE_DEVICE_ACTION({ id, ...changed }, id)}
      onDelete={() => DELETE_QUEUE_DEVICE_ACTION(id)}
    />
  );
}
