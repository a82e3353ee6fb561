/*
 * Draws weighted entries as packed circles with a legend below them. The measured width and the
 * values go to `packCircles`, and its result is used three times: for the drawn rings and discs,
 * for pressable areas on top of them, and for the tooltip. Circles are matched to entries by index
 * throughout, so the packing has to return them in the order of the weights. The legend reads the
 * data directly and so appears even before the width is known.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Touch } from '@/components/SharedComponents';
import { SPACE, TextStyles, VENTABLACK, WHITE } from '@/theme';
import { packCircles } from './pack';

export type BubbleItem = {
  /** The bubble's label. */
  name: string | number;
  /** The bubble's area. */
  value: number;
  color: string;
  /**
   * Names the entry in the legend, on the tooltip's second line and in the label for screen
   * readers.
   */
  titleDesc: string;
  /**
   * Stands under the name in the legend and on the tooltip's first line.
   */
  locDesc: string;
  /**
   * Appears only in the tooltip, cut to three lines.
   */
  dateDesc: string;
};

const HEIGHT = 200;
/**
 * Margin kept free around the packing and also the difference between a circle's radius and its
 * inner disc. For r = 30 the outline covers 28 to 30 (radius 29, stroke 2) and the disc ends at
 * 24, which leaves a white gap of 4.
 */
const RING = 6;

/**
 * Keeps long labels inside the bubble: "Latte" stays whole, "Espresso" becomes "Espres...".
 */
const short = (name: string | number) =>
  String(name).length < 6 ? String(name) : `${String(name).slice(0, 6)}...`;

/** Bubble chart of a ranking's top entries, with a tooltip on press. */
export function DiagramBubble({ data }: { data: BubbleItem[] }) {
  // Zero until the first layout event, and nothing is packed before then.
  const [width, setWidth] = useState(0);
  // Holds the entry object itself and is compared by identity, so the tooltip vanishes when `data`
  // arrives with new objects. The tooltip is 42% of the width and starts at 58% at most, which
  // keeps it inside the right edge: at width 300 it starts no further than 174 and is 126 wide.
  // Its top is never above 0.
  const [opened, setOpened] = useState<BubbleItem>();
  const weights = data.map(({ value }) => value);
  // The packing area is smaller by `RING` on each side, so every use adds `RING` back to x and y.
  // A width of 312 gives an area of 300 by 188.
  const circles = width && data.length ? packCircles(weights, width - 2 * RING, HEIGHT - 2 * RING) : [];
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.canvas}>
        <View style={styles.drawing}>
          <Svg width={width} height={HEIGHT}>
            {circles.map(({ x, y, r }, index) => (
              <Circle
                key={`ring ${index}`}
                cx={x + RING}
                cy={y + RING}
                r={r - 1}
                fill={WHITE}
                stroke={data[index]!.color}
                strokeWidth={2}
              />
            ))}
            {circles.map(({ x, y, r }, index) => (
              <Circle key={index} cx={x + RING} cy={y + RING} r={r - RING} fill={data[index]!.color} />
            ))}
          </Svg>
        </View>
        {circles.map(({ x, y, r }, index) => {
          // The drawing ignores presses, so these transparent round areas take them. Pressing the
          // bubble whose tooltip is open closes it; pressing another one moves the tooltip there.
          const item = data[index]!;
          return (
            <Touch
              key={index}
              aria-label={`${item.titleDesc}: ${item.locDesc}`}
              onPress={() => setOpened(opened === item ? undefined : item)}
              style={[
                styles.bubble,
                { left: x + RING - r, top: y + RING - r, width: 2 * r, height: 2 * r, borderRadius: r },
              ]}
            >
              <Text style={TextStyles.semiBoldWhite}>{short(item.name)}</Text>
            </Touch>
          );
        })}
        {circles.map(({ x, y }, index) =>
          data[index] === opened ? (
            <Touch
              key={index}
              onPress={() => setOpened(undefined)}
              style={[
                styles.tip,
                { left: Math.min(x, width * 0.58), top: Math.max(y - 40, 0), width: width * 0.42 },
              ]}
            >
              <Text numberOfLines={1} style={TextStyles.semiBoldWhite}>
                {opened!.locDesc}
              </Text>
              <Text numberOfLines={1} style={TextStyles.semiBoldWhite}>
                {opened!.titleDesc}
              </Text>
              <Text numberOfLines={3} style={TextStyles.regularTinyWhite}>
                {opened!.dateDesc}
              </Text>
            </Touch>
          ) : null,
        )}
      </View>
      <View style={styles.legend}>
        {data.map(({ color, titleDesc, locDesc }, index) => (
          <View key={index} style={styles.entry}>
            <View style={styles.name}>
              <View style={[styles.square, { backgroundColor: color }]} />
              <Text numberOfLines={2} style={[TextStyles.smallSemiBold, styles.text]}>
                {titleDesc}
              </Text>
            </View>
            <Text style={TextStyles.regularSmallGreyDark}>{locDesc}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  canvas: { height: HEIGHT },
  drawing: { pointerEvents: 'none' },
  bubble: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  tip: { position: 'absolute', padding: 6, borderRadius: 5, backgroundColor: VENTABLACK },
  legend: { flexDirection: 'row', gap: SPACE.xs, marginTop: SPACE.l },
  entry: { flex: 1, minWidth: 0, gap: 2 },
  name: { flexDirection: 'row', gap: SPACE.xs },
  square: { width: 8, height: 8, marginTop: 4, borderRadius: 2 },
  text: { flex: 1 },
});
