import { counted } from '@/languages';

/** "1 hour 20 minutes 5 seconds", without the parts that are over. */
export function leftText({ hour, minute, second }: { hour: number; minute: number; second: number }) {
  return [
    hour > 0 && counted(hour, 'hours'),
    minute > 0 && counted(minute, 'minutes'),
    counted(second, 'seconds'),
  ]
    .filter(Boolean)
    .join(' ');
}
