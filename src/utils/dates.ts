import { differenceInMonths, format, isValid } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { id } from 'date-fns/locale/id';
import { zhCN } from 'date-fns/locale/zh-CN';

const locales = { id, en: enUS, cn: zhCN };
let locale = id;

export function setDateLocale(code: string) {
  locale = locales[code as keyof typeof locales] ?? id;
}

/** A date from "2026-01-31" or "2026-01-31 13:45:00"; now when given nothing. "0000-00-00" is no date. */
export function newDate(value?: string | number | Date | null): Date {
  if (value == null || value === '') return new Date();
  if (typeof value !== 'string') return new Date(value);
  const [, year, month, day, hours = 0, minutes = 0, seconds = 0] =
    value.match(/^(\d{4})-(\d{1,2})-(\d{1,2})(?:[ T](\d{1,2}):(\d{2})(?::(\d{2}))?)?/) ?? [];
  if (year === '0000') return new Date(NaN);
  return year
    ? new Date(Number(year), Number(month) - 1, Number(day), Number(hours), Number(minutes), Number(seconds))
    : new Date(value);
}

/** The date as the service writes it, or by a pattern in the chosen language. */
export function formatWithLocale(value?: string | number | Date | null, pattern = 'yyyy-MM-dd') {
  const date = newDate(value);
  return isValid(date) ? format(date, pattern, { locale }) : '';
}

export const isSameOrBefore = (a: Date, b: Date) => a.getTime() <= b.getTime();

export const monthsBetween = (later: Date, earlier: Date) => differenceInMonths(later, earlier);

export function addDays(date: Date, days: number) {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}
