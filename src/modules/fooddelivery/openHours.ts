import {
  DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION,
  type GrabFoodPeriodRecord,
  type GrabFoodStagedDay,
} from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import type { Slot } from './stagedDay';

/** The days on which the store is open at the partner, with their hours. */
export const openDays = (periods: readonly GrabFoodPeriodRecord[]) =>
  periods.filter(({ period_type, times }) => Number(period_type) !== 0 && times?.length);

/** A stored day as its editor takes it. */
export const stagedOf = ({ day, times }: GrabFoodPeriodRecord): GrabFoodStagedDay => ({
  day_id: day,
  day_ids: (times ?? []).map(({ fstart_time, fend_time }) => ({
    start_time: fstart_time,
    end_time: fend_time,
  })),
});

/** The slots of a day take the places of the stored ones; those beyond them are to be deleted. */
export function placeSlots(slots: readonly Slot[], stored?: Pick<GrabFoodPeriodRecord, 'times'>) {
  const times = stored?.times ?? [];
  return {
    days: slots.map((slot, at) => ({ ...(times[at] && { id: times[at].time_id }), ...slot })),
    surplus: times.slice(slots.length).map(({ time_id }) => time_id),
  };
}

/** Goes before the save of the days that lost them; tells which are gone. */
export async function removeSlots(ids: readonly Id[]) {
  const results = await Promise.all(ids.map((id) => DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION(id)));
  return ids.filter((_id, place) => results[place]!.status);
}
