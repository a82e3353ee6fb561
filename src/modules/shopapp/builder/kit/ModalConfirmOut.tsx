import { StyleSheet, Text, View } from 'react-native';
import { ConfirmDialog } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = { isVisible: boolean; onStay: () => void; onLeave: () => void };

/** Asks before a form is closed with what was changed in it. */
export function ModalConfirmOut({ isVisible, onStay, onLeave }: Props) {
  const { back, subtitleAlertChange, titleAlertChange, yesExit } = language.modMobileStore;
  return (
    <ConfirmDialog
      kind="cancel"
      isVisible={isVisible}
      onClose={onStay}
      onConfirm={onLeave}
      btnNoText={back}
      btnYesText={yesExit}
      content={() => (
        <View style={styles.question}>
          <Text role="heading" style={TextStyles.bold2}>
            {titleAlertChange}
          </Text>
          <Text style={TextStyles.regular}>{subtitleAlertChange}</Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ question: { gap: SPACE.s } });
