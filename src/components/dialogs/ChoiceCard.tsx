/*
 * Shows a modal card with one pressable row for each choice. A press runs just that choice's
 * `onPress` and doesn't call `onClose`, so the choice has to hide the card itself.
 */
import { StyleSheet, Text } from 'react-native';
import { BLUE_LIGHT, GRAY8, SPACE, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { Modal } from '../overlays/Modal';
import { Icon, type IconProps } from '../media/Icon';

/**
 * Titles are used as React keys, so they must differ within one card. The `icon` props are spread
 * last and override the default size and colour.
 */
type Choice = { title: string; icon?: IconProps; onPress: () => void };
type Props = { isVisible: boolean; onClose?: () => void; choices: Choice[] };

/** A centred dialog with a few actions to choose from. */
export function ChoiceCard({ isVisible, onClose, choices }: Props) {
  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
      {choices.map(({ title, icon, onPress }) => (
        <Touch key={title} pressedColor={BLUE_LIGHT} onPress={onPress} style={styles.choice}>
          {icon && <Icon size={24} color={GRAY8} {...icon} />}
          <Text style={[TextStyles.semiBold1, styles.title]}>{title}</Text>
        </Touch>
      ))}
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { padding: SPACE.s },
  choice: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    padding: SPACE.s,
    borderRadius: 5,
  },
  title: { flex: 1 },
});
