import { StyleSheet, Text } from 'react-native';
import { BLUE_LIGHT, TextStyles, WHITE1 } from '@/theme';

export const ClockBadge = ({ text, isPlain }: { text: string; isPlain?: boolean }) =>
  text ? <Text style={[TextStyles.smallSemiBold, styles.badge, isPlain && styles.plain]}>{text}</Text> : null;

const styles = StyleSheet.create({
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: BLUE_LIGHT,
  },
  plain: { backgroundColor: WHITE1 },
});
