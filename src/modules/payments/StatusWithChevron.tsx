import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { GRAY_DARK, SPACE } from '@/theme';

export const StatusWithChevron = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.state}>{children}</View>
    <Icon name="chevron-right" size={20} color={GRAY_DARK} container={styles.arrow} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  state: { alignItems: 'flex-end', gap: SPACE.xs },
  arrow: { width: 20, height: 20 },
});
