import { pointsOf } from './status';

test.each([
  ['500,000', 500_000],
  ['1.000.000', 1_000_000],
  ['100.000,00', 100_000],
  ['250,000.00', 250_000],
])('a top-up of %s points', (fnominal_point, points) => expect(pointsOf({ fnominal_point })).toBe(points));
