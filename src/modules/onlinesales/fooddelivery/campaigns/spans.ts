import { language } from '@/languages';
import {
  dateLocale,
  durationText,
  formatWithLocale,
  hoursAndMinutes,
  monthsAfter,
  monthsBetween,
} from '@/utils';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The time until a campaign begins or ends, in its largest unit. */
export function timeLeft(until: Date, now = new Date()) {
  const left = until.getTime() - now.getTime();
  const [days, hours, minutes] = [DAY, HOUR, MINUTE].map((unit) => Math.trunc(left / unit));
  const { monthsShort, daysShort, hoursShort, minutesShort } = language.partnerListing;
  if (days! > 31) return `${Math.round(days! / 30)} ${monthsShort}`;
  if (days! > 0) return `${days} ${daysShort}`;
  if (hours! > 0) return `${hours} ${hoursShort}`;
  return minutes! > 0 ? `${minutes} ${minutesShort}` : `1 ${minutesShort}`;
}

/** The time between two moments in its two largest units: "1 month 3 days". */
export function dateSpanText(from: Date, to: Date) {
  const months = monthsBetween(to, from);
  const rest = to.getTime() - monthsAfter(from, months).getTime();
  const whole = to.getTime() - from.getTime();
  const days = Math.trunc(rest / DAY);

  if (months > 0) return durationText({ month: months, day: days });
  if (days > 0) return durationText({ day: days, hours: Math.trunc((whole % DAY) / HOUR) });
  return hoursAndMinutes(Math.trunc(whole / MINUTE));
}

export const longDate = (date: string) =>
  formatWithLocale(date, dateLocale() === 'en' ? 'MMMM d, yyyy' : 'd MMMM yyyy');
