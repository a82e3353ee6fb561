import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import {
  ADD_DEVICE_ACTION,
  DELETE_DEVICE_ACTION,
  UPDATE_DEVICE_ACTION,
  type AttendanceDeviceRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, Input, Modal, SheetForm, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT2, IMG_SERIAL, SPACE, TextStyles } from '@/theme';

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

function DeviceForm({ device, onClose, onReload }: Omit<Props, 'isVisible'>) {
  const draft = useDraft({ name: device?.name ?? '', serial: device?.serial ?? '' });

  async function save() {
    const result = await (device
      ? UPDATE_DEVICE_ACTION(draft.values, device.id)
      : ADD_DEVICE_ACTION({ ...draft.values, note: '', device_status: 1 }));
    if (result.status) onReload();
    return result;
  }

  return (
    <SheetForm title={device ? language.changeDevice : language.addDevice} onSave={save} onClose={onClose}>
      <Input title={language.name} {...draft.text('name')} />
      <Input title={language.seri} {...draft.text('serial')} />
      <View style={styles.help}>
        <Image source={IMG_SERIAL} contentFit="contain" style={styles.picture} />
        <Text style={[TextStyles.regular, styles.text]}>{language.serial_info}</Text>
      </View>
      {device && (
        <DeleteRecord
          question={`${language.confirm_delete_device} "${device.name}"?`}
          onDelete={() => DELETE_DEVICE_ACTION({ device_status: 0 }, device.serial)}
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
