import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SHADOW, WHITE } from '@/theme';
import { useScreen } from '../hooks/useScreen';

type Props = {
  children: ReactNode;
  /** A full-width row above the buttons. */
  above?: ReactNode;
};

/** The bottom bar of a screen, with its buttons side by side. */
export function Foot({ children, above }: Props) {
  const { sideMargin } = useScreen();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: 12 + bottom, paddingHorizontal: 16 + sideMargin }]}>
      {above}
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 12, paddingTop: 12, backgroundColor: WHITE, ...SHADOW.upward },
  buttons: { flexDirection: 'row', gap: 12 },
});
