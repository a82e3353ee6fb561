import { useState } from 'react';
import type { GrabFoodPeriodForm, GrabFoodPeriodRecord, GrabFoodStagedDay } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { placeSlots, stagedOf } from '../shared/openHours';
import { WEEK, type Slot } from '../shared/stagedDay';

type Stored = GrabFoodPeriodRecord;
type Entry = GrabFoodPeriodForm['periods'][number];

/** Unsaved weekly hours. A day that is switched off keeps its hours. */
export function useWeek(stored: readonly Stored[], usual: Slot, areUsuallyOpen = false) {
  const known = stored.filter(({ times }) => times?.length);
  const [week, setWeek] = useState<GrabFoodStagedDay[]>(() =>
    WEEK.map((day_id) => {
      const period = known.find(({ day }) => Number(day) === day_id);
      return period ? stagedOf(period) : { day_id, day_ids: [usual] };
    }),
  );
  const [chosen, setChosen] = useState<number[]>(() =>
    areUsuallyOpen && stored.length === 0
      ? WEEK
      : known.filter(({ period_type }) => Number(period_type) !== 0).map(({ day }) => Number(day)),
  );
  return {
    /** In the order in which they were switched on. */
    days: chosen.flatMap((id) => week.find(({ day_id }) => day_id === id) ?? []),
    onToggle: (day: number) =>
      setChosen((before) => (before.includes(day) ? before.filter((one) => one !== day) : [...before, day])),
    onSet: (day: GrabFoodStagedDay) =>
      setWeek((before) => before.map((one) => (one.day_id === day.day_id ? day : one))),
  };
}

/**
 * Merges the edited week into the stored one for the request. An open day's surplus slots must be deleted first.
 * `closed` decides what is sent for a closed day.
 */
export function mergeWeek(
  days: readonly GrabFoodStagedDay[],
  stored: readonly Stored[],
  closed: (day: Stored) => Entry | undefined,
) {
  const surplus: Id[] = [];
  const known = stored.flatMap((period): Entry[] => {
    const open = days.find(({ day_id }) => day_id === Number(period.day));
    if (!open) return [closed(period) ?? []].flat();
    const placed = placeSlots(open.day_ids, period);
    surplus.push(...placed.surplus);
    return [{ day: open.day_id, type: 1, days: placed.days }];
  });
  const added = days
    .filter(({ day_id }) => !stored.some(({ day }) => Number(day) === day_id))
    .map(({ day_id, day_ids }): Entry => ({ day: day_id, type: 1, days: placeSlots(day_ids).days }));
  return { periods: [...known, ...added], surplus };
}

export const withoutSlots = (stored: readonly Stored[], ids: readonly Id[]) =>
  stored.map((day) => ({
    ...day,
    times: day.times && day.times.filter(({ time_id }) => !ids.includes(time_id)),
  }));
