import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import type { Flag } from '@/state/records';
import { GRAY_DARK, GREEN1, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils/values';

type Props = {
  text?: string | null;
  /** Text colour; also the border colour unless `frame` is set. */
  color?: string;
  frame?: string;
  backgroundColor?: string;
};

export function StatusBadge({ text, color = PRIMARY_COLOR, frame = color, backgroundColor }: Props) {
  if (!text) return null;
  return (
    <View style={[styles.badge, styles.framed, { borderColor: frame, backgroundColor }]}>
      <Text numberOfLines={1} style={[TextStyles.smallSemiBold, { color }]}>
        {text}
      </Text>
    </View>
  );
}

export const PaidBadge = ({ paid }: { paid?: Flag | null }) => (
  <View style={[styles.badge, { backgroundColor: isOn(paid) ? GREEN1 : GRAY_DARK }]}>
    <Text style={TextStyles.smallSemiBoldWhite}>{isOn(paid) ? language.paid : language.unpaid}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: { flexShrink: 0, borderRadius: 5, paddingHorizontal: SPACE.s, paddingVertical: 2 },
  // Leaves room beside a long text. Not a percentage: the parent may be only as wide as the badge.
  framed: { maxWidth: 170, borderWidth: 1 },
});
