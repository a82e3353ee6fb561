import type { DashboardPeriod } from '@/actions/ServiceFacade';
import { language, textOf, type TextKey } from '@/languages';
import { addDays, formatWithLocale, newDate } from '@/utils/dates';

type Ready = { id: number; code: string; title: TextKey; now: TextKey; before: TextKey };

/** Period presets, with the chart's names for the current and the previous period. */
export const READY: Ready[] = [
  {
    id: 1,
    code: 'today',
    title: 'modGlobal.today',
    now: 'modGlobal.today',
    before: 'modGlobal.yesterday',
  },
  {
    id: 2,
    code: 'yesterday',
    title: 'modGlobal.yesterday',
    now: 'modGlobal.yesterday',
    before: 'modFranchise.twoDaysAgo',
  },
  {
    id: 3,
    code: 'this_week',
    title: 'modGlobal.last7Days',
    now: 'modFranchise.sevenDaysAgo',
    before: 'modFranchise.fourteenSevenDaysAgo',
  },
  {
    id: 4,
    code: 'last_thirty_days',
    title: 'modGlobal.last30Days',
    now: 'modFranchise.thirtyDaysAgo',
    before: 'modFranchise.sixtyThirtyDaysAgo',
  },
  {
    id: 5,
    code: 'this_month',
    title: 'modGlobal.thisMonth',
    now: 'modGlobal.thisMonth',
    before: 'modGlobal.lastMonth',
  },
  {
    id: 6,
    code: 'last_month',
    title: 'modGlobal.lastMonth',
    now: 'modGlobal.lastMonth',
    before: 'modFranchise.twoMonthAgo',
  },
];

const readyOf = ({ dateId }: DashboardPeriod) => READY.find(({ id }) => id === dateId);

/** Franchise exports use English month names in every language. */
export const inEnglish = (date: string | Date, pattern: string) => formatWithLocale(date, pattern, 'en');

export function monthPeriod(year: number, month: number): DashboardPeriod {
  return {
    dateId: '',
    dateStart: formatWithLocale(new Date(year, month, 1)),
    dateEnd: formatWithLocale(new Date(year, month + 1, 0)),
  };
}

export function presetPeriodOf(id: number, today: string): DashboardPeriod {
  const now = newDate(today);
  const days = (from: number, to = 0) => ({
    dateId: id,
    dateStart: formatWithLocale(addDays(now, -from)),
    dateEnd: formatWithLocale(addDays(now, -to)),
  });
  if (id === 2) return days(1, 1);
  if (id === 3) return days(6);
  if (id === 4) return days(29);
  if (id === 5 || id === 6)
    return { ...monthPeriod(now.getFullYear(), now.getMonth() - (id === 6 ? 1 : 0)), dateId: id };
  return days(0);
}

/** A preset with the dates that it has today; a picked month stays. */
export function onDay(today: string, period: DashboardPeriod) {
  const ready = readyOf(period);
  return ready ? presetPeriodOf(ready.id, today) : period;
}

/** The period as a route param. */
export const codeOf = (period: DashboardPeriod) => readyOf(period)?.code ?? 'custom';

export const idOf = (periodFormat: string) => READY.find(({ code }) => code === periodFormat)?.id ?? '';

/** A picked month is requested as "monthly" with its yyyy-MM. */
export const periodQuery = (periodFormat: string, dateStart: string) =>
  periodFormat === 'custom'
    ? { period_format: 'monthly', current_month: dateStart.slice(0, 7) }
    : { period_format: periodFormat };

export function periodTitle(period: DashboardPeriod) {
  const ready = readyOf(period);
  return ready ? textOf(ready.title) : language.modGlobal.custom;
}

export function lineNames(period: DashboardPeriod): [string, string] {
  const ready = readyOf(period);
  if (ready) return [textOf(ready.now), textOf(ready.before)];
  const start = newDate(period.dateStart);
  const before = new Date(start.getFullYear(), start.getMonth() - 1, 1);
  return [inEnglish(start, 'MMMM yyyy'), inEnglish(before, 'MMMM yyyy')];
}

/** "01 Jan 2024-31 Jan 2024", as file names carry it. */
export const fileSpan = (dateStart: string, dateEnd: string) =>
  [dateStart, dateEnd].map((day) => inEnglish(day, 'dd MMM yyyy')).join('-');
