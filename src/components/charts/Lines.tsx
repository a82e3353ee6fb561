/*
 * Draws a line chart of one or more series and shows a tooltip for the point nearest to a tap. The
 * values of all series go into one `axisFor` call, so they share a scale; `xOf` and `yOf` then
 * turn an index and a value into coordinates for curves, dots, grid lines and texts alike. A tap
 * is turned back into an index with the same `left`, `EDGE` and `gap`, so the two directions must
 * change together. The tooltip takes two passes: it is laid out unseen, its height is measured,
 * and then it is placed.
 */
import { useEffect, useId, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Line, LinearGradient, Path, Stop } from 'react-native-svg';
import { useSelectedStore } from '@/state/hooks';
import { BLACK, GRAY10, GRAY5, REGULAR, TextStyles, VENTABLACK, WHITE } from '@/theme';
import { toMoney } from '@/utils/money';
import { axisFor, curve, labelStep } from './axis';

type Series = { data: number[]; color?: (opacity?: number) => string; strokeWidth?: number };

export type LineChartData = {
  /** One per point; some are skipped when they would not fit. */
  labels: string[];
  /**
   * `data[i]` of each series belongs to `labels[i]`.
   */
  datasets: Series[];
};

export type LinesProps = {
  data?: LineChartData;
  /** Formats the values as money. */
  isValueMoney?: boolean;
  /** Prefix of each y-axis label. */
  yAxisLabel?: string;
  /** Custom tooltip text for a tapped point. */
  tip?: (index: number) => string;
  /**
   * Width and height are not measured here: all coordinates, and the reading of taps, rest on
   * these two values.
   */
  width: number;
  height: number;
};

const TIP_STAYS = 6000;
const TIP_WIDTH = 120;
const EDGE = 14;
const TOP = 14;
const FOOT = 24;
const LINE_HEIGHT = 1.4;
const nothing: LineChartData = { labels: [], datasets: [] };
/**
 * Asks for the colour at full opacity; a series without a colour function is black.
 */
const colorOf = ({ color }: Series) => color?.(1) ?? BLACK;

/** The SVG drawing behind `LineChart`, which loads it lazily. */
export function Lines(props: LinesProps) {
  const { data = nothing, isValueMoney = true, yAxisLabel = '', tip, width, height } = props;
  const { labels, datasets } = data;
  const currency = useSelectedStore().currency_id;
  // An id of its own for each chart, so that `url(#…)` finds this chart's gradient even where
  // several charts share one page.
  const fill = useId();
  // The data object is kept with the index, so a tap made on earlier data shows no tooltip on the
  // data that replaces it.
  const [tapped, setTapped] = useState<{ of: LineChartData; index: number }>();
  // Stays 0 until the tooltip's first `onLayout`; until then the tooltip is fully transparent,
  // because its place depends on this height.
  const [tipHeight, setTipHeight] = useState(0);
  // Each tap stores a new object, even on the same point, so the effect runs again and the time
  // starts over. The cleanup also stops the timer on unmount.
  useEffect(() => {
    const timer = tapped && setTimeout(() => setTapped(undefined), TIP_STAYS);
    return () => clearTimeout(timer);
  }, [tapped]);

  const { from, step, count } = axisFor(datasets.flatMap((series) => series.data));
  // There is one mark more than there are steps, as both ends are marked. Values from 1,340,000 to
  // 3,760,000 give `from` 1,000,000 and three steps of 1,000,000, so four marks up to 4,000,000.
  const marks = Array.from({ length: count + 1 }, (_, index) => {
    const value = from + index * step;
    return yAxisLabel + (isValueMoney ? toMoney(value, 0) : value);
  });
  const fontSize = width > 600 ? 11 : 8;
  // The plot starts right of the longest mark, whose width is estimated from its length: 10
  // characters at size 8 give 10 + 10 * 8 * 0.58 = 56.4.
  const left = 10 + Math.max(...marks.map((mark) => mark.length)) * fontSize * 0.58;
  // The leading 1 covers an empty chart, where `Math.max()` without arguments would be -Infinity.
  const labelLines = Math.max(1, ...labels.map((label) => label.split('\n').length));
  const base = height - FOOT - (labelLines - 1) * fontSize * LINE_HEIGHT;
  // Dividing by at least 1 keeps the gap finite for one label or none. With width 360, `left` 52
  // and 8 labels it is (360 - 52 - 28) / 7 = 40.
  const gap = (width - left - 2 * EDGE) / Math.max(labels.length - 1, 1);
  // A single label has the whole plot as its gap, so half of it centres the point.
  const xOf = (index: number) => left + EDGE + (labels.length === 1 ? 0.5 : index) * gap;
  // `from` lands on `base` and the topmost mark on `TOP`, since y grows downwards in SVG.
  // `axisFor` returns a step and a count of at least 1, so the divisor isn't zero.
  const yOf = (value: number) => base - ((value - from) / (count * step)) * (base - TOP);
  const lines = datasets.map((series) => ({
    color: colorOf(series),
    strokeWidth: series.strokeWidth ?? 1,
    points: series.data.map((value, index) => ({ x: xOf(index), y: yOf(value) })),
  }));
  // Only the first series is shaded: its curve is continued down to `base` and back to the first
  // x. That takes at least two points.
  const shaded = lines[0]?.points ?? [];
  // Dots that stand too close would hide their line.
  const dot = labels.length === 1 ? 4 : gap < 6 ? 0 : 2.6;
  const index = tapped?.of === data ? tapped.index : undefined;

  return (
    <View
      role="img"
      aria-label={labels.map((label, at) => `${label}: ${datasets[0]?.data[at]}`).join(', ')}
      onStartShouldSetResponder={() => labels.length > 0}
      onResponderRelease={({ nativeEvent }) => {
        // The inverse of `xOf`: with `left` 52 and `gap` 40, a tap at 190 gives (190 - 66) / 40 =
        // 3.1, so index 3. Taps beside the plot fall outside the range and are clamped to the
        // first or last point below.
        const nearest = Math.round((nativeEvent.locationX - left - EDGE) / gap);
        setTapped({ of: data, index: Math.min(Math.max(nearest, 0), labels.length - 1) });
      }}
      style={styles.fill}
    >
      {/* Labels outside it would take presses on Android, where a text ignores `pointerEvents`. */}
      <View style={styles.drawing}>
        <Svg width={width} height={height}>
          <LinearGradient id={fill} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={lines[0]?.color ?? BLACK} stopOpacity={0.3} />
            <Stop offset="1" stopColor={lines[0]?.color ?? BLACK} stopOpacity={0} />
          </LinearGradient>
          {marks.map((mark, at) => (
            <Line
              key={mark}
              x1={left}
              x2={width}
              y1={yOf(from + at * step)}
              y2={yOf(from + at * step)}
              {...rule}
            />
          ))}
          <Line x1={left} x2={left} y1={TOP} y2={base} {...rule} />
          {index !== undefined && <Line x1={xOf(index)} x2={xOf(index)} y1={TOP} y2={base} stroke={GRAY5} />}
          {lines.map(({ points, color, strokeWidth }, at) => (
            <Path key={`line ${at}`} d={curve(points)} stroke={color} strokeWidth={strokeWidth} fill="none" />
          ))}
          {shaded.length > 1 && <Path d={`${curve(shaded)}V${base}H${xOf(0)}Z`} fill={`url(#${fill})`} />}
          {lines.flatMap(({ points, color }, at) =>
            points.map(({ x, y }, point) => (
              <Circle
                key={`${at} ${point}`}
                cx={x}
                cy={y}
                r={point === index ? 4 : dot}
                fill={color}
                stroke={WHITE}
                strokeWidth={1.2}
              />
            )),
          )}
        </Svg>
        {marks.map((mark, at) => (
          <Text
            key={mark}
            style={[
              styles.label,
              styles.mark,
              { fontSize, width: left - 5, top: yOf(from + at * step) - fontSize * 0.7 },
            ]}
          >
            {mark}
          </Text>
        ))}
        {labels.map((label, at) =>
          at % labelStep(labels.length) === 0 ? (
            <Text
              key={at}
              style={[styles.label, styles.date, { fontSize, left: xOf(at) - 30, top: base + 5 }]}
            >
              {label}
            </Text>
          ) : null,
        )}
      </View>
      {index !== undefined && (
        <View
          testID="chart-tip"
          onLayout={({ nativeEvent }) => setTipHeight(nativeEvent.layout.height)}
          style={[
            styles.tip,
            {
              left: Math.min(Math.max(xOf(index) - TIP_WIDTH / 2, 4), width - TIP_WIDTH - 4),
              top: tipTop(
                Math.min(...lines.map(({ points }) => points[index]?.y ?? base)),
                tipHeight,
                height,
              ),
              opacity: tipHeight ? 1 : 0,
            },
          ]}
        >
          <Text style={TextStyles.regularTinyWhite}>{tip ? tip(index) : labels[index]}</Text>
          {!tip &&
            datasets.map((series, at) => (
              <View key={at} style={styles.value}>
                {datasets.length > 1 && <View style={[styles.dot, { backgroundColor: colorOf(series) }]} />}
                <Text style={TextStyles.regularTinyWhite}>
                  {isValueMoney ? toMoney(series.data[index], 0, currency) : series.data[index]}
                </Text>
              </View>
            ))}
        </View>
      )}
    </View>
  );
}

/** Places the tooltip above a point in the lower half, otherwise below it, clamped to the chart. */
function tipTop(y: number, tipHeight: number, height: number) {
  // At height 200, a tooltip 40 high goes to 150 - 8 - 40 = 102 for a point at 150, and to 68 for
  // a point at 60.
  const beside = y > height / 2 ? y - 8 - tipHeight : y + 8;
  // The lower limit is applied last, so a tooltip taller than the chart starts at 4 and overflows
  // at the bottom, not the top.
  return Math.max(Math.min(beside, height - tipHeight - 4), 4);
}

const rule = { stroke: GRAY10, strokeWidth: 0.5 };

/**
 * `date` is 60 wide because its labels are placed 30 left of their point, which centres them.
 * `tip` ignores presses so that a tap on it still reaches the chart.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  drawing: { pointerEvents: 'none' },
  label: { position: 'absolute', fontFamily: REGULAR, color: BLACK },
  mark: { left: 0, textAlign: 'right' },
  date: { width: 60, textAlign: 'center' },
  tip: {
    position: 'absolute',
    width: TIP_WIDTH,
    padding: 8,
    gap: 2,
    borderRadius: 6,
    backgroundColor: VENTABLACK,
    pointerEvents: 'none',
  },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
