import Animated from 'react-native-reanimated';
import type { Frames, Timing } from './animatedViewTypes';

/** Animates on the UI thread. */
export const AnimatedView = Animated.View;

export const keyframeStyle = (frames: Frames, timing: Timing): object => ({
  animationName: frames,
  ...timing,
});
