import type { GrabFoodStagedDay } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { timeAfter } from '@/utils';

export type Slot = GrabFoodStagedDay['day_ids'][number];
export type SlotEdge = 'start_time' | 'end_time';

/** Placeholder for a time that is not set yet. */
export const UNSET = '--:--';

/** Maximum number of slots per day. */
export const MAX_SLOTS = 3;

const DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;
export const WEEK = DAYS.map((_, index) => index + 1);
export const dayName = (day: number) => language.modGlobal[DAYS[day - 1] ?? 'sunday'];

const isSet = (time: string) => time !== UNSET;
export const hasUnset = ({ day_ids }: GrabFoodStagedDay) =>
  day_ids.some(({ start_time, end_time }) => !isSet(start_time) || !isSet(end_time));

/** A new slot starts where the previous one ends and lasts two hours. */
export const slotAfter = ({ end_time }: Slot): Slot => ({
  start_time: end_time,
  end_time: isSet(end_time) ? timeAfter(end_time, 120) : UNSET,
});

/** Whether `time` is between the bounds, of which one must be set, or equals the neighbouring slot's edge. */
const fits = (time: string, from: string, to: string, neighbour: string) =>
  ((isSet(from) || isSet(to)) && (!isSet(from) || time > from) && (!isSet(to) || time < to)) ||
  time === (isSet(neighbour) ? neighbour : '00:00');

/** Whether a slot may start or end at this time: a day's slots must be in order and not overlap. */
export function isValidSlotTime(slots: readonly Slot[], at: number, edge: SlotEdge, time: string) {
  const { start_time, end_time } = slots[at]!;
  if (edge === 'start_time') {
    const before = slots[at - 1];
    if (!before) return !isSet(end_time) || time < end_time;
    const from = isSet(before.end_time) ? before.end_time : before.start_time;
    return fits(time, from, end_time, from);
  }
  const after = slots[at + 1];
  if (!after) return !isSet(start_time) || time > start_time;
  return fits(time, start_time, after.start_time, after.start_time);
}
