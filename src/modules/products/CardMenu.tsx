import { StyleSheet, View } from 'react-native';
import { Icon, SideButton } from '@/components/SharedComponents';
import { RED, RED_LIGHT, SPACE, TextStyles } from '@/theme';

export type CardAction = { title: string; icon: string; isRed?: boolean; onPress: () => void };

type Props = { isOpen: boolean; /** Opens it, or closes it. */ onToggle: () => void; actions: CardAction[] };

/** What can be done with a card of a list, over its upper right corner. */
export const CardMenu = ({ isOpen, onToggle, actions }: Props) => (
  <View style={styles.corner}>
    <Icon name="more-vertical" label="modGlobal.more" onPress={onToggle} />
    {isOpen && (
      <View style={styles.panel}>
        {actions.map(({ title, icon, isRed, onPress }) => (
          <SideButton
            key={title}
            title={title}
            iconBefore={{ name: icon, size: 16, color: isRed ? RED : undefined, container: styles.icon }}
            onPress={() => {
              onToggle();
              onPress();
            }}
            style={[styles.button, isRed && styles.red]}
            textStyle={isRed ? TextStyles.semiBoldRed : TextStyles.semiBold}
          />
        ))}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  corner: { zIndex: 1 },
  panel: { position: 'absolute', top: 38, right: SPACE.xs, width: 140, gap: SPACE.xs },
  icon: { width: 28 },
  button: { justifyContent: 'flex-start' },
  red: { backgroundColor: RED_LIGHT },
});
