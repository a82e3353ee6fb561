import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { BLACK } from '@/theme';

type Props = {
  /** The number of dashes; the default is one solid line. */
  length?: number;
  color?: string;
  /** The margin on each side of a dash. */
  space?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

export const DashedBorder = ({ length = 1, color = BLACK, space, height, style }: Props) => (
  <View aria-hidden style={[styles.row, style]}>
    {Array.from({ length }, (_, index) => (
      <View
        key={index}
        style={[
          styles.dash,
          {
            marginHorizontal: space || 2,
            borderWidth: height || 1,
            borderColor: color,
            backgroundColor: color,
          },
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  dash: { flex: 1, borderRadius: 100 },
});
