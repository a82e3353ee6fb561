import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { GRAY_DARK, GREEN2, RED_DARK, TextStyles } from '@/theme';

const UP = { name: 'arrow-up-circle', color: GREEN2 };
const SAME = { name: 'minus-circle', color: GRAY_DARK };
const DOWN = { name: 'arrow-down-circle', color: RED_DARK };

type Props = { status?: string; rate?: string };

export function Trend({ status, rate }: Props) {
  const { name, color } = status === 'up' ? UP : status === 'neutral' ? SAME : DOWN;
  return (
    <View style={styles.row}>
      <Icon name={name} size={12} color={color} container={styles.icon} />
      <Text style={[TextStyles.smallSemiBold, { color }]}>{rate}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 14, height: 16 },
});
