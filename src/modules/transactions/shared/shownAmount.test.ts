import { shownAmount } from './shownAmount';

test.each([
  ['13,000', 13000],
  ['Rp. 1.250.000', 1250000],
  ['13.000,50', 13000.5],
  ['9,000.00', 9000],
  ['Rp.75', 75],
  [undefined, 0],
])('the text %s is the amount %d', (text, amount) => expect(shownAmount(text)).toBe(amount));
