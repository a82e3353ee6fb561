import type { GrabFoodPeriodRecord, GrabFoodStagedDay } from '@/actions/ServiceFacade';
import { sameId } from '@/utils';
import type { Slot } from './stagedDay';

type StoredDay = Pick<GrabFoodPeriodRecord, 'times'>;
type StoredSlot = NonNullable<StoredDay['times']>[number];

export const openDays = (periods: readonly GrabFoodPeriodRecord[]) =>
  periods.filter(({ period_type, times }) => Number(period_type) !== 0 && times?.length);

/** Converts a stored day to the editor's format. */
export const stagedOf = ({ day, times }: GrabFoodPeriodRecord): GrabFoodStagedDay => ({
  day_id: day,
  day_ids: (times ?? []).map(({ time_id, fstart_time, fend_time }) => ({
    id: time_id,
    start_time: fstart_time,
    end_time: fend_time,
  })),
});

/**
 * Matches a day's slots to the stored ones, to which menu sections and campaigns refer. A slot without an id may be
 * stored all the same, by a save whose response was lost. `surplus` are the stored slots to delete. Those that were
 * added since the day was `shown` stay, unless they overlap with the edited ones.
 */
export function placeSlots(slots: readonly Slot[], stored?: StoredDay, shown = stored) {
  const left = [...(stored?.times ?? [])];
  const take = (isSame: (slot: StoredSlot) => boolean) => {
    const at = left.findIndex(isSame);
    return at < 0 ? undefined : left.splice(at, 1)[0]!.time_id;
  };
  const known = slots.map(({ id }) => take(({ time_id }) => sameId(time_id, id)));
  const days = slots.map(({ start_time, end_time }, at) => {
    const id =
      known[at] ?? take(({ fstart_time, fend_time }) => fstart_time === start_time && fend_time === end_time);
    return { ...(id !== undefined && { id }), start_time, end_time };
  });
  const surplus = left.filter(
    ({ time_id, fstart_time, fend_time }) =>
      shown?.times?.some((one) => sameId(one.time_id, time_id)) ||
      days.some(({ start_time, end_time }) => start_time < fend_time && fstart_time < end_time),
  );
  return { days, surplus: surplus.map(({ time_id }) => time_id) };
}
