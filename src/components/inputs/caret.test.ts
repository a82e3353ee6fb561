import { caretPosition } from './caret';

test.each([
  // Typing 5 into 12|34 gives 125|34, grouped 12,5|34.
  ['12,534', 2, 4],
  ['1,234,567', 6, 1],
  ['1,234', 0, 5],
  ['+62 812 3456', 4, 7],
  ['', 3, 0],
])('in %p with %p digits after it the caret is at %p', (shown, digits, at) => {
  expect(caretPosition(shown, digits)).toBe(at);
});
