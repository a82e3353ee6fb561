import { clockSpan, formatMinutesShort, shiftText, clockSpanText } from './clock';

it.each([
  ['09:00', '17:30', 8, 30],
  ['22:30', '06:15', 7, 45],
  ['08:30', '08:15', 23, 45],
  ['08:30:00', '08:30:00', 0, 0],
])('from %s to %s it is %i hours %i minutes', (start, end, hours, minutes) =>
  expect(clockSpan(start, end)).toEqual({ hours, minutes }),
);

it('a duration omits its zero parts', () => {
  expect(clockSpanText('22:00', '06:00')).toMatch(/^8 \S+$/);
  expect(clockSpanText('08:00', '08:45')).toMatch(/^45 \S+$/);
  expect(clockSpanText('08:00', '')).toBe('');
  expect([75, 60, 5, 0].map(formatMinutesShort)).toEqual(['1h 15m', '1h', '5m', '']);
  expect(shiftText({ id: 1, name: 'Morning', start_time: '07:00' })).toBe('Morning');
});
