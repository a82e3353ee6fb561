import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { BLACK, GRAY3, GREEN, RED, TextStyles, WHITE } from '@/theme';

type Props = { difference?: number | string | null; text?: string | null };

export function CompareBadge({ difference, text }: Props) {
  if (difference == null) return null;
  const value = Number(difference);
  const [icon, backgroundColor, color] =
    value === 0
      ? ['minus', GRAY3, BLACK]
      : value < 0
        ? ['chevron-down', RED, WHITE]
        : ['chevron-up', GREEN, WHITE];
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <Icon name={icon} color={color} container={styles.icon} />
      <Text style={[TextStyles.smallBold, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 24,
    borderRadius: 5,
    paddingLeft: 2,
    paddingRight: 6,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
  },
  icon: { width: 20, height: 18 },
});
