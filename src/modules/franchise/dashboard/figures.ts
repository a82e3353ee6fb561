import type { DashboardPeriod, FranchiseChart, PackageSales, PaymentSales } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import type { BubbleItem } from './DiagramBubble';
import { inEnglish } from './period';

export const LINE_COLORS = ['#47DD95', '#9747FF'] as const;

/** Sizes show the rank, not the amount, which is written inside the bubble. */
const SIZES = [40, 30, 22, 16];
const COLORS = ['#00C9AA', '#9747FF', '#FFA17A', '#F04848'];

const periodLabel = ({ dateId, dateStart, dateEnd }: DashboardPeriod) =>
  (dateId === 1 || dateId === 2 ? [dateStart] : [dateStart, dateEnd])
    .map((day) => inEnglish(day, 'EEEE dd/MM/yyyy'))
    .join(' - ');

const bubbles = (
  rows: { name?: string | null; count?: number | string | null }[],
  unit: (count: number) => string,
  period: DashboardPeriod,
): BubbleItem[] =>
  rows.slice(0, SIZES.length).map(({ name, count }, index) => ({
    name: count ?? 0,
    value: SIZES[index]!,
    color: COLORS[index]!,
    titleDesc: name ?? '',
    locDesc: `${count ?? 0} ${unit(Number(count))}`,
    dateDesc: periodLabel(period),
  }));

export const paymentBubbles = (rows: PaymentSales[], period: DashboardPeriod) => {
  const { transactionCount, transactionCountPlural } = language.modFranchise;
  return bubbles(rows, (count) => (count > 1 ? transactionCountPlural : transactionCount), period);
};

export const packageBubbles = (rows: PackageSales[], period: DashboardPeriod) =>
  bubbles(
    rows.map(({ package_name, transaction_amount }) => ({ name: package_name, count: transaction_amount })),
    () => language.modFranchise.soldCount,
    period,
  );

export const transactions = (count: number) => {
  const { transactionCountSmall, transactionCountSmallPlural } = language.modFranchise;
  return `${count} ${count > 1 ? transactionCountSmallPlural : transactionCountSmall}`;
};

const empty: FranchiseChart = {
  current_period: [],
  prev_period: [],
  current_period_count: [],
  prev_period_count: [],
  fcurrent_period_nominal: [],
  fprev_period_nominal: [],
};

/** Chart series for a period and the previous one, with the labels of whichever is longer. */
export function chartOf(dataset: Partial<FranchiseChart>, { dateId }: DashboardPeriod) {
  const all = { ...empty, ...dataset };
  const series = [
    { times: all.current_period, counts: all.current_period_count, amounts: all.fcurrent_period_nominal },
    { times: all.prev_period, counts: all.prev_period_count, amounts: all.fprev_period_nominal },
  ];
  const [longer, partner] =
    all.prev_period.length > all.current_period.length
      ? [all.prev_period, all.current_period]
      : [all.current_period, all.prev_period];
  const labels = longer.map((time, index) => {
    if (dateId === 1 || dateId === 2) return inEnglish(time, 'HH:mm');
    if (dateId === 3) return inEnglish(time, 'EEEE');
    return [time, partner[index]].map((day) => (day ? inEnglish(day, 'dd/MM') : '')).join('\n');
  });
  const data = {
    labels,
    datasets: series.map(({ counts }, index) => ({
      data: counts.map(Number),
      color: () => LINE_COLORS[index]!,
      strokeWidth: 2,
    })),
  };
  const tip = (index: number) =>
    series
      .filter(({ times }) => times[index])
      .map(({ times, counts, amounts }) =>
        [
          transactions(Number(counts[index] ?? 0)),
          amounts[index],
          inEnglish(times[index]!, 'HH:mm dd/MM/yyyy'),
        ].join('\n'),
      )
      .join('\n\n');
  const totals = data.datasets.map((line) => line.data.reduce((sum, count) => sum + count, 0));
  return { data, tip, totals };
}
