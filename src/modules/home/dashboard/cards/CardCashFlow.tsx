import { useState } from 'react';
import type { DashboardData } from '@/actions/ServiceFacade';
import type { LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StoreRecord } from '@/state/records';
import { PRIMARY_COLOR, RED } from '@/theme';
import { byDay, byHour } from '../series';
import { ChartCard, SpanBar, type Span } from './ChartCard';

type Props = {
  store: Partial<StoreRecord>;
  dataH: LoadedRecord<DashboardData>;
  dataC: LoadedRecord<DashboardData>;
};

export const CardIncome = (props: Props) => (
  <CashFlow
    {...props}
    kind="revenues"
    icon="trending-down"
    title={language.income}
    line={{ name: language.modGlobal.income, color: PRIMARY_COLOR }}
  />
);

export const CardExpense = (props: Props) => (
  <CashFlow
    {...props}
    kind="expenses"
    icon="trending-up"
    title={language.expense}
    line={{ name: language.expense, color: RED }}
  />
);

type Flow = {
  kind: 'revenues' | 'expenses';
  icon: string;
  title: string;
  line: { name: string; color: string };
};

function CashFlow({ store, dataH, dataC, kind, icon, title, line }: Props & Flow) {
  const [span, setSpan] = useState<Span>('day');
  return (
    <ChartCard
      title={title}
      icon={{ name: icon }}
      store={store}
      from={span === 'day' ? dataH : dataC}
      points={span === 'day' ? byDay(dataH.data?.[kind]) : byHour(dataC.data?.[`${kind}_hourly`])}
      lines={[line]}
    >
      <SpanBar onChange={setSpan} />
    </ChartCard>
  );
}
