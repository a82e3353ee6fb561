import { durationText } from '@/utils';

/** "1 hour 20 minutes 5 seconds", without the parts that are over. */
export function leftText({ hour, minute, second }: { hour: number; minute: number; second: number }) {
  return durationText({ hours: hour, minutes: minute, seconds: second }, { always: 'seconds' });
}
