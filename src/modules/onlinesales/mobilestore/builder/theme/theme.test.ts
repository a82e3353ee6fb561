import { checkColorLight } from './colors';
import { radiusConditionResult, radiusConditionValue } from './radius';

test.each([
  ['#FCD200', '#272727'],
  ['fcd200', '#272727'],
  ['#0078CE', '#FFFFFF'],
  ['#9B9B9B', '#FFFFFF'],
  ['#9C9C9C', '#272727'],
  [undefined, '#FFFFFF'],
])('a text on %s is %s', (backgroundColor, text) => expect(checkColorLight(backgroundColor)).toBe(text));

test('each radius has its stop; an unknown one counts as the roundest', () => {
  expect([6, 19, 20, 5, 0, undefined].map(radiusConditionValue)).toEqual([1, 14, 15, 15, 15, 15]);
  expect([1, 14, 15, 0].map(radiusConditionResult)).toEqual([6, 19, 20, 20]);
});
