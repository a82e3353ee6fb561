import Animated from 'react-native-reanimated';
import type { Frames, Timing } from './animatedViewShape';

/** A view that can move by itself, beside the script. */
export const AnimatedView = Animated.View;

export const keyframeStyle = (frames: Frames, timing: Timing): object => ({
  animationName: frames,
  ...timing,
});
