import { language } from '@/languages';
import { minutesOf } from '@/utils';
import { UNSET, type Slot } from '../stagedDay';

const counted = (count: number, one: string, many: string) =>
  count > 0 && `${count} ${(count < 2 ? one : many).toLowerCase()}`;

/** How long the store closes between two slots: "2 hours 30 minutes"; empty where it doesn't. */
export function breakText({ end_time }: Slot, { start_time }: Slot) {
  if (end_time === UNSET || start_time === UNSET) return '';
  const { hours, hoursSingular, minutes, minutesSingular } = language.modGlobal;
  const length = minutesOf(start_time) - minutesOf(end_time);
  return [
    counted(Math.trunc(length / 60), hoursSingular, hours),
    counted(length % 60, minutesSingular, minutes),
  ]
    .filter(Boolean)
    .join(' ');
}

/** Whether one slot is known to follow the other without a break. */
export const touches = (before: Slot, after: Slot) =>
  before.end_time !== UNSET && after.start_time !== UNSET && !breakText(before, after);
