import type { GrabFoodCampaignRecord, GrabFoodPeriodRecord } from '@/actions/ServiceFacade';
import { firstSchedule, scheduleBody, withDays } from './schedule';

/** Sunday is closed; on the other days the store opens twice. */
const week: GrabFoodPeriodRecord[] = [1, 2, 3, 4].map((day) => ({
  day,
  fday: `Day ${day}`,
  period_type: day === 1 ? 0 : 1,
  times: [
    { time_id: day * 10 + 1, fstart_time: '08:00', fend_time: '12:00' },
    { time_id: day * 10 + 2, fstart_time: '13:00', fend_time: '21:00' },
  ],
}));
const always = firstSchedule(week);

test('a new campaign runs whenever the store is open', () => {
  expect(always.days).toEqual([2, 3, 4]);
  expect(scheduleBody(week, always)).toEqual({ is_all_period_days: 1, is_all_periods: 1, periods: [] });
});

test('the body lists days if a day is removed, and slot ids if a slot is', () => {
  const fewer = withDays(week, always, [2, 4]);
  expect(scheduleBody(week, fewer)).toEqual({ is_all_period_days: 0, is_all_periods: 1, periods: [2, 4] });
  expect(scheduleBody(week, { ...always, slots: [21, 31, 32, 41, 42] })).toEqual({
    is_all_period_days: 0,
    is_all_periods: 0,
    periods: [21, 31, 32, 41, 42],
  });
});

test('reselecting a day selects its slots', () => {
  expect(withDays(week, withDays(week, always, [2, 4]), [2, 4, 3])).toEqual({
    days: [2, 4, 3],
    slots: always.slots,
  });
});

test('a campaign keeps only slots that are still opening hours', () => {
  const periods = week.map(({ day, fday, times }) => ({
    day,
    fday,
    period_type: 1,
    periods:
      day === 4 ? [] : (times ?? []).slice(0, 1).map(({ time_id, ...slot }) => ({ id: time_id, ...slot })),
  }));
  expect(firstSchedule(week, { periods } as GrabFoodCampaignRecord)).toEqual({
    days: [2, 3],
    slots: [21, 31],
  });
});
