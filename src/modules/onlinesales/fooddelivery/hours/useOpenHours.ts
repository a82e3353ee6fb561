import { useState } from 'react';
import {
  GET_GRAB_FOOD_MASTER_PERIOD_ACTION,
  UPDATE_GRAB_FOOD_PAUSE_MASTER_PERIOD_ACTION,
  type GrabFoodPeriodRecord,
  type GrabFoodStagedDay,
} from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/storeScope';
import type { Id } from '@/state/records';
import { toast } from '@/state/overlays';
import { openDays, placeSlots, removeSlots, stagedOf } from '../shared/openHours';
import { hasUnset, UNSET } from '../shared/stagedDay';

const BRIEFLY = 3000;

/** The weekly opening hours; each change of a day is saved at once. */
export function useOpenHours(store_grabfood_id: Id) {
  const record = useRecord<GrabFoodPeriodRecord[]>(() => GET_GRAB_FOOD_MASTER_PERIOD_ACTION());
  /** Days switched on locally that can't be saved until they have hours. */
  const [started, setStarted] = useState<GrabFoodStagedDay[]>([]);
  const periods = record.data ?? [];
  const days = [...openDays(periods).map(stagedOf), ...started];
  const storedOf = (id: number) => periods.find(({ day }) => Number(day) === id);

  async function save(day: GrabFoodStagedDay, isEdited: boolean) {
    const inStore = pinStore();
    if (hasUnset(day)) return toast.error(language.modMarketplace.noPeriodMerc, BRIEFLY);
    const stored = storedOf(day.day_id);
    const placed = placeSlots(day.day_ids, stored);
    const gone = await removeSlots(placed.surplus);
    const isClosing = !isEdited && stored && Number(stored.period_type) !== 0;
    const { status, data } = await inStore(() =>
      UPDATE_GRAB_FOOD_PAUSE_MASTER_PERIOD_ACTION({
        store_grabfood_id,
        // The service keeps a closed day's hours and restores them when it reopens.
        periods: [{ day: day.day_id, type: isClosing ? 0 : 1, ...(isEdited && { days: placed.days }) }],
      }),
    );
    // The slot deletions have gone through even if this save failed.
    if (!status) return gone.length ? record.reload() : undefined;
    setStarted([]);
    record.replace(data);
  }

  function toggle(id: number) {
    const open = days.find(({ day_id }) => day_id === id);
    if (open) return save(open, false);
    const stored = storedOf(id);
    if (stored?.times?.length) return save(stagedOf(stored), false);
    return setStarted([...started, { day_id: id, day_ids: [{ start_time: UNSET, end_time: UNSET }] }]);
  }

  return { record, days, toggle, set: (day: GrabFoodStagedDay) => save(day, true) };
}
