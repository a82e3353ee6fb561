import { gapText, hoursText, slotAfter } from './times';

test('the gap between two times', () => {
  const gap = (before: string, after: string) => gapText({ from: '08:00', to: before }, { from: after });
  expect(gap('12:00', '13:30')).toMatch(/^1 \D+ 30 \D+$/);
  expect(gap('12:00', '13:00')).toMatch(/^1 \D+$/);
  expect(gap('12:00', '12:00')).toMatch(/^0 \D+$/);
  expect(gap('12:00', '11:30')).toMatch(/^- 30 \D+$/);
  expect(gap('22:00', '09:00')).toMatch(/^- 13 \D+$/);
  expect(gap('23:30', '00:30')).toMatch(/^1 \D+$/);
  expect(gapText({ from: '09:00' }, { from: '09:45' })).toMatch(/^45 \D+$/);
});

test('a new time follows the last one, also past midnight', () => {
  expect(slotAfter({ from: '08:00', to: '22:30' })).toEqual({ from: '23:30', to: '00:30' });
  expect(slotAfter({ from: '23:45' })).toEqual({ from: '00:15' });
});

test('a day is summarised by its first and last time', () => {
  expect(hoursText([])).toBe('');
  expect(hoursText([{ from: '09:00' }])).toBe('09:00');
  expect(hoursText([{ from: '09:00' }, { from: '17:00' }])).toBe('09:00 - 17:00');
  expect(hoursText([{ from: '09:00' }, { from: '12:00' }, { from: '17:00' }])).toBe('09:00 ... 17:00');
  expect(hoursText([{ from: '08:00', to: '12:00' }])).toBe('08:00 - 12:00');
  expect(
    hoursText([
      { from: '08:00', to: '12:00' },
      { from: '13:00', to: '20:00' },
    ]),
  ).toBe('08:00 ... 20:00');
});
