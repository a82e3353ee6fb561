import { returnLimit, storedReturnLimit } from './returnLimit';

test('the ordered quantity limits a return in the preselected unit only', () => {
  expect([returnLimit('2.00', true), returnLimit('0.75', true), returnLimit('2.00', false)]).toEqual([
    2,
    0.75,
    undefined,
  ]);
  // A stored return of 6 bottles out of 2 boxes.
  expect([storedReturnLimit('2.00', '1'), storedReturnLimit('2.00', '6')]).toEqual([2, undefined]);
});
