import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { SalesCompareData, SalesSummary } from '@/actions/ServiceFacade';
import type { LoadedRecord } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import type { StoreRecord } from '@/state/records';
import { GRAY_DARK, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { alignPeriods } from '../series';
import { CompareBadge } from './CompareBadge';
import { ChartCard, SpanBar, type Span } from './ChartCard';

type Props = {
  store: Partial<StoreRecord>;
  dataCompareDate: LoadedRecord<SalesCompareData>;
  dataCompareHour: LoadedRecord<SalesCompareData>;
};

export function CardSelling({ store, dataCompareDate, dataCompareHour }: Props) {
  const [span, setSpan] = useState<Span>('day');
  const shown = span === 'day' ? dataCompareDate : dataCompareHour;
  return (
    <ChartCard
      title={language.sales}
      store={store}
      from={shown}
      points={alignPeriods(shown.data ?? {}, span)}
      lines={[
        { name: language.sales, color: PRIMARY_COLOR },
        { name: language.modDashboard.previousSale, color: GRAY_DARK },
      ]}
    >
      {shown.data?.summary && <Summary summary={shown.data.summary} />}
      <SpanBar onChange={setSpan} />
    </ChartCard>
  );
}

const TOTALS = [
  ['modDashboard.totalSales', 'total_total_amount'],
  ['modDashboard.salesGross', 'total_order_amount'],
  ['modDashboard.profitGross', 'total_gross_profit'],
  ['modDashboard.receipt', 'total_payment_amount'],
  ['modGlobal.transaction', 'total_count_transaction'],
  ['modDashboard.productsSold', 'total_count_item'],
] as const;

const Summary = ({ summary }: { summary: SalesSummary }) => (
  <View style={styles.totals}>
    {TOTALS.map(([label, name]) => (
      <View key={name} style={styles.total}>
        <Text style={TextStyles.regularSmallGreyDark}>{textOf(label)}</Text>
        <Text style={TextStyles.bold2}>{summary[`f${name}`] ?? summary[name]}</Text>
        <CompareBadge difference={summary[`${name}_diff`]} text={summary[`f${name}_diff`]} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  totals: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACE.l },
  total: { width: '50%', paddingRight: SPACE.s, gap: 5 },
});
