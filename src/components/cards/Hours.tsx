import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IcTimeslash } from '@/assets/icons';
import { BLUE_LIGHT, GRAY3, GRAY_DARK, GRAY_TEXT, PRIMARY_COLOR, SPACE, TextStyles, WHITE1 } from '@/theme';
import { Icon } from '../media/Icon';

/** A day's hours in a weekly schedule; grey for a day off. */
export const HoursBadge = ({ isOff, children }: { isOff?: boolean; children: ReactNode }) => (
  <Text style={[TextStyles.semiBold, styles.badge, isOff && styles.off]}>{children}</Text>
);

type BreakProps = { text: string; hasClock?: boolean; onRemove?: () => void };

/** The break between two time slots; `onRemove` deletes the later slot. */
export const BreakRow = ({ text, hasClock = true, onRemove }: BreakProps) => (
  <View style={styles.break}>
    {hasClock && <Image source={IcTimeslash} contentFit="contain" style={styles.clock} />}
    <Text style={[TextStyles.regular, styles.text]}>{text}</Text>
    {onRemove && <Icon name="x" color={GRAY_DARK} label="delete" onPress={onRemove} />}
  </View>
);

const styles = StyleSheet.create({
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    color: PRIMARY_COLOR,
    backgroundColor: BLUE_LIGHT,
  },
  off: { color: GRAY_TEXT, backgroundColor: GRAY3 },
  break: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingLeft: SPACE.m,
    borderRadius: 8,
    backgroundColor: WHITE1,
  },
  clock: { width: 20, height: 20 },
  text: { flex: 1 },
});
