import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { FootButton, FootSideButton } from '../buttons/FootButton';
import { Modal } from '../overlays/Modal';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  title?: string;
  chooseTitle?: string;
  children: ReactNode;
  onChoose: () => void;
};

/** The frame that the date and time dialogs share. */
export function PickerDialog({ isVisible, onClose, title, chooseTitle, children, onChoose }: Props) {
  return (
    <Modal isVisible={isVisible} onClose={onClose} style={styles.card}>
      {title && <Text style={[TextStyles.semiBold2, styles.title]}>{title}</Text>}
      {children}
      <View style={styles.buttons}>
        <FootSideButton title={language.cancel} onPress={onClose} />
        <FootButton
          title={chooseTitle ?? language.select}
          onPress={() => {
            onClose();
            onChoose();
          }}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: '100%', maxWidth: 380, padding: 16, gap: 12 },
  title: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12 },
});
