import type { DeliveryTime, OnlineOrderDayRecord, TimeWindow } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { hoursAndMinutes, isOn, minutesOf, timeAfter } from '@/utils';

/** A time of day, or a time range if it has `to`. */
export type Slot = { from: string; to?: string };

const HALF_A_DAY = 12 * 60;

export const slotsOf = (times: readonly (DeliveryTime | TimeWindow)[] = []): Slot[] =>
  times.map((time) =>
    'fstart_time' in time ? { from: time.fstart_time, to: time.fend_time } : { from: time.ftime },
  );

export const scheduleDay = (day_id: Id, isEnabled: boolean, slots: Slot[]) => ({
  day_id,
  enabled: isEnabled ? 1 : 0,
  times: slots.map(({ from, to }) =>
    to === undefined ? { time: from } : { start_time: from, end_time: to },
  ),
});

/** The default for a slot added after this one. */
export const slotAfter = ({ from, to }: Slot): Slot =>
  to === undefined ? { from: timeAfter(from, 30) } : { from: timeAfter(to, 60), to: timeAfter(to, 120) };

/** The gap between two slots; negative if they overlap. */
export function gapText(before: Slot, after: Slot) {
  let gap = minutesOf(after.from) - minutesOf(before.to ?? before.from);
  // The later one is past midnight.
  if (gap < -HALF_A_DAY && after.from < before.from) gap += 2 * HALF_A_DAY;
  return (gap < 0 ? '- ' : '') + hoursAndMinutes(Math.abs(gap));
}

/** The first and the last time of a day. */
export function hoursText(slots: Slot[]) {
  const times = slots.flatMap(({ from, to }) => (to === undefined ? [from] : [from, to]));
  const [first = '', last = ''] = [times[0], times.at(-1)];
  if (times.length < 2) return first;
  return `${first} ${times.length > 2 ? '...' : '-'} ${last}`;
}

export const isOpenDay = ({ enabled }: Pick<OnlineOrderDayRecord, 'enabled'>) => isOn(enabled);
