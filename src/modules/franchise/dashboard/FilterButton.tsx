/*
 * A button that shows a filter's current value and, by its colours and chevron, whether the
 * matching sheet is open. It keeps no state: the caller owns `isOpen` and changes it in `onPress`.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, Touch } from '@/components/SharedComponents';
import { BLUE_LIGHT, GRAY10, GRAY_DARK, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';

type Props = {
  icon: string;
  /** Image URL, shown in place of the icon. */
  logo?: string | null;
  text: string;
  /**
   * Optional second line, cut after two lines; the main text is cut after one.
   */
  desc?: string;
  /**
   * Also announced to screen readers as the expanded state, so it should follow the real state of
   * the sheet.
   */
  isOpen: boolean;
  onPress: () => void;
};

/**
 * A logo wins over the icon, and null, undefined or an empty URL all fall back to the icon. Only
 * the icon turns to the primary colour when open; a logo looks the same in both states.
 */
export const FilterButton = ({ icon, logo, text, desc, isOpen, onPress }: Props) => (
  <Touch onPress={onPress} aria-expanded={isOpen} style={[styles.button, isOpen && styles.open]}>
    {logo ? (
      <Image source={logo} style={styles.logo} />
    ) : (
      <Icon name={icon} size={18} color={isOpen ? PRIMARY_COLOR : GRAY_DARK} container={styles.icon} />
    )}
    <View style={styles.texts}>
      <Text numberOfLines={1} style={TextStyles.semiBold}>
        {text}
      </Text>
      {desc && (
        <Text numberOfLines={2} style={TextStyles.regularSmallGreyDark}>
          {desc}
        </Text>
      )}
    </View>
    <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={GRAY_DARK} container={styles.icon} />
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    // Any narrower and the period's end date is cut off; on a small phone each button gets its own row.
    flexBasis: 170,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.m,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: GRAY10,
    borderRadius: 10,
    backgroundColor: WHITE,
  },
  open: { backgroundColor: BLUE_LIGHT, borderColor: PRIMARY_COLOR },
  icon: { width: 20, height: 20 },
  logo: { width: 24, height: 24, borderRadius: 6 },
  texts: { flex: 1, minWidth: 0 },
});
