/*
 * Draws a small icon with a grey text beside it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { GRAY_DARK, SPACE, TextStyles } from '@/theme';

type Props = Pick<ComponentProps<typeof Icon>, 'source'> & { icon: string; text?: string | null };

/**
 * `||` turns an empty string into a dash, just as null and undefined, while the text '0' is kept.
 */
export const Amount = ({ icon, source, text }: Props) => (
  <View style={styles.row}>
    <Icon name={icon} source={source} size={13} color={GRAY_DARK} container={styles.icon} />
    <Text style={TextStyles.regularSmallGreyDark}>{text || '-'}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  icon: { width: 16, height: 16 },
});
