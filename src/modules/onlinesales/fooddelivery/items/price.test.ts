import { partnerPrice } from './price';

it.each([
  // normal price, formula, is percentage, input, expected price
  ['200', 2, true, '20', 250],
  ['100', 2, true, '30', 142],
  ['100', 2, true, '12.5', 114],
  ['4.90', 2, true, '20', 6.13],
  ['4.90', 2, true, 0, 4.9],
  ['4.90', 1, false, '0.35', 5.25],
  ['150', 2, true, 'abc', 150],
  ['250', 1, false, '25', 275],
  ['123', 1, true, 7, 131.61],
  // Floating-point error must not round an exact price down by one.
  ['41000', 2, true, 18, 50000],
  [undefined, 1, false, 25, 25],
] as const)('%s by formula %s with %s of %s makes %s', (normal, formula, isPercentage, value, price) => {
  expect(partnerPrice(normal, { formula, isPercentage, value })).toBeCloseTo(price);
});
