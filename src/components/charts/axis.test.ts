/*
 * Pins the results of the axis helpers for usual inputs and for flat, negative and empty ones.
 */
import { axisFor, curve, labelStep } from './axis';

// In the row [-30, 45], 75 / 4 = 18.75 is rounded up to a step of 20, which takes 5 steps from
// -40.
test.each([
  [[1_340_000, 3_760_000], { from: 1_000_000, step: 1_000_000, count: 3 }],
  [[0, 7], { from: 0, step: 2, count: 4 }],
  [[0, 9], { from: 0, step: 5, count: 2 }],
  [[0, 0], { from: 0, step: 1, count: 1 }],
  [[500], { from: 0, step: 200, count: 3 }],
  [[-30, 45], { from: -40, step: 20, count: 5 }],
  [[], { from: 0, step: 1, count: 4 }],
])('the axis of %j covers it in round steps', (values, axis) => expect(axisFor(values)).toEqual(axis));

test('skips labels when there are many', () => {
  // For 365 labels, 365 / 7 rounds up to 53, which leaves seven of them drawn.
  expect([1, 7, 8, 14, 15, 36, 365].map(labelStep)).toEqual([1, 1, 2, 2, 3, 6, 53]);
});

test('a line of one point or none can be drawn', () => {
  expect([curve([]), curve([{ x: 1, y: 2 }])]).toEqual(['', 'M1,2']);
});
