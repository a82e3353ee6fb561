import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import {
  ADD_DEVICE_ACTION,
  DELETE_DEVICE_ACTION,
  GET_ATTENDANCE_DEVICES_ACTION,
  UPDATE_DEVICE_ACTION,
  type AttendanceDeviceRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  Input,
  Modal,
  saveLatest,
  SheetForm,
  useDraft,
  type ReadRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { toast } from '@/state/overlays';
import { BLUE_LIGHT2, IMG_SERIAL, SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';

type Props = {
  isVisible?: boolean;
  /** Undefined when adding a device. */
  device?: AttendanceDeviceRecord;
  onClose: () => void;
  onReload: () => void;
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

const readDevices: ReadRecord<AttendanceDeviceRecord[]> = () => GET_ATTENDANCE_DEVICES_ACTION();

/** Devices are removed by their serial numbers, so each needs one of its own. */
function hasOwnSerial(devices: readonly AttendanceDeviceRecord[], serial: string, id?: Id) {
  const isOwn = serial !== '' && !devices.some((other) => other.serial === serial && !sameId(other.id, id));
  if (!isOwn) toast.error(language.modAttend.ownSerial);
  return isOwn;
}

function DeviceForm({ device, onClose, onReload }: Omit<Props, 'isVisible'>) {
  const draft = useDraft(formOf(device));
  const id = device?.id;
  const latestOf = (devices: readonly AttendanceDeviceRecord[]) =>
    devices.find((other) => sameId(other.id, id)) ?? device;

  async function save() {
    const result = await saveLatest(readDevices, async (devices) => {
      const form = draft.over(formOf(latestOf(devices)));
      if (!hasOwnSerial(devices, form.serial, id)) return { status: false };
      return id === undefined
        ? ADD_DEVICE_ACTION({ ...form, note: '', device_status: 1 })
        : UPDATE_DEVICE_ACTION(form, id);
    });
    if (result.status) onReload();
    return result;
  }

  const remove = () =>
    saveLatest(readDevices, async (devices) => {
      const serial = latestOf(devices)?.serial ?? '';
      if (!hasOwnSerial(devices, serial, id)) return { status: false };
      return DELETE_DEVICE_ACTION({ device_status: 0 }, serial);
    });

  return (
    <SheetForm
      title={device ? language.changeDevice : language.addDevice}
      onSave={draft.values.serial ? save : undefined}
      onClose={onClose}
    >
      <Input title={language.name} {...draft.text('name')} />
      <Input title={`${language.seri} *`} {...draft.text('serial')} />
      <View style={styles.help}>
        <Image source={IMG_SERIAL} contentFit="contain" style={styles.picture} />
        <Text style={[TextStyles.regular, styles.text]}>{language.serial_info}</Text>
      </View>
      {device && (
        <DeleteRecord
          question={`${language.confirm_delete_device} "${device.name}"?`}
          onDelete={remove}
          reload={onReload}
          onDeleted={onClose}
        />
      )}
    </SheetForm>
  );
}

const styles = StyleSheet.create({
  help: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.m,
    borderRadius: 10,
    backgroundColor: BLUE_LIGHT2,
  },
  picture: { width: 72, height: 72 },
  text: { flex: 1 },
});
