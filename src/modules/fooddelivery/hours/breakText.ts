import { counted } from '@/languages';
import { minutesOf } from '@/utils';
import { UNSET, type Slot } from '../stagedDay';

/** How long the store closes between two slots: "2 hours 30 minutes"; empty where it doesn't. */
export function breakText({ end_time }: Slot, { start_time }: Slot) {
  if (end_time === UNSET || start_time === UNSET) return '';
  const length = minutesOf(start_time) - minutesOf(end_time);
  const [hours, minutes] = [Math.trunc(length / 60), length % 60];
  return [hours > 0 && counted(hours, 'hours'), minutes > 0 && counted(minutes, 'minutes')]
    .filter(Boolean)
    .join(' ');
}

/** Whether one slot is known to follow the other without a break. */
export const touches = (before: Slot, after: Slot) =>
  before.end_time !== UNSET && after.start_time !== UNSET && !breakText(before, after);
