import { tariffOf } from './tariff';

test.each([
  ['13,000', 13000],
  ['Rp. 1.250.000', 1250000],
  ['13.000,50', 13000.5],
  ['9,000.00', 9000],
  [undefined, 0],
])('a rate that only says %s costs %d', (ftotal_tariff, cost) => {
  expect(tariffOf({ ftotal_tariff })).toBe(cost);
});
