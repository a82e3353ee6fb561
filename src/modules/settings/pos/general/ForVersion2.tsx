import { StyleSheet, Text } from 'react-native';
import { language } from '@/languages';
import { BLUE_LIGHT2, SPACE, TextStyles } from '@/theme';

/** Marks a setting that applies to POS version 2 only. */
export const ForVersion2 = () => (
  <Text style={[TextStyles.smallSemiBoldBlue, styles.badge]}>{language.applies_to_pos_v2}</Text>
);

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.xs,
    borderRadius: 12,
    backgroundColor: BLUE_LIGHT2,
  },
});
