import { fileSpan, monthPeriod, onDay, periodQuery, presetPeriodOf } from './period';

const newYear = '2024-01-15';

test.each([
  [1, '2024-01-15', '2024-01-15'],
  [2, '2024-01-14', '2024-01-14'],
  [3, '2024-01-09', '2024-01-15'],
  [4, '2023-12-17', '2024-01-15'],
  [5, '2024-01-01', '2024-01-31'],
  [6, '2023-12-01', '2023-12-31'],
])('period preset %i runs from %s to %s', (dateId, dateStart, dateEnd) => {
  expect(presetPeriodOf(dateId, newYear)).toEqual({ dateId, dateStart, dateEnd });
});

test('a preset follows the day, a picked month stays', () => {
  expect(onDay('2024-02-01', presetPeriodOf(5, newYear)).dateEnd).toBe('2024-02-29');
  expect(onDay('2024-02-01', monthPeriod(2024, 0)).dateEnd).toBe('2024-01-31');
});

test('a picked month is requested as monthly, and file names have its dates in English', () => {
  const { dateStart, dateEnd } = monthPeriod(2024, 4);
  expect(periodQuery('custom', dateStart)).toEqual({ period_format: 'monthly', current_month: '2024-05' });
  expect(periodQuery('last_month', dateStart)).toEqual({ period_format: 'last_month' });
  expect(fileSpan(dateStart, dateEnd)).toBe('01 May 2024-31 May 2024');
});
