import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { Frames, Timing } from './animatedViewTypes';

/** Animates with CSS, off the JavaScript thread. */
export const AnimatedView = View;

/** Keyframes reach the browser unprocessed, so the transform must be a CSS string. */
const withCssTransform = ({ transform, ...rest }: Frames[string]) => ({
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
        Object.entries(frames).map(([when, style]) => [when, withCssTransform(style)]),
      ),
      ...timing,
    } as ViewStyle,
  }).it;
