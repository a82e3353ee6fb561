import {
  ADD_QUEUE_DEVICE_ACTION,
  DELETE_QUEUE_DEVICE_ACTION,
  EDIT_POS_QUEUE_DEVICE_ACTION,
  GET_POS_QUEUE_DEVICE_ACTION,
  type QueueDevice,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Input,
  useDraft,
  useParams,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';

type Fields = Omit<QueueDevice, 'id'>;

const fieldsOf = ({ serial = '', prefix = '' }: Partial<Fields> = {}): Fields => ({ serial, prefix });

type Props = {
  device?: Partial<Fields>;
  onSave: (draft: Draft<Fields>) => Promise<{ status: boolean }>;
  onDelete?: () => Promise<{ status: boolean }>;
};

function DeviceFields({ device, onSave, onDelete }: Props) {
  const draft = useDraft(fieldsOf(device));
  const { serial, prefix } = draft.values;
  return (
    <FormScreen onSave={serial && prefix ? () => onSave(draft) : undefined}>
      <Input title={language.seri} {...draft.text('serial')} />
      <Input title="Prefix" {...draft.text('prefix')} />
      {onDelete && <DeleteRecord onDelete={onDelete} />}
    </FormScreen>
  );
}

export const QueueForm = () => <DeviceFields onSave={({ values }) => ADD_QUEUE_DEVICE_ACTION(values)} />;

const saveDevice = update(EDIT_POS_QUEUE_DEVICE_ACTION, {
  read: (id: Id) => readRow(GET_POS_QUEUE_DEVICE_ACTION, id),
  values: fieldsOf,
  body: (fields, { id }) => ({ id, ...fields }),
});

export function QueueDetail() {
  const { id, ...device } = useParams('POS_NAVIGATOR', 'DETAIL_QUEUE_DEVICE_SCREEN');
  return (
    <DeviceFields
      device={device}
      onSave={(draft) => saveDevice(draft, id)}
      onDelete={() => DELETE_QUEUE_DEVICE_ACTION(id)}
    />
  );
}
