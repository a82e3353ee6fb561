import { newDate } from './calendar';

test.each([
  ['2026-12-26', new Date(2026, 11, 26)],
  ['2026-12-26 10:05:30', new Date(2026, 11, 26, 10, 5, 30)],
  ['2026/12/26', new Date(2026, 11, 26)],
  ['26-Dec-2026 10:05', new Date(2026, 11, 26, 10, 5)],
  ['6 December 2026', new Date(2026, 11, 6)],
  ['0000-00-00', new Date(NaN)],
  ['Table 12', new Date(NaN)],
])('"%s" is parsed the same on every engine', (text, date) => {
  expect(newDate(text).getTime()).toBe(date.getTime());
});
