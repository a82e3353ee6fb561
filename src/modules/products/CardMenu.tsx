import { StyleSheet, Text, View } from 'react-native';
import { Icon, Touch } from '@/components/SharedComponents';
import { RED, RED_LIGHT, SHADOW, SPACE, TextStyles, WHITE } from '@/theme';

export type CardAction = { title: string; icon: string; isRed?: boolean; onPress: () => void };

type Props = { isOpen: boolean; onToggle: () => void; actions: CardAction[] };

export const CardMenu = ({ isOpen, onToggle, actions }: Props) => (
  <View style={styles.corner}>
    <Icon name="more-vertical" label="modGlobal.more" onPress={onToggle} />
    {isOpen && (
      <View style={styles.panel}>
        {actions.map(({ title, icon, isRed, onPress }) => (
          <Touch
            key={title}
            onPress={() => {
              onToggle();
              onPress();
            }}
            style={[styles.action, isRed && styles.red]}
          >
            <Icon name={icon} size={16} color={isRed ? RED : undefined} container={styles.icon} />
            <Text style={isRed ? TextStyles.semiBoldRed : TextStyles.semiBold}>{title}</Text>
          </Touch>
        ))}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  corner: { zIndex: 1 },
  panel: {
    position: 'absolute',
    top: 38,
    right: SPACE.xs,
    width: 148,
    padding: SPACE.xs,
    borderRadius: 10,
    backgroundColor: WHITE,
    ...SHADOW.raised,
  },
  action: { minHeight: 40, flexDirection: 'row', alignItems: 'center', borderRadius: 6 },
  icon: { width: 36 },
  red: { backgroundColor: RED_LIGHT },
});
