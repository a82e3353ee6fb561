import { hoursAndMinutes, minutesOf } from '@/utils';
import { UNSET, type Slot } from './stagedDay';

/** The break between two slots, such as "2 hours 30 minutes"; empty if there is none. */
export function breakText({ end_time }: Slot, { start_time }: Slot) {
  if (end_time === UNSET || start_time === UNSET) return '';
  const length = minutesOf(start_time) - minutesOf(end_time);
  return length > 0 ? hoursAndMinutes(length) : '';
}

/** Whether one slot is known to follow the other without a break. */
export const isAdjacent = (before: Slot, after: Slot) =>
  before.end_time !== UNSET && after.start_time !== UNSET && !breakText(before, after);
