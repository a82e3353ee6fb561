// Imported one by one: the package's index evaluates every function it has.
import { addMonths } from 'date-fns/addMonths';
import { differenceInMonths } from 'date-fns/differenceInMonths';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { Locale } from 'date-fns/locale';
import { enUS } from 'date-fns/locale/en-US';
import { id } from 'date-fns/locale/id';
import { zhCN } from 'date-fns/locale/zh-CN';
import { dateLocale, newDate } from './calendar';

export * from './calendar';

/** As functions, so that only the locale in use is evaluated. */
const locales: Record<string, () => Locale> = { id: () => id, en: () => enUS, cn: () => zhCN };

/** Chinese dates start with the year, and put the weekday last. */
const inChinese = (pattern: string) =>
  pattern
    .replace(/^(eeee), (.*)$/, '$2 $1')
    .replace(', ', ' ')
    .replace(/dd? MMMM? yyyy/, 'yyyy年M月d日')
    .replace(/MMMM yyyy/, 'yyyy年M月')
    .replace(/dd? MMMM?/, 'M月d日')
    .replace(/dd\/MM\/(y+)/, '$1/MM/dd')
    .replace('dd/MM', 'MM/dd');

/**
 * Formats a date; by default as the service writes it, and in the current language. Without arguments that is
 * today; a date that a record lacks is an empty text.
 */
export function formatWithLocale(
  ...given: [date?: string | number | Date | null, pattern?: string, spoken?: string]
) {
  const [value = given.length ? null : new Date(), pattern = 'yyyy-MM-dd', spoken = dateLocale()] = given;
  if (value === null || value === '') return '';
  const date = newDate(value);
  const order = spoken === 'cn' ? inChinese(pattern) : pattern;
  return isValid(date) ? format(date, order, { locale: (locales[spoken] ?? locales.id!)() }) : '';
}

export const monthsBetween = (later: Date, earlier: Date) => differenceInMonths(later, earlier);

/** Clamps to the last day of a shorter month. */
export const monthsAfter = (date: Date, months: number) => addMonths(date, months);
