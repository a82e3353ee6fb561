import { StyleSheet, Text, View } from 'react-native';
import { ConfirmDialog } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = { isVisible: boolean; onClose: () => void; onConfirm: () => void };

/** Asks before a till is signed out. */
export const ModalReleaseDevice = (props: Props) => (
  <ConfirmDialog
    {...props}
    kind="cancel"
    delay={350}
    btnNoText={language.cancel}
    btnYesText={language.yesRelease}
    content={() => (
      <View style={styles.texts}>
        <Text role="heading" style={TextStyles.bold2}>
          {language.confirm_release_device}
        </Text>
        <Text style={TextStyles.regular}>{language.confirm_release_device_desc}</Text>
      </View>
    )}
  />
);

const styles = StyleSheet.create({ texts: { gap: SPACE.s } });
