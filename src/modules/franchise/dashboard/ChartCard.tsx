import { StyleSheet, Text, View } from 'react-native';
import type { DashboardPeriod, FranchiseChart } from '@/actions/ServiceFacade';
import { FigureCard, LineChart, LoadedFigures, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { chartOf, LINE_COLORS, transactions } from './figures';
import { lineNames } from './period';

type Props = {
  chart: LoadedRecord<{ dataset?: Partial<FranchiseChart> | null }>;
  period: DashboardPeriod;
  onPress: () => void;
};

export function ChartCard({ chart, period, onPress }: Props) {
  const { data, tip, totals } = chartOf(chart.data?.dataset ?? {}, period);
  return (
    <FigureCard title={language.transaction} icon={{ name: 'activity' }} onPress={onPress}>
      <LoadedFigures from={chart} hasNone={data.labels.length === 0}>
        <LineChart data={data} height={240} isValueMoney={false} tip={tip} />
        <View style={styles.legend}>
          {lineNames(period).map((name, index) => (
            <View key={name} style={styles.line}>
              <View style={styles.name}>
                <View style={[styles.square, { backgroundColor: LINE_COLORS[index] }]} />
                <Text style={TextStyles.regularSmall}>{name}</Text>
              </View>
              <Text style={TextStyles.semiBold}>{transactions(totals[index] ?? 0)}</Text>
            </View>
          ))}
        </View>
      </LoadedFigures>
    </FigureCard>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', gap: SPACE.m },
  line: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  square: { width: 8, height: 8, borderRadius: 2 },
});
