import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { AnimatedView, keyframeStyle } from '@/platform/ui/AnimatedView';
import { GRAY3, WHITE } from '@/theme';

type Props = {
  style?: StyleProp<ViewStyle>;
  initialOpacity?: number;
  isFadeAnimation?: boolean;
  backgroundColor?: string;
  highlightColor?: string;
  isShiverAnimation?: boolean;
};

const slides = keyframeStyle(
  { from: { transform: [{ translateX: '-100%' }] }, to: { transform: [{ translateX: '100%' }] } },
  { animationDuration: '2500ms', animationIterationCount: 'infinite', animationTimingFunction: 'linear' },
);
const pulses = keyframeStyle(
  { to: { opacity: 0.3 } },
  {
    animationDuration: '1300ms',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
);

/** A skeleton placeholder for loading content. */
export function SkletonView({
  style,
  initialOpacity = 1,
  isFadeAnimation = true,
  backgroundColor = GRAY3,
  highlightColor = WHITE,
  isShiverAnimation = true,
}: Props) {
  return (
    <AnimatedView
      style={[styles.block, style, { backgroundColor, opacity: initialOpacity }, isFadeAnimation && pulses]}
    >
      {isShiverAnimation && (
        <AnimatedView style={[StyleSheet.absoluteFill, slides]}>
          <LinearGradient
            colors={['#FFFFFF00', highlightColor, '#FFFFFF00']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
        </AnimatedView>
      )}
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: 40, minWidth: 40, borderRadius: 100, overflow: 'hidden' },
});
