import {
  DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION,
  GET_GRAB_FOOD_MASTER_PERIOD_ACTION,
  type GrabFoodPeriodForm,
  type GrabFoodPeriodRecord,
} from '@/actions/ServiceFacade';
import { saveLatest } from '@/components/SharedComponents';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';

/** Call before saving the days. Resolves with the ids that were deleted. */
export async function removeSlots(ids: readonly Id[]) {
  const results = await Promise.all(ids.map((id) => DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION(id)));
  return ids.filter((_id, place) => results[place]!.status);
}

/** Saves opening hours that `place` has matched to the stored ones; nothing is saved if a deletion fails. */
export function saveOpenHours<Result extends { status: boolean }>(
  place: (stored: GrabFoodPeriodRecord[]) => { periods: GrabFoodPeriodForm['periods']; surplus: Id[] },
  send: (periods: GrabFoodPeriodForm['periods']) => Promise<Result>,
) {
  const inStore = pinStore();
  return saveLatest<GrabFoodPeriodRecord[], Result | { status: false; data?: undefined }>(
    () => GET_GRAB_FOOD_MASTER_PERIOD_ACTION(),
    async (stored) => {
      const { periods, surplus } = place(stored);
      const gone = await removeSlots(surplus);
      return gone.length < surplus.length ? { status: false } : inStore(() => send(periods));
    },
  );
}
