import { isBreakpoint, roundBill, stopsOf, type Mode } from './rounding';

test.each<[bill: number, divider: number, mode: Mode, breakpoint: number, total: number]>([
  [1230, 100, 'down', 50, 1200],
  [1230, 100, 'up', 50, 1300],
  [1230, 100, 'automatic', 50, 1200],
  [1230, 100, 'automatic', 20, 1300],
  [1250, 100, 'automatic', 50, 1200],
  [1250.5, 100, 'automatic', 50, 1300],
  [1300, 100, 'up', 50, 1300],
  [99, 100, 'down', 50, 0],
  [1230, 0, 'up', 50, 0],
])('%d by %d, %s from %d, is %d', (bill, divider, mode, breakpoint, total) => {
  expect(roundBill(bill, divider, mode, breakpoint).total).toBe(total);
});

test('breakpoints lie between nothing and the whole multiple', () => {
  expect(stopsOf(250)).toEqual([0.01, 25, 50, 75, 100, 125, 150, 175, 200, 225, 249.99]);
  expect([0, 0.01, 999.99, 1000].map((amount) => isBreakpoint(amount, 1000))).toEqual([
    false,
    true,
    true,
    false,
  ]);
});
