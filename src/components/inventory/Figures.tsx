import { PixelRatio, StyleSheet, Text, View } from 'react-native';
import { SPACE, TextStyles } from '@/theme';

export type Figure = {
  label: string;
  value?: number | string | null;
  color?: string;
  /** Background colour; renders the figure as a tile. */
  backgroundColor?: string;
};

/** A row of labelled quantities. */
export const Figures = ({ figures }: { figures: Figure[] }) => (
  <View style={styles.row}>
    {figures.map(({ label, value, color, backgroundColor }) => (
      <View key={label} style={[styles.figure, backgroundColor ? [styles.tile, { backgroundColor }] : null]}>
        <Text numberOfLines={2} style={TextStyles.regularSmallGreyDark}>
          {label}
        </Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[TextStyles.semiBold, color ? { color } : null]}>
          {value ?? '-'}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  figure: {
    flexGrow: 1,
    // Four fit beside each other, unless the system's text is so large that their labels would break inside words.
    flexBasis: 64 * PixelRatio.getFontScale(),
    gap: 2,
    justifyContent: 'space-between',
  },
  tile: { padding: SPACE.s, borderRadius: 8 },
});
