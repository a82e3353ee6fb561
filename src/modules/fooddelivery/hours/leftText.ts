import { language } from '@/languages';

/** "1 hour 20 minutes 5 seconds", without the parts that are over. */
export function leftText({ hour, minute, second }: { hour: number; minute: number; second: number }) {
  const { modGlobal: words } = language;
  const part = (count: number, one: string, many: string) => `${count} ${count > 1 ? many : one}`;
  return [
    hour > 0 && part(hour, words.hoursSingular, words.hours).toLowerCase(),
    minute > 0 && part(minute, words.minutesSingular, words.minutes).toLowerCase(),
    part(second, words.second, words.seconds),
  ]
    .filter(Boolean)
    .join(' ');
}
