import type { GrabFoodCampaignRecord, GrabFoodPeriodRecord } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';

/** A campaign's weekdays and the ids of its opening hour slots. */
export type Schedule = { days: number[]; slots: Id[] };

type Period = GrabFoodPeriodRecord;

export const isOpenPeriod = ({ period_type }: Pick<Period, 'period_type'>) => Number(period_type) !== 0;
const slotsOf = (periods: readonly Period[], days: readonly number[]) =>
  periods
    .filter((period) => isOpenPeriod(period) && days.includes(period.day))
    .flatMap(({ times }) => (times ?? []).map(({ time_id }) => time_id));
const has = (ids: readonly Id[], id: Id) => ids.some((one) => sameId(one, id));

/** A new campaign gets all opening hours; an existing one keeps those of its slots that still exist. */
export function firstSchedule(periods: readonly Period[], campaign?: GrabFoodCampaignRecord): Schedule {
  const open = periods.filter(isOpenPeriod).map(({ day }) => day);
  if (!campaign) return { days: open, slots: slotsOf(periods, open) };
  const ran = campaign.periods.filter(({ periods: slots }) => slots.length > 0).map(({ day }) => Number(day));
  const days = open.filter((day) => ran.includes(day));
  const ids = campaign.periods
    .filter(isOpenPeriod)
    .flatMap(({ periods: slots }) => slots.map(({ id }) => id));
  const possible = slotsOf(periods, days);
  return { days, slots: ids.filter((id) => has(possible, id)) };
}

/** Removing a day drops its slots; adding one selects all of its slots. */
export function withDays(periods: readonly Period[], before: Schedule, days: number[]): Schedule {
  const possible = slotsOf(periods, days);
  const added = slotsOf(
    periods,
    days.filter((day) => !before.days.includes(day)),
  );
  return { days, slots: possible.filter((id) => has(before.slots, id) || has(added, id)) };
}

/** `periods` lists days if all their slots are selected, and slot ids otherwise. */
export function scheduleBody(periods: readonly Period[], { days, slots }: Schedule) {
  const hasAllSlots = slotsOf(periods, days).every((id) => has(slots, id));
  const hasAllDays = periods.filter(isOpenPeriod).every(({ day }) => days.includes(day));
  return {
    is_all_period_days: hasAllDays && hasAllSlots ? (1 as const) : (0 as const),
    is_all_periods: hasAllSlots ? (1 as const) : (0 as const),
    periods: !hasAllSlots ? slots : hasAllDays ? [] : days,
  };
}
