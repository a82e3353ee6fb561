import { StyleSheet } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { GRAY1 } from '@/theme';

const BLUE = { color: '#1685C7', backgroundColor: '#EDF7E9' };
const RED = { color: '#F44336', backgroundColor: '#FEE8E6' };
const ORANGE = { color: '#FF931E', backgroundColor: '#FFF2E3' };

/** Colours by message type id. */
const LOOKS: Record<string, typeof BLUE> = { 5: RED, 6: RED, 7: ORANGE, 8: ORANGE };

type Props = { name: 'mail' | 'message-square'; type: number | string };

export function TypeIcon({ name, type }: Props) {
  const { color, backgroundColor } = LOOKS[type] ?? BLUE;
  return <Icon name={name} size={20} color={color} container={[styles.box, { backgroundColor }]} />;
}

const styles = StyleSheet.create({ box: { borderWidth: 1, borderColor: GRAY1, borderRadius: 8 } });
