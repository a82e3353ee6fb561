import {
  DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION,
  type GrabFoodPeriodRecord,
  type GrabFoodStagedDay,
} from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import type { Slot } from './stagedDay';

export const openDays = (periods: readonly GrabFoodPeriodRecord[]) =>
  periods.filter(({ period_type, times }) => Number(period_type) !== 0 && times?.length);

/** Converts a stored day to the editor's format. */
export const stagedOf = ({ day, times }: GrabFoodPeriodRecord): GrabFoodStagedDay => ({
  day_id: day,
  day_ids: (times ?? []).map(({ fstart_time, fend_time }) => ({
    start_time: fstart_time,
    end_time: fend_time,
  })),
});

/** Reuses the stored slots' ids by position; `surplus` are the stored slots to delete. */
export function placeSlots(slots: readonly Slot[], stored?: Pick<GrabFoodPeriodRecord, 'times'>) {
  const times = stored?.times ?? [];
  return {
    days: slots.map((slot, at) => ({ ...(times[at] && { id: times[at].time_id }), ...slot })),
    surplus: times.slice(slots.length).map(({ time_id }) => time_id),
  };
}

/** Call before saving the days. Resolves with the ids that were deleted. */
export async function removeSlots(ids: readonly Id[]) {
  const results = await Promise.all(ids.map((id) => DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION(id)));
  return ids.filter((_id, place) => results[place]!.status);
}
