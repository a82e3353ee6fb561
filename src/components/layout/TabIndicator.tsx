import { Animated, StyleSheet } from 'react-native';
import { PRIMARY_COLOR } from '@/theme';
import { TAB_TINT } from './TabLabel';
import type { TabBox } from './useTabLayout';

type Props = {
  tabs: TabBox[];
  /** The pager's index, fractional during a swipe. */
  position: Animated.AnimatedInterpolation<number>;
};

/** The native driver can't animate a width, so the indicator is scaled from this one. */
const WIDTH = 100;

export function TabIndicator({ tabs, position }: Props) {
  // An interpolation needs two points, even with a single tab.
  const stops = [...tabs, ...tabs.slice(-1)];
  const follow = (valueOf: (tab: TabBox) => number) =>
    position.interpolate({
      inputRange: stops.map((_, index) => index),
      outputRange: stops.map(valueOf),
      extrapolate: 'clamp',
    });
  const transform = [
    { translateX: follow(({ center }) => center - WIDTH / 2) },
    { scaleX: follow(({ width }) => width / WIDTH) },
  ];
  return <Animated.View testID="tab-indicator" style={[styles.indicator, { transform }]} />;
}

const styles = StyleSheet.create({
  indicator: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: WIDTH,
    backgroundColor: TAB_TINT,
    borderBottomWidth: 2,
    borderColor: PRIMARY_COLOR,
  },
});
