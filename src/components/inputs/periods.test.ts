import { canMovePeriod, movePeriod, periodText, presetPeriod, withDay } from './periods';

const today = '2026-03-15';
const of = (startDate: string, endDate: string) => ({ startDate, endDate });

test('the preset periods', () => {
  expect([0, 1, 2, 3, 4, 5, 6].map((index) => presetPeriod(index, today))).toEqual([
    null,
    of('2026-03-15', '2026-03-15'),
    of('2026-03-14', '2026-03-14'),
    of('2026-03-08', '2026-03-14'),
    of('2026-02-13', '2026-03-14'),
    of('2026-03-01', '2026-03-31'),
    of('2026-02-01', '2026-02-28'),
  ]);
  expect(presetPeriod(6, '2026-03-31')).toEqual(of('2026-02-01', '2026-02-28'));
});

test.each([
  ['7 days back', '2026-03-08', 3, -1, of('2026-03-01', '2026-03-07')],
  ['7 days on, cut at today', '2026-03-08', 3, 1, of('2026-03-15', '2026-03-15')],
  ['a day back', '2026-03-01', 1, -1, of('2026-02-28', '2026-02-28')],
  ['a day on from today, where that is allowed', '2026-03-15', 1, 1, of('2026-03-16', '2026-03-16')],
  ['from 30 days to the month before', '2026-02-13', 4, -1, of('2026-01-01', '2026-01-31')],
  ['from last month to this one, up to today', '2026-02-01', 6, 1, of('2026-03-01', '2026-03-15')],
  ['over the end of a year', '2026-01-01', 5, -1, of('2025-12-01', '2025-12-31')],
] as const)('%s', (_name, from, index, way, expected) => {
  expect(movePeriod(from, index, way, today)).toEqual(expected);
});

test('arrows stop at today, and move only a preset period', () => {
  const can = (applied: ReturnType<typeof of>, index: number | undefined, way: 1 | -1, blockAfter = true) =>
    canMovePeriod(applied, index, way, { blockAfter, today });
  expect(can(of('2026-03-08', '2026-03-14'), 3, 1)).toBe(true);
  expect(can(of('2026-03-15', '2026-03-15'), 3, 1)).toBe(false);
  expect(can(of('2026-03-15', '2026-03-15'), 1, 1)).toBe(false);
  expect(can(of('2026-03-15', '2026-03-15'), 1, 1, false)).toBe(true);
  expect(can(of('2026-03-01', '2026-03-31'), 5, 1)).toBe(false);
  expect(can(of('2026-02-01', '2026-02-28'), 6, 1)).toBe(true);
  expect(can(of('2026-03-01', '2026-03-02'), undefined, -1)).toBe(false);
  expect(can(of('2026-03-01', '2026-03-02'), 0, -1)).toBe(false);
});

test('formats a period', () => {
  expect(periodText(of('2026/03/05', '2026-03-05'))).toMatch(/^05 \S+ 2026$/);
  expect(periodText(of('2026-03-05', '2026-03-01'))).toBe('05/03/2026 - 01/03/2026');
});

test('a start after the end takes the end along, and the other way round', () => {
  const period = of('2026-03-05', '2026-03-10');
  expect(withDay(period, 'startDate', '2026-03-12')).toEqual(of('2026-03-12', '2026-03-12'));
  expect(withDay(period, 'endDate', '2026-03-01')).toEqual(of('2026-03-01', '2026-03-01'));
  expect(withDay(period, 'startDate', '2026-03-07')).toEqual(of('2026-03-07', '2026-03-10'));
  expect(withDay(null, 'endDate', '2026-03-07')).toEqual(of('2026-03-07', '2026-03-07'));
});
