import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { WHITE1 } from '@/theme';
import { lazyComponent } from '../layout/lazyComponent';
import type { LinesProps } from './Lines';

export type { LineChartData } from './Lines';

const Lines = lazyComponent(async () => (await import('./Lines')).Lines);

type Props = Omit<LinesProps, 'width' | 'height'> & { height?: number; style?: StyleProp<ViewStyle> };

/** Fills its parent's width; `height` defaults to half of that. */
export function LineChart({ style, height, ...chart }: Props) {
  const [width, setWidth] = useState(0);
  return (
    <View
      style={[styles.frame, height ? { height } : styles.wide, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && <Lines {...chart} width={width} height={height ?? width / 2} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 8, overflow: 'hidden', backgroundColor: WHITE1 },
  wide: { aspectRatio: 2 },
});
