import { breakText } from './breakText';
import { isValidSlotTime, slotAfter, UNSET, type Slot } from './stagedDay';

const slots = (...times: [string, string][]): Slot[] =>
  times.map(([start_time, end_time]) => ({ start_time, end_time }));

test('the slots of a day may touch, but not overlap', () => {
  const day = slots(['08:00', '10:00'], ['12:00', '15:00'], ['18:00', '22:00']);
  const refused = [
    [0, 'start_time', '10:00'],
    [0, 'end_time', '12:01'],
    [1, 'start_time', '09:59'],
    [1, 'start_time', '15:00'],
    [1, 'end_time', '12:00'],
    [2, 'end_time', '00:00'],
  ] as const;
  const taken = [
    [0, 'start_time', '09:59'],
    [0, 'end_time', '12:00'],
    [1, 'start_time', '10:00'],
    [1, 'end_time', '18:00'],
    [2, 'end_time', '23:59'],
  ] as const;
  for (const [at, edge, time] of refused)
    expect([at, edge, time, isValidSlotTime(day, at, edge, time)]).toEqual([at, edge, time, false]);
  for (const [at, edge, time] of taken)
    expect([at, edge, time, isValidSlotTime(day, at, edge, time)]).toEqual([at, edge, time, true]);
});

test('an unset time is not a bound', () => {
  const day = slots(['08:00', UNSET], [UNSET, '12:00']);
  expect(isValidSlotTime(day, 0, 'end_time', '11:00')).toBe(true);
  expect(isValidSlotTime(day, 0, 'end_time', '07:00')).toBe(false);
  expect(isValidSlotTime(day, 1, 'start_time', '09:00')).toBe(true);
  expect(isValidSlotTime(day, 1, 'start_time', '07:00')).toBe(false);
});

test('a new slot follows the last one, also past midnight', () => {
  expect(slotAfter(slots(['08:00', '23:00'])[0]!)).toEqual({ start_time: '23:00', end_time: '01:00' });
  expect(slotAfter(slots(['08:00', UNSET])[0]!)).toEqual({ start_time: UNSET, end_time: UNSET });
});

test('the break between two slots', () => {
  const length = (end: string, start: string) =>
    breakText(slots(['08:00', end])[0]!, slots([start, '23:00'])[0]!);
  expect(length('10:00', '12:30')).toMatch(/^2 \D+ 30 \D+$/);
  expect(length('10:00', '11:00')).toMatch(/^1 \D+$/);
  expect(length('10:00', '10:01')).toMatch(/^1 \D+$/);
  expect(length('10:00', '10:00')).toBe('');
  expect(length('23:00', '01:00')).toBe('');
  expect(length(UNSET, '10:00')).toBe('');
});
