import { countdownText, secondsLeft } from './countdown';

const deadline = new Date('2025-06-10T12:00:00.000Z');

it.each([
  ['2025-06-10T10:57:56.000Z', '1:2:3'],
  ['2025-06-09T06:00:00.000Z', '29:59:59'],
  ['2025-06-09T09:54:50.400Z', '26:5:9'],
  ['2025-06-10T11:59:59.999Z', '0:0:0'],
])('at %s the countdown says %s', (now, text) => {
  expect(countdownText(secondsLeft(deadline, new Date(now)))).toBe(text);
});

it('is over once the deadline has come', () => {
  expect(secondsLeft(deadline, deadline)).toBeLessThan(0);
});
