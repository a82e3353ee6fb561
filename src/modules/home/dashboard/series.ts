import type { DailyTotal, HourlyTotal, SalesCompareData, SalesEntry } from '@/actions/ServiceFacade';
import { formatWithLocale, readNumber } from '@/utils';

/** `earlier` holds a second line's values for the same labels. */
export type SeriesPoints = { labels: string[]; values: number[]; earlier?: number[] };

const dayMonth = (date: string) => formatWithLocale(date, 'dd/MM');

export const byDay = (entries: DailyTotal[] = []): SeriesPoints => ({
  labels: entries.map(({ date }) => dayMonth(date)),
  values: entries.map(({ total }) => readNumber(total)),
});

export const byHour = (entries: HourlyTotal[] = []): SeriesPoints => ({
  labels: entries.map(({ hour }) => String(hour)),
  values: entries.map(({ total }) => readNumber(total)),
});

/** Aligns a period's sales with the previous period's, by day and month or by hour. */
export function alignPeriods({ sales, sales_previous }: SalesCompareData, by: 'day' | 'hour'): SeriesPoints {
  const labelOf = ({ order_date, hour }: SalesEntry) => (by === 'hour' ? String(hour) : dayMonth(order_date));
  const now = sales?.detail ?? [];
  const before = new Map<string, number>();
  for (const entry of sales_previous?.detail ?? []) {
    const label = labelOf(entry);
    before.set(label, Math.max(before.get(label) ?? 0, readNumber(entry.total_amount)));
  }
  const labels = now.map(labelOf);
  return {
    labels,
    values: now.map(({ total_amount }) => readNumber(total_amount)),
    earlier: labels.map((label) => before.get(label) ?? 0),
  };
}

/** A single zero point counts as empty. */
export const isEmpty = ({ values, earlier = [] }: SeriesPoints) =>
  values.length <= 1 && ![...values, ...earlier].some(Boolean);

/** Each value as a percentage of the total. */
export function percentShares(amounts: (number | string)[]) {
  const values = amounts.map(readNumber);
  const whole = values.reduce((sum, value) => sum + value, 0);
  return values.map((value) => (whole ? value / (whole / 100) : 0));
}

/** "KOPI SUSU" becomes "Kopi susu". */
export const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
