import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { Frames, Timing } from './animatedViewShape';

/** A view that can move by itself, beside the script. */
export const AnimatedView = View;

/** Frames go to the browser as they stand, so they need its own form of a transform. */
const written = ({ transform, ...rest }: Frames[string]) => ({
  ...rest,
  ...(transform && {
    transform: transform
      .flatMap((step) => Object.entries(step))
      .map(([name, by]) => `${name}(${typeof by === 'number' ? `${by}px` : by})`)
      .join(' '),
  }),
});

export const keyframeStyle = (frames: Frames, timing: Timing): object =>
  StyleSheet.create({
    it: {
      animationKeyframes: Object.fromEntries(
        Object.entries(frames).map(([when, style]) => [when, written(style)]),
      ),
      ...timing,
    } as ViewStyle,
  }).it;
