import type { ViewStyle } from 'react-native';

type Step = { translateX: number | string } | { translateY: number | string } | { rotate: string };

/** Keyframes, keyed by "from", "to" or a percentage such as "40%". */
export type Frames = Record<string, Omit<ViewStyle, 'transform'> & { transform?: Step[] }>;

export type Timing = {
  animationDuration: `${number}ms`;
  animationTimingFunction?: 'linear' | 'ease-in-out' | 'ease-out';
  animationIterationCount?: 'infinite';
  animationDirection?: 'alternate';
};
