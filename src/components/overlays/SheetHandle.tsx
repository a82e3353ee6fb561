import { useEffect } from 'react';
import { Animated, PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { nativeDriver } from '@/platform/animation';
import { GRAY10 } from '@/theme';

type Props = {
  /** How far the sheet has been pulled down. */
  pull: Animated.Value;
  onClose?: () => void;
};

const FAR = 90;
const FAST = 0.6;

/** A bottom sheet's drag handle; dragging it down closes the sheet. */
export function SheetHandle({ pull, onClose }: Props) {
  useEffect(() => pull.setValue(0), [pull]);
  const settle = () =>
    Animated.spring(pull, { toValue: 0, bounciness: 0, useNativeDriver: nativeDriver }).start();
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => onClose !== undefined,
    onPanResponderMove: (_event, { dy }) => pull.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_event, { dy, vy }) => {
      if (dy > FAR || (dy > 10 && vy > FAST)) onClose?.();
      else settle();
    },
    onPanResponderTerminate: settle,
  });
  return (
    <View {...panHandlers} style={styles.zone}>
      <View style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Stops a browser from scrolling or selecting text during the drag.
  zone: { paddingTop: 8, paddingBottom: 6, touchAction: 'none', userSelect: 'none' } as ViewStyle,
  bar: { width: 32, height: 6, borderRadius: 100, backgroundColor: GRAY10, alignSelf: 'center' },
});
