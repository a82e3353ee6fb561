import { useEffect } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { nativeDriver } from '@/platform/animation';
import { RED } from '@/theme';
import { useAnimatedValue } from '../hooks/useAnimatedValue';
import { Icon } from '../media/Icon';

const SIZE = 38;

/** An animated map pin whose tip marks the centre of its parent. */
export function BouncingPin() {
  const beat = useAnimatedValue(0);
  useEffect(() => {
    const step = (toValue: number) =>
      Animated.timing(beat, {
        toValue,
        duration: 500,
        easing: Easing.out(Easing.ease),
        useNativeDriver: nativeDriver,
      });
    const bounce = Animated.loop(Animated.sequence([step(1), step(0)]));
    bounce.start();
    return () => bounce.stop();
  }, [beat]);
  const between = (from: number, to: number) =>
    beat.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <Animated.View
      style={[styles.pin, { transform: [{ translateY: between(0, -6) }, { scale: between(1, 1.2) }] }]}
    >
      <Icon name="map-marker-radius" source="mci" size={SIZE} color={RED} container={styles.glyph} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pin: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    // The tip lies a little above the lower edge of the glyph.
    marginLeft: -SIZE / 2,
    marginTop: -SIZE * 0.83,
    pointerEvents: 'none',
  },
  glyph: { width: SIZE, height: SIZE, pointerEvents: 'none' },
});
