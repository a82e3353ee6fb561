/*
 * Words time spans and dates for campaigns. timeLeft gives a single unit of fixed length, while
 * spanText counts calendar months first and fixed units after them; longDate picks its pattern by
 * locale.
 */
import { counted } from '@/languages';
import { dateLocale, formatWithLocale, monthsAfter, monthsBetween } from '@/utils';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The time until a campaign begins or ends, in its largest unit. */
export function timeLeft(until: Date, now = new Date()) {
  // Negative once the moment has passed; that case and anything under a minute end as "1m".
  const left = until.getTime() - now.getTime();
  const [days, hours, minutes] = [DAY, HOUR, MINUTE].map((unit) => Math.trunc(left / unit));
  // Up to 31 days are shown as days. Beyond that, months of 30 days are rounded: 44 days give 1,
  // 45 give 2.
  if (days! > 31) return `${Math.round(days! / 30)} bl`;
  if (days! > 0) return `${days} hr`;
  if (hours! > 0) return `${hours} jm`;
  return minutes! > 0 ? `${minutes} m` : '1m';
}

/** The time between two moments in its two largest units: "1 month 3 days". */
export function spanText(from: Date, to: Date) {
  const months = monthsBetween(to, from);
  const rest = to.getTime() - monthsAfter(from, months).getTime();
  const whole = to.getTime() - from.getTime();
  const month = counted(months, 'month');
  const dayCount = Math.trunc(rest / DAY);
  const day = counted(dayCount, 'day');
  const hourCount = Math.trunc((whole % DAY) / HOUR);
  const hour = counted(hourCount, 'hours');
  const minuteCount = Math.trunc((whole % HOUR) / MINUTE);
  const minute = counted(minuteCount, 'minutes');

  // Only neighbouring units are paired: 26 hours 30 minutes give one day and 2 hours, and a month
  // with no full day stands alone.
  if (months > 0) return dayCount > 0 ? `${month} ${day}` : month;
  if (dayCount > 0) return hourCount > 0 ? `${day} ${hour}` : day;
  if (hourCount > 0) return minuteCount > 0 ? `${hour} ${minute}` : hour;
  return minute;
}

const LONG: Record<string, string> = { en: 'MMMM d, yyyy', cn: 'yyyy年M月d日' };

export const longDate = (date: string) => formatWithLocale(date, LONG[dateLocale()] ?? 'd MMMM yyyy');
