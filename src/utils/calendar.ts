let chosen = 'id';

export const dateLocale = () => chosen;

export function setDateLocale(code: string) {
  chosen = code;
}

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** Rewrites a leading "26-Dec-2026" or "26 December 2026" as "2026-12-26". */
const withYearFirst = (text: string) =>
  text.replace(/^(\d{1,2})[- ]([a-z]{3})[a-z]*[- ](\d{4})/i, (whole, day, name: string, year) => {
    const month = MONTHS.indexOf(name.toLowerCase()) + 1;
    return month ? `${year}-${month}-${day}` : whole;
  });

/**
 * A local date from "2026-01-31", "2026/01/31" or "31-Jan-2026", with or without a time; now when given nothing.
 * Any other text is an invalid date and never goes to `new Date`, which Hermes and browsers parse differently.
 */
export function newDate(value?: string | number | Date | null): Date {
  if (value == null || value === '') return new Date();
  if (typeof value !== 'string') return new Date(value);
  const [, year, month, day, hours = 0, minutes = 0, seconds = 0] =
    withYearFirst(value).match(/^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?:[ T](\d{1,2}):(\d{2})(?::(\d{2}))?)?/) ??
    [];
  if (!Number(year)) return new Date(NaN);
  return new Date(
    Number(year),
    Number(month) - 1,
    Number(day),
    Number(hours),
    Number(minutes),
    Number(seconds),
  );
}

export const isSameOrBefore = (a: Date, b: Date) => a.getTime() <= b.getTime();

export function addDays(date: Date, days: number) {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}
