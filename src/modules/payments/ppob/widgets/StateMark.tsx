import { StyleSheet, View } from 'react-native';
import { Icon, StatusBadge } from '@/components/SharedComponents';
import { GRAY_DARK, SPACE } from '@/theme';
import type { State } from '../status';

/** At the right of a row that opens: where the money stands. */
export const StateMark = (state: State) => (
  <View style={styles.mark}>
    <StatusBadge {...state} />
    <Icon name="chevron-right" size={20} color={GRAY_DARK} container={styles.more} />
  </View>
);

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  more: { width: 20, height: 20 },
});
