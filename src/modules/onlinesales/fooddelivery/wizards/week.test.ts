import { act, renderHook } from '@testing-library/react-native';
import type { GrabFoodPeriodRecord } from '@/actions/ServiceFacade';
import { periodsOf, useWeek, weekOf } from './week';

const usual = { start_time: '08:00', end_time: '12:00' };
const slot = { time_id: 21, fstart_time: '09:00', fend_time: '10:00' };
const stored: GrabFoodPeriodRecord[] = [
  { day: 1, fday: '', period_type: 0, times: [] },
  { day: 2, fday: '', period_type: 1, times: [slot] },
  { day: 3, fday: '', period_type: 0, times: [{ ...slot, time_id: 31 }] },
];

test('the request has the open days, and of the closed ones what the caller decides', () => {
  const week = weekOf(stored, usual);
  expect(week.open).toEqual([2]);
  const open = { ...week, open: [2, 1, 7] };
  const closed = ({ day, times }: GrabFoodPeriodRecord) =>
    times?.length ? { day, type: 0 as const, days: [] } : undefined;
  expect(periodsOf(open, stored, closed)).toEqual([
    { day: 1, type: 1, days: [usual] },
    { day: 2, type: 1, days: [{ id: 21, start_time: '09:00', end_time: '10:00' }] },
    { day: 3, type: 0, days: [] },
    { day: 7, type: 1, days: [usual] },
  ]);
});

test('only a store without any hours starts with a week that is open', () => {
  expect(weekOf([], usual, true).open).toHaveLength(7);
  expect(weekOf(stored, usual, true).open).toEqual([2]);
});

test('new hours take the ids of removed ones; what is left over is deleted, but not from a closed day', () => {
  const times = [21, 22, 23].map((time_id) => ({ ...slot, time_id }));
  const monday: GrabFoodPeriodRecord = { day: 2, fday: '', period_type: 1, times };
  const { result } = renderHook(() => useWeek([monday], usual));
  const [first] = result.current.field.days[0]!.day_ids;
  act(() => result.current.field.onSet({ day_id: 2, day_ids: [first!, usual] }));
  expect(result.current.field.days[0]!.day_ids).toEqual([first, { ...usual, id: 22 }]);
  expect(result.current.removed).toEqual([23]);
  act(() => result.current.field.onToggle(2));
  expect(result.current.removed).toEqual([]);
});

test.each([
  ['is behind the others', '18:00', '20:00', [21, 23, undefined], [22]],
  ['has the same hours', '12:00', '14:00', [21, 22, 23], []],
])('a later period that replaces the middle one %s', (_case, start_time, end_time, ids, removed) => {
  const times = [slot, { time_id: 22, fstart_time: '12:00', fend_time: '14:00' }, { ...slot, time_id: 23 }];
  const { result } = renderHook(() => useWeek([{ day: 2, fday: '', period_type: 1, times }], usual));
  const [first, , last] = result.current.field.days[0]!.day_ids;
  act(() => result.current.field.onSet({ day_id: 2, day_ids: [first!, last!, { start_time, end_time }] }));
  expect(result.current.field.days[0]!.day_ids.map(({ id }) => id)).toEqual(ids);
  expect(result.current.removed).toEqual(removed);
});
