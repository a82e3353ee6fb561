import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnimatedView, keyframeStyle } from '@/platform/ui/AnimatedView';

const comeFrom = (x: number | `${number}%`, y: number, opacity = 0) =>
  keyframeStyle(
    {
      from: { opacity, transform: [{ translateX: x }, { translateY: y }] },
      to: { opacity: 1, transform: [{ translateX: typeof x === 'number' ? 0 : '0%' }, { translateY: 0 }] },
    },
    { animationDuration: '300ms', animationTimingFunction: 'ease-out' },
  );

const ways = {
  place: keyframeStyle(
    { from: { opacity: 0 }, to: { opacity: 1 } },
    { animationDuration: '300ms', animationTimingFunction: 'ease-in-out' },
  ),
  below: comeFrom(0, 25),
  left: comeFrom(-25, 0),
  right: comeFrom(25, 0),
  edge: comeFrom('100%', 0, 1),
};

type Props = {
  /** "place" only fades, "edge" slides in from the right edge, and the others fade in with a short slide. */
  from?: keyof typeof ways;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Animates its children in on mount. */
export const AnimateIn = ({ from = 'place', duration = 300, style, children }: Props) => (
  <AnimatedView style={[style, ways[from], { animationDuration: `${duration}ms` } as object]}>
    {children}
  </AnimatedView>
);
