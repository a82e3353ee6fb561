import { StyleSheet, Text } from 'react-native';
import { MainButton, Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

/** Explains why an order between a franchisor and an outlet can't proceed yet. */
export const FranchiseNotice = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
    <Text role="heading" style={TextStyles.bold2}>
      {language.salesOrder.franchiseStep}
    </Text>
    <Text style={TextStyles.regular}>{language.salesOrder.franchiseStepText}</Text>
    <MainButton title={language.ok} onPress={onClose} />
  </Modal>
);

const styles = StyleSheet.create({ card: { padding: SPACE.l, gap: SPACE.l } });
