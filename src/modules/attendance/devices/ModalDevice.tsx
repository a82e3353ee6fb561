import {
  ADD_DEVICE_ACTION,
  DELETE_DEVICE_ACTION,
  GET_ATTENDANCE_DEVICES_ACTION,
  UPDATE_DEVICE_ACTION,
  type AttendanceDeviceRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, Input, Modal, Notice, SheetForm, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readPart } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { toast } from '@/state/overlays';
import { IMG_SERIAL } from '@/theme';
import { isOn, sameId } from '@/utils';

type Props = {
  isVisible?: boolean;
  /** Undefined when adding a device. */
  device?: AttendanceDeviceRecord;
  onClose: () => void;
};

export const ModalDevice = ({ isVisible = false, ...props }: Props) => (
  <Modal place="bottom" isVisible={isVisible} onClose={props.onClose} backdropOpacity={0.4}>
    <DeviceForm key={props.device?.id} {...props} />
  </Modal>
);

const formOf = (device?: AttendanceDeviceRecord) => ({
  name: device?.name ?? '',
  serial: device?.serial ?? '',
});

/** Devices are removed by their serial numbers, so each active one needs its own. */
const readDevice = (id: Id) =>
  readPart(GET_ATTENDANCE_DEVICES_ACTION(), (devices: AttendanceDeviceRecord[]) => {
    const device = devices.find((one) => sameId(one.id, id));
    const taken = devices
      .filter((other) => other !== device && isOn(other.device_status))
      .map(({ serial }) => serial);
    return device && { device, taken };
  });

const saveDevice = update(UPDATE_DEVICE_ACTION, {
  read: readDevice,
  values: ({ device }) => formOf(device),
});

async function removeDevice(id: Id) {
  const inStore = pinStore();
  const latest = await readDevice(id);
  if (!latest.status) {
    toast.error(latest.isGone ? language.noLongerExists : language.notReadAgain);
    return latest;
  }
  const { device, taken } = latest.data;
  if (device.serial && !taken.includes(device.serial))
    return inStore(() => DELETE_DEVICE_ACTION({ device_status: 0 }, device.serial));
  toast.error(language.modAttend.ownSerial);
  return { status: false };
}

function DeviceForm({ device, onClose }: Omit<Props, 'isVisible'>) {
  const draft = useDraft(formOf(device));
  return (
    <SheetForm
      title={device ? language.changeDevice : language.addDevice}
      onSave={() =>
        device
          ? saveDevice(draft, device.id)
          : ADD_DEVICE_ACTION({ ...draft.values, note: '', device_status: 1 })
      }
      onClose={onClose}
    >
      <Input title={language.name} {...draft.text('name')} />
      <Input title={language.seri} {...draft.text('serial')} />
      <Notice picture={IMG_SERIAL} text={language.serial_info} />
      {device && isOn(device.device_status) && (
        <DeleteRecord
          question={`${language.confirm_delete_device} "${device.name}"?`}
          onDelete={() => removeDevice(device.id)}
          onDeleted={onClose}
        />
      )}
    </SheetForm>
  );
}
