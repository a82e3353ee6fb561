import { StyleSheet } from 'react-native';
import { AnimatedView, keyframeStyle } from '@/platform/ui/AnimatedView';
import { GRAY2, GREEN1, PRIMARY_COLOR } from '@/theme';

type Props = { size?: number; /** Omit to cycle through the brand colours. */ color?: string };

const endless = { animationTimingFunction: 'linear', animationIterationCount: 'infinite' } as const;
const turned = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });
const turns = keyframeStyle({ from: turned(0), to: turned(360) }, { animationDuration: '900ms', ...endless });
const turnsInColours = keyframeStyle(
  {
    '0%': { borderTopColor: PRIMARY_COLOR, ...turned(0) },
    '33%': { borderTopColor: GREEN1, ...turned(475.2) },
    '66%': { borderTopColor: GRAY2, ...turned(950.4) },
    '100%': { borderTopColor: PRIMARY_COLOR, ...turned(1440) },
  },
  { animationDuration: '3600ms', ...endless },
);

export const Spinner = ({ size = 40, color }: Props) => (
  <AnimatedView
    style={[
      styles.ring,
      { width: size, height: size, borderRadius: size / 2, borderWidth: Math.max(1.5, size / 13) },
      color ? [turns, { borderTopColor: color }] : turnsInColours,
    ]}
  />
);

const styles = StyleSheet.create({ ring: { borderColor: 'transparent' } });
