import { durationText } from '@/utils';

/** Such as "1 hour 20 minutes 5 seconds"; omits hours and minutes that are zero. */
export function leftText({ hour, minute, second }: { hour: number; minute: number; second: number }) {
  return durationText({ hours: hour, minutes: minute, seconds: second }, { always: 'seconds' });
}
