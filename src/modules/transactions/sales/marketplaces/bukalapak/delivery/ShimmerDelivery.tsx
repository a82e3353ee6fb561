import { StyleSheet, View } from 'react-native';
import { SkletonView, useScreen } from '@/components/SharedComponents';
import { GRAY10, SPACE, WHITE } from '@/theme';

export function ShimmerDelivery() {
  const { sideMargin } = useScreen();
  const block = (height: number, width?: number) => <SkletonView style={[styles.block, { height, width }]} />;
  return (
    <View role="progressbar" style={[styles.page, { paddingHorizontal: SPACE.l + sideMargin }]}>
      {block(200)}
      {block(120)}
      <View style={styles.gap} />
      {block(30, 150)}
      {block(50)}
      {block(70)}
      <View style={styles.gap} />
      {block(200)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: SPACE.m, paddingTop: SPACE.l, backgroundColor: WHITE, overflow: 'hidden' },
  block: { minHeight: 30, borderRadius: 10 },
  gap: { height: 0.5, backgroundColor: GRAY10 },
});
