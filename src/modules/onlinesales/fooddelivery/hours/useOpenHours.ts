import { useState } from 'react';
import {
  GET_GRAB_FOOD_MASTER_PERIOD_ACTION,
  UPDATE_GRAB_FOOD_PAUSE_MASTER_PERIOD_ACTION,
  type GrabFoodPeriodRecord,
  type GrabFoodStagedDay,
} from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { WriteOutcome } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import { toast } from '@/state/overlays';
import { openDays, placeSlots, stagedOf } from '../shared/openHours';
import { saveOpenHours } from '../shared/saveOpenHours';
import { hasUnset, UNSET } from '../shared/stagedDay';

const BRIEFLY = 3000;

/** The weekly opening hours; each change of a day is saved at once. */
export function useOpenHours(store_grabfood_id: Id) {
  const record = useRecord<GrabFoodPeriodRecord[]>(() => GET_GRAB_FOOD_MASTER_PERIOD_ACTION());
  /** Days switched on locally that can't be saved until they have hours. */
  const [started, setStarted] = useState<GrabFoodStagedDay[]>([]);
  const periods = record.data ?? [];
  const days = [...openDays(periods).map(stagedOf), ...started];

  function show(result: WriteOutcome<GrabFoodPeriodRecord[]> | { status: false }) {
    if (result.status) setStarted([]);
    if (result.status && result.data) return record.replace(result.data);
    // A failed save may have deleted slots, or may be stored although its response was lost.
    return record.reload();
  }

  async function set(day: GrabFoodStagedDay) {
    if (hasUnset(day)) return toast.error(language.modMarketplace.noPeriodMerc, BRIEFLY);
    const inStore = pinStore();
    const dayIn = (week: GrabFoodPeriodRecord[]) => week.find((period) => period.day === day.day_id);
    const result = await saveOpenHours(
      (stored) => {
        const placed = placeSlots(day.day_ids, dayIn(stored), dayIn(periods) ?? { times: [] });
        return { periods: [{ day: day.day_id, type: 1, days: placed.days }], surplus: placed.surplus };
      },
      (periods) => UPDATE_GRAB_FOOD_PAUSE_MASTER_PERIOD_ACTION({ store_grabfood_id, periods }),
    );
    return inStore(() => show(result));
  }

  async function toggle(id: number) {
    const stored = periods.find(({ day }) => day === id);
    if (!stored?.times?.length) {
      const others = started.filter(({ day_id }) => day_id !== id);
      if (others.length < started.length) return setStarted(others);
      return setStarted([...started, { day_id: id, day_ids: [{ start_time: UNSET, end_time: UNSET }] }]);
    }
    const inStore = pinStore();
    const type = Number(stored.period_type) === 0 ? 1 : 0;
    // The service keeps a closed day's hours and restores them when it reopens.
    const result = await UPDATE_GRAB_FOOD_PAUSE_MASTER_PERIOD_ACTION({
      store_grabfood_id,
      periods: [{ day: id, type }],
    });
    return inStore(() => show(result));
  }

  return { record, days, toggle, set };
}
