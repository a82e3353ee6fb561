import { counted } from '@/languages';
import { durationText, hoursAndMinutes, timeAfter } from './clock';

test('a duration leaves out its zero parts, unless one must show', () => {
  const [hours, noMinutes] = [counted(2, 'hours'), counted(0, 'minutes')];
  expect([150, 120, 0].map(hoursAndMinutes)).toEqual([
    `${hours} ${counted(30, 'minutes')}`,
    hours,
    noMinutes,
  ]);
  expect(durationText({ hours: 2, minutes: 0 }, { always: 'minutes' })).toBe(`${hours} ${noMinutes}`);
  expect(durationText({ hours: 0, minutes: 0 })).toBe('');
});

test('a later time may be past midnight', () => expect(timeAfter('23:45:00', 30)).toBe('00:15'));
