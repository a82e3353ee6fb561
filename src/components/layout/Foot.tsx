import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SHADOW, WHITE } from '@/theme';
import { useScreen } from '../hooks/useScreen';

/** The bar at the bottom of a page that holds its buttons side by side. */
export function Foot({ children }: { children: ReactNode }) {
  const { sideMargin } = useScreen();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: 12 + bottom, paddingHorizontal: 16 + sideMargin }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 12, paddingTop: 12, backgroundColor: WHITE, ...SHADOW.upward },
});
