import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SPACE, TextStyles } from '@/theme';
import { Modal } from '../overlays/Modal';
import { Icon } from '../media/Icon';

type Props = {
  isVisible: boolean;
  title: string;
  /** A progress bar along the top edge. */
  progress?: ReactNode;
  onClose: () => void;
  children: ReactNode;
};

/** The frame around `ChannelChoice` and `OtpCode`. */
export const OtpDialog = ({ isVisible, title, progress, onClose, children }: Props) => (
  <Modal
    isVisible={isVisible}
    onClose={onClose}
    // A stray tap on the backdrop must not discard the code that was just sent.
    onBackdropPress={() => undefined}
    backdropOpacity={0.4}
  >
    <View style={styles.progress}>{progress}</View>
    <Icon name="x" size={20} label="cancel" onPress={onClose} container={styles.close} />
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <Text role="heading" style={[TextStyles.bold2, styles.title]}>
        {title}
      </Text>
      {children}
    </ScrollView>
  </Modal>
);

const styles = StyleSheet.create({
  progress: { height: 5 },
  close: { alignSelf: 'flex-end', marginRight: SPACE.xs },
  content: { gap: SPACE.m, padding: SPACE.xl, paddingTop: 0 },
  title: { textAlign: 'center' },
});
