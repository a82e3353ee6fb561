import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { nativeDriver } from '@/platform/animation';
import { GRAY10, PRIMARY_COLOR, SHADOW, TextStyles, WHITE } from '@/theme';
import { Touch } from '../buttons/Touch';
import { useAnimatedValue } from '../hooks/useAnimatedValue';

type Props = {
  bars?: readonly string[];
  index?: number;
  /**
   * Reports each selection, also that of the caller's own `index`: twice when it is first shown, since the bar has
   * to be measured. `byUser` is true for a press alone.
   */
  onChange?: (index: number, byUser: boolean) => void;
  title?: string;
  trackBar?: string;
  backgroundBar?: string;
  disabled?: boolean;
  useShadow?: boolean;
  container?: StyleProp<ViewStyle>;
  barWrapper?: StyleProp<ViewStyle>;
};

const REPORT = 250;
const EDGE = 4;

/** A choice of few: the selected one lies on a coloured ground that slides to it. */
export function SwitchBar(props: Props) {
  const { bars = [], index = 0, trackBar = PRIMARY_COLOR, backgroundBar = WHITE, disabled } = props;
  const [selected, setSelected] = useState(0);
  const [width, setWidth] = useState(0);
  const place = useAnimatedValue(0);
  const opacity = useAnimatedValue(1);
  const part = bars.length ? (width - 2 * EDGE) / bars.length : 0;

  function select(next: number, byUser: boolean) {
    setSelected(next);
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 300, useNativeDriver: nativeDriver });
    Animated.sequence([fade(0.7), fade(1)]).start();
    Animated.timing(place, {
      toValue: next,
      delay: 100,
      duration: 420,
      useNativeDriver: nativeDriver,
    }).start();
    setTimeout(() => props.onChange?.(next, byUser), REPORT);
  }

  const follow = useEffectEvent(() => {
    if (index !== selected) select(index, false);
  });
  useEffect(follow, [index]);
  const standUnder = useEffectEvent(() => {
    if (width > 0 && index > 0) select(index, false);
  });
  useEffect(standUnder, [width]);

  return (
    <View style={[width === 0 && styles.unmeasured, disabled && styles.off, props.container]}>
      {props.title ? <Text style={[TextStyles.smallSemiBold, styles.title]}>{props.title}</Text> : null}
      <View
        role="tablist"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[
          styles.bar,
          { backgroundColor: backgroundBar },
          props.useShadow !== false && styles.raised,
          props.barWrapper,
        ]}
      >
        <Animated.View
          style={[
            styles.ground,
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
            onPress={() => select(at, true)}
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
  ground: { position: 'absolute', left: EDGE, top: EDGE, bottom: EDGE, borderRadius: 3 },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  label: { textAlign: 'center' },
});
