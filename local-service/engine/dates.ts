const two = (value: number) => String(value).padStart(2, '0');
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const MONTHS_ID = ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Agu', 'Sep', 'Okt', 'Nov', 'Des'];
export const DAY = 86_400_000;

export const toDate = (date: Date) =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

export const toTime = (date: Date) =>
  `${toDate(date)} ${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;

export const addDays = (date: Date, days: number) => {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
};

/** Formats "2026-03-05 14:00:00" as "05-Mar-2026 14:00:00"; the time is optional. */
export function showDate(text: string, language: string): string {
  const parts = /^(\d{4})-(\d\d)-(\d\d)(?:[ T](\d\d:\d\d(?::\d\d)?))?/.exec(text);
  if (!parts) return text;
  const [, year, month, day, time] = parts;
  const months = language === 'id' ? MONTHS_ID : MONTHS;
  return `${day}-${months[Number(month) - 1]}-${year}${time ? ` ${time}` : ''}`;
}
