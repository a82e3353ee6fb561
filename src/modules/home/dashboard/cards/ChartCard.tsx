import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  FigureCard,
  LoadedFigures,
  LineChart,
  SwitchBar,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StoreRecord } from '@/state/records';
import { SPACE, TextStyles, WHITE1 } from '@/theme';
import { isEmpty, type SeriesPoints } from '../series';

type Line = { name: string; color: string };

type Props = {
  title: string;
  icon?: { name: string };
  store: Partial<StoreRecord>;
  from: LoadedRecord<unknown>;
  points: SeriesPoints;
  /** The current period's line and, optionally, the previous period's. */
  lines: [Line] | [Line, Line];
  children?: ReactNode;
};

export function ChartCard({ title, icon, store, from, points, lines, children }: Props) {
  const values = [points.values, points.earlier];
  const data = {
    labels: points.labels,
    datasets: lines.map(({ color }, index) => ({
      data: values[index] ?? [],
      color: () => color,
      strokeWidth: 1,
    })),
  };
  return (
    <FigureCard title={title} icon={icon}>
      {children}
      <LoadedFigures from={from} hasNone={isEmpty(points)}>
        <LineChart data={data} yAxisLabel={`${store.currency_id ?? ''} `} />
      </LoadedFigures>
      <View style={styles.legend}>
        {lines.map(({ name, color }) => (
          <View key={name} style={styles.line}>
            <View style={[styles.bar, { backgroundColor: color }]} />
            <Text style={TextStyles.regularSmall}>{name}</Text>
          </View>
        ))}
      </View>
    </FigureCard>
  );
}

export type Span = 'day' | 'hour';
const SPANS: Span[] = ['day', 'hour'];

export const SpanBar = ({ onChange }: { onChange: (span: Span) => void }) => (
  <SwitchBar
    bars={[language.modGlobal.date, language.modGlobal.hours]}
    onChange={(index) => onChange(SPANS[index]!)}
    useShadow={false}
    backgroundBar={WHITE1}
  />
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.l },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  bar: { width: 15, height: 5, borderRadius: 3 },
});
