let chosen = 'id';

/** The language in which dates are told. */
export const dateLocale = () => chosen;

export function setDateLocale(code: string) {
  chosen = code;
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

export const isSameOrBefore = (a: Date, b: Date) => a.getTime() <= b.getTime();

export function addDays(date: Date, days: number) {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}
