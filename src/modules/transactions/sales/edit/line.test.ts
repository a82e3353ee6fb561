import { differsFromRecord } from './differs';
import { lineSums } from './line';

test.each([
  ['an amount', { price: '10000.00', qty: 3, discount: 5000, isPercentage: false }, 5000, 25000],
  ['more than all', { price: 10000, qty: 3, discount: 40000, isPercentage: false }, 30000, 0],
  ['a share', { price: 20000, qty: '3', discount: '10', isPercentage: true }, 6000, 54000],
])('%s off a line', (_name, line, discount, total) =>
  expect(lineSums(line)).toMatchObject({ discount, total }),
);

test.each([
  [{ qty: '5.00', price: 100 }, { qty: 5, price: '100' }, false],
  [{ qty: 5, price: 100 }, { qty: 5, price: 90 }, true],
  [{ name: '' }, { name: '' }, false],
  [{ name: null }, { name: '' }, true],
  [{}, { name: '' }, true],
])('%j against %j in the form', (record, values, differs) =>
  expect(differsFromRecord(record, values)).toBe(differs),
);
