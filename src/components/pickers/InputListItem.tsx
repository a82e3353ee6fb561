import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { BLUE_LIGHT, GRAY_DARK, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';

export const OPTION_HEIGHT = 48;

type Props = {
  value?: string | null;
  left?: ReactNode;
  /** A short trailing text, such as a unit. */
  right?: string | null;
  badge?: ReactNode;
  selected?: boolean;
  onPress?: () => void;
};

/** One row of a drop-down or suggestion list. */
export function InputListItem({ value, left, right, badge, selected, onPress }: Props) {
  return (
    <Touch
      role="menuitem"
      aria-selected={Boolean(selected)}
      focusable={false}
      tabIndex={-1}
      pressedColor={BLUE_LIGHT}
      onPress={onPress}
      style={[styles.row, selected && styles.selected]}
    >
      {left}
      <Text numberOfLines={1} style={[TextStyles.semiBold, styles.text]}>
        {value}
      </Text>
      {badge}
      {right ? <Text style={[TextStyles.regularSmall, styles.right]}>{right.toLowerCase()}</Text> : null}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: OPTION_HEIGHT - 8,
    margin: 4,
    paddingHorizontal: 8,
    gap: 8,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 5,
  },
  selected: { backgroundColor: BLUE_LIGHT },
  text: { flex: 1 },
  right: { color: GRAY_DARK },
});
