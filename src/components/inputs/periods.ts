import type { TextKey } from '@/languages';
import { addDays, formatWithLocale, newDate } from '@/utils/dates';

/** A period from one day to another; null is all dates. */
export type DateRangeValue = { startDate: string; endDate: string };
export type Period = DateRangeValue | null;
/** The index of a preset, whose dates follow the day, or a period that stays as it is. */
export type PeriodChoice = number | Period;

const MONTH = 'month';
type Step = number | typeof MONTH;

/** The preset periods, referred to by index. `step` is how far the arrows move one. */
export const PERIODS = [
  { name: 'all', step: undefined },
  { name: 'today', step: 1 },
  { name: 'yesterday', step: 1 },
  { name: '7DaysAgo', step: 7 },
  { name: '30DaysAgo', step: MONTH },
  { name: 'thisMonth', step: MONTH },
  { name: 'lastMonth', step: MONTH },
] as const satisfies { name: TextKey; step: Step | undefined }[];

export const ALL_DATES = 0;
export const TODAY = 1;
export const LAST_7_DAYS = 3;
export const THIS_MONTH = 5;

/** Parses a date from the service, which sometimes uses slashes as separators. */
export const readDay = (text?: string | null) => newDate(text?.replaceAll('/', '-'));

const dayText = (date: Date) => formatWithLocale(date);
const days = (from: string, start: number, end: number): DateRangeValue => ({
  startDate: dayText(addDays(readDay(from), start)),
  endDate: dayText(addDays(readDay(from), end)),
});

function month(from: string, by: number): DateRangeValue {
  const date = readDay(from);
  return {
    startDate: dayText(new Date(date.getFullYear(), date.getMonth() + by, 1)),
    endDate: dayText(new Date(date.getFullYear(), date.getMonth() + by + 1, 0)),
  };
}

export function presetPeriod(index: number, today: string): Period {
  switch (PERIODS[index]?.name) {
    case 'today':
      return days(today, 0, 0);
    case 'yesterday':
      return days(today, -1, -1);
    case '7DaysAgo':
      return days(today, -7, -1);
    case '30DaysAgo':
      return days(today, -30, -1);
    case 'thisMonth':
      return month(today, 0);
    case 'lastMonth':
      return month(today, -1);
    default:
      return null;
  }
}

export const periodOf = (choice: PeriodChoice, today: string) =>
  typeof choice === 'number' ? presetPeriod(choice, today) : choice;

const isSamePeriod = (a: Period, b: Period) => a?.startDate === b?.startDate && a?.endDate === b?.endDate;

/** The active preset while it has these dates; otherwise they were moved or picked by hand. */
export const choiceOf = (period: Period, active: number | undefined, today: string): PeriodChoice =>
  active !== undefined && isSamePeriod(period, presetPeriod(active, today)) ? active : period;

/** Sets one end of a period; the other moves along if the start would come after the end. */
export function withDay(period: Period, end: keyof DateRangeValue, day: string): DateRangeValue {
  const next = { startDate: day, endDate: day, ...period, [end]: day };
  return readDay(next.startDate) <= readDay(next.endDate) ? next : { startDate: day, endDate: day };
}

/** The previous or next period, stepping by the length of the active preset. */
export function movePeriod(from: string, index: number, way: 1 | -1, today: string): DateRangeValue {
  const step = PERIODS[index]?.step;
  const next =
    typeof step === 'number' ? days(from, way * step, way === 1 ? 2 * step - 1 : -1) : month(from, way);
  const isCut = next.endDate > today && next.startDate <= today;
  return isCut ? { ...next, endDate: today } : next;
}

export function canMovePeriod(
  applied: DateRangeValue,
  index: number | undefined,
  way: 1 | -1,
  { today, blockAfter = true }: { today: string; blockAfter?: boolean },
) {
  const step = PERIODS[index ?? 0]?.step;
  if (!step) return false;
  if (way === -1 || !blockAfter) return true;
  const next =
    typeof step === 'number'
      ? [dayText(addDays(readDay(applied.startDate), step)), dayText(addDays(readDay(applied.endDate), step))]
      : Object.values(month(applied.startDate, 1));
  return next.some((day) => day <= today);
}

/** Formats a single day in full and a range as two short dates. */
export function periodText({ startDate, endDate }: DateRangeValue) {
  const [start, end] = [startDate, endDate].map(readDay) as [Date, Date];
  if (dayText(start) === dayText(end)) return formatWithLocale(start, 'dd MMMM yyyy');
  return [start, end].map((day) => formatWithLocale(day, 'dd/MM/yyyy')).join(' - ');
}
