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
  return isValid(date) ? format(date, pattern, { locale: (locales[spoken] ?? locales.id!)() }) : '';
}

export const monthsBetween = (later: Date, earlier: Date) => differenceInMonths(later, earlier);

/** Clamps to the last day of a shorter month. */
export const monthsAfter = (date: Date, months: number) => addMonths(date, months);
