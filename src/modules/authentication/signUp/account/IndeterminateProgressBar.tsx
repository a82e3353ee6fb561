import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

const PART = 0.4;

export function IndeterminateProgressBar() {
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const cycle = Animated.loop(
      Animated.timing(place, {
        toValue: 1,
        duration: 2000,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
      }),
    );
    cycle.start();
    return () => cycle.stop();
  }, [place]);
  const left = place.interpolate({ inputRange: [0, 1], outputRange: [`${-100 * PART}%`, '100%'] });
  return (
    <View role="progressbar" style={styles.track}>
      <Animated.View style={[styles.bar, { left }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 5, borderRadius: 5, backgroundColor: '#E4F8FF', overflow: 'hidden' },
  bar: {
    position: 'absolute',
    height: '100%',
    width: `${100 * PART}%`,
    borderRadius: 5,
    backgroundColor: '#0078CE',
  },
});
