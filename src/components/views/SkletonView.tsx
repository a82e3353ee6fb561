import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { GRAY3, WHITE } from '@/theme';

type Props = {
  style?: StyleProp<ViewStyle>;
  initialOpacity?: number;
  isFadeAnimation?: boolean;
  backgroundColor?: string;
  highlightColor?: string;
  isShiverAnimation?: boolean;
};

const slide = css.keyframes({
  from: { transform: [{ translateX: '-100%' }] },
  to: { transform: [{ translateX: '100%' }] },
});

/** A block in the shape of what is still loading. */
export function SkletonView({
  style,
  initialOpacity = 1,
  isFadeAnimation = true,
  backgroundColor = GRAY3,
  highlightColor = WHITE,
  isShiverAnimation = true,
}: Props) {
  return (
    <Animated.View
      style={[
        styles.block,
        style,
        { backgroundColor, opacity: initialOpacity },
        isFadeAnimation && [styles.pulse, { animationName: pulseFrom(initialOpacity) }],
      ]}
    >
      {isShiverAnimation && (
        <Animated.View style={[styles.band, { animationName: slide }]}>
          <LinearGradient
            colors={['#FFFFFF00', highlightColor, '#FFFFFF00']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const pulseFrom = (opacity: number) => ({ from: { opacity }, to: { opacity: 0.3 } });

const styles = css.create({
  block: { minHeight: 40, minWidth: 40, borderRadius: 100, overflow: 'hidden' },
  pulse: {
    animationDuration: '1300ms',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
  band: {
    position: 'absolute',
    inset: 0,
    animationDuration: '2500ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
});
