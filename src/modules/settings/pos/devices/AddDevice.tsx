import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { ADD_POS_DEVICE_ACTION } from '@/actions/ServiceFacade';
import { Input, SheetForm, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT2, IMG_DEVICE_EX, SPACE, TextStyles } from '@/theme';

export function AddDevice({ onClose }: { onClose: () => void }) {
  const draft = useDraft({ serial: '', remark: '' });
  return (
    <SheetForm
      title={language.addDevice}
      onSave={draft.values.serial.trim() ? () => ADD_POS_DEVICE_ACTION(draft.values) : undefined}
      onClose={onClose}
    >
      <Input title={`${language.seri} *`} {...draft.text('serial')} />
      <Input title={language.notes} {...draft.text('remark')} />
      <View style={styles.help}>
        <Image source={IMG_DEVICE_EX} contentFit="contain" style={styles.picture} />
        <Text style={[TextStyles.regular, styles.text]}>{language.get_serail_info}</Text>
      </View>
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
  picture: { width: 96, height: 72 },
  text: { flex: 1 },
});
