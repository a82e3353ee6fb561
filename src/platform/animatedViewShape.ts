import type { ViewStyle } from 'react-native';

type Step = { translateX: number | string } | { translateY: number | string } | { rotate: string };

/** How a view looks at "from", "to", or parts of the way such as "40%". */
export type Frames = Record<string, Omit<ViewStyle, 'transform'> & { transform?: Step[] }>;

export type Timing = {
  animationDuration: `${number}ms`;
  animationTimingFunction?: 'linear' | 'ease-in-out' | 'ease-out';
  animationIterationCount?: 'infinite';
  animationDirection?: 'alternate';
};
