import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { BLACK, GRAY2, GRAY_DARK, ORANGE, TextStyles } from '@/theme';
import { Icon } from '../media/Icon';

type Props = {
  /** Omit for untracked stock, which shows an infinity sign. */
  text?: string;
  color?: string;
  /** Highlights the border. */
  isMarked?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A small badge for a stock quantity. */
export function StockLabel({ text, color = BLACK, isMarked, style }: Props) {
  if (text === undefined) {
    return <Icon name="infinity" source="mci" color={GRAY_DARK} container={[styles.endless, style]} />;
  }
  return (
    <View style={[styles.box, isMarked && { borderColor: ORANGE }, style]}>
      <Text numberOfLines={1} style={[TextStyles.regularSmall, { color }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: GRAY2,
  },
  endless: { width: 24, height: 24 },
});
