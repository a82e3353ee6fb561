import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { nativeDriver } from '@/platform/animation';
import { GRAY10, PRIMARY_COLOR, SHADOW, TextStyles, WHITE } from '@/theme';
import { Touch } from '../buttons/Touch';
import { useAnimatedValue } from '../hooks/useAnimatedValue';
import { useOnChange } from '../hooks/useOnChange';

type Props = {
  bars?: readonly string[];
  index?: number;
  /** A press is reported at once, with `byUser`; the caller's own `index` is reported after a delay. */
  onChange?: (index: number, byUser: boolean) => void;
  title?: string;
  trackBar?: string;
  backgroundBar?: string;
  disabled?: boolean;
  useShadow?: boolean;
  container?: StyleProp<ViewStyle>;
  barWrapper?: StyleProp<ViewStyle>;
};

type Choice = { at: number; byUser: boolean };

const INDEX_REPORT_DELAY = 250;
const EDGE = 4;

/** Segmented control with a sliding indicator. */
export function SwitchBar(props: Props) {
  const { bars = [], index = 0, trackBar = PRIMARY_COLOR, backgroundBar = WHITE, disabled } = props;
  const [choice, setChoice] = useState<Choice | undefined>(
    index > 0 ? { at: index, byUser: false } : undefined,
  );
  const [width, setWidth] = useState(0);
  const place = useAnimatedValue(index);
  const opacity = useAnimatedValue(1);
  const selected = choice?.at ?? 0;
  const part = bars.length ? (width - 2 * EDGE) / bars.length : 0;
  useOnChange(index, () => {
    if (selected !== index) setChoice({ at: index, byUser: false });
  });

  const reportIndex = useEffectEvent((at: number) => props.onChange?.(at, false));
  useEffect(() => {
    if (!choice) return undefined;
    const run = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
      Animated.timing(value, { toValue, duration, delay, useNativeDriver: nativeDriver });
    Animated.sequence([run(opacity, 0.7, 300), run(opacity, 1, 300)]).start();
    run(place, choice.at, 420, 100).start();
    if (choice.byUser) return undefined;
    const timer = setTimeout(() => reportIndex(choice.at), INDEX_REPORT_DELAY);
    return () => clearTimeout(timer);
  }, [choice, place, opacity]);

  function press(at: number) {
    setChoice({ at, byUser: true });
    // Not delayed: a Save right after the press must send the segment that shows.
    props.onChange?.(at, true);
  }

  function measure(measured: number) {
    setWidth(measured);
    if (measured !== width && index > 0) setChoice({ at: index, byUser: false });
  }

  return (
    <View style={[width === 0 && styles.unmeasured, disabled && styles.off, props.container]}>
      {props.title ? <Text style={[TextStyles.smallSemiBold, styles.title]}>{props.title}</Text> : null}
      <View
        role="tablist"
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
        style={[
          styles.bar,
          { backgroundColor: backgroundBar },
          props.useShadow !== false && styles.raised,
          props.barWrapper,
        ]}
      >
        <Animated.View
          style={[
            styles.background,
            {
              width: part,
              backgroundColor: trackBar,
              opacity,
              transform: [{ translateX: Animated.multiply(place, part) }],
            },
          ]}
        />
        {bars.map((bar, at) => (
          <Touch
            key={bar}
            role="tab"
            aria-selected={at === selected}
            disabled={disabled}
            pressedOpacity={0.7}
            onPress={() => press(at)}
            style={styles.part}
          >
            <Text
              numberOfLines={2}
              style={[at === selected ? TextStyles.semiBoldWhite : TextStyles.semiBold, styles.label]}
            >
              {bar}
            </Text>
          </Touch>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  unmeasured: { opacity: 0 },
  off: { opacity: 0.5 },
  title: { marginBottom: 6 },
  bar: { height: 48, flexDirection: 'row', borderRadius: 4, paddingHorizontal: EDGE },
  raised: { borderWidth: 0.5, borderColor: GRAY10, ...SHADOW.soft },
  background: { position: 'absolute', left: EDGE, top: EDGE, bottom: EDGE, borderRadius: 3 },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  label: { textAlign: 'center' },
});
