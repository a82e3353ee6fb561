import Animated, { css } from 'react-native-reanimated';
import { GRAY2, GREEN1, PRIMARY_COLOR } from '@/theme';

type Props = { size?: number; /** Without one it goes through the colours of the house. */ color?: string };

const turn = css.keyframes({
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
});
const shift = css.keyframes({
  '0%': { borderTopColor: PRIMARY_COLOR },
  '33%': { borderTopColor: GREEN1 },
  '66%': { borderTopColor: GRAY2 },
  '100%': { borderTopColor: PRIMARY_COLOR },
});

/** An arc that turns while something is on its way. */
export const Spinner = ({ size = 40, color }: Props) => (
  <Animated.View
    style={[
      styles.ring,
      { width: size, height: size, borderRadius: size / 2, borderWidth: Math.max(1.5, size / 13) },
      color ? { borderTopColor: color, animationName: turn } : { animationName: [turn, shift] },
    ]}
  />
);

const styles = css.create({
  ring: {
    borderColor: 'transparent',
    animationDuration: ['900ms', '3600ms'],
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
});
