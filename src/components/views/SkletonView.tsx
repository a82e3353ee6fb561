import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { nativeDriver } from '@/platform/animation';
import { GRAY3 } from '@/theme';
import { useAnimatedValue } from '../hooks/useAnimatedValue';

type Props = {
  style?: StyleProp<ViewStyle>;
  initialOpacity?: number;
  isFadeAnimation?: boolean;
  backgroundColor?: string;
};

/** A block in the shape of what is still loading. */
export function SkletonView({
  style,
  initialOpacity = 1,
  isFadeAnimation = true,
  backgroundColor = GRAY3,
}: Props) {
  const opacity = useAnimatedValue(initialOpacity);
  useEffect(() => {
    if (!isFadeAnimation) return undefined;
    const step = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 1300,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: nativeDriver,
      });
    const pulse = Animated.loop(Animated.sequence([step(0.3), step(initialOpacity)]));
    pulse.start();
    return () => pulse.stop();
  }, [isFadeAnimation, initialOpacity, opacity]);
  return <Animated.View style={[styles.block, style, { backgroundColor, opacity }]} />;
}

const styles = StyleSheet.create({
  block: { minHeight: 40, minWidth: 40, borderRadius: 100, overflow: 'hidden' },
});
