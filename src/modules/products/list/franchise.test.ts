import { levelRange } from '../shared/outletPrices';
import { franchiseStock } from './franchise';
import { leavesOf } from './leaves';

test('a range of prices starts at 0 if a level is not set', () => {
  const all = [1, 2, 3, 4, 5].map((level) => [`sell_price_level_${level}`, 100]);
  expect(levelRange({ sell_price_level_1: 100, sell_price_level_2: 250 })).toBe('0 - 250');
  expect(levelRange(Object.fromEntries(all))).toBe('100 - 100');
  expect(levelRange(null)).toBe('0 - 0');
});

test.each([
  ['not counted', { track_inventory: 0 }, {}],
  ['counted by variant', { track_inventory: 0, has_variant: 1 }, { text: 'See variants' }],
  [
    'held and low',
    { stock_qty: 5, hold_qty: 2, low_stock_alert: 10 },
    { text: '5 (2) in stock', isMarked: true },
  ],
  ['held', { stock_qty: 50, hold_qty: 2, low_stock_alert: 10 }, { text: '50 (2) in stock', isMarked: false }],
  ['low with nothing held', { stock_qty: 5, low_stock_alert: 10 }, { text: '5 in stock' }],
  ['gone', { track_inventory: 1, stock_qty: 0 }, { text: 'Out of stock' }],
] as const)('the stock of a franchise that is %s', (_case, product, label) => {
  const { text, isMarked } = franchiseStock(product);
  expect({ text, isMarked }).toEqual(label);
});

test('the filter offers only child groups and groups without children', () => {
  const groups = [
    { id: 1, name: 'Alat' },
    {
      id: 2,
      name: 'Minuman',
      with_children: 1,
      children: [
        { id: 3, name: 'Kopi' },
        { id: 4, name: 'Teh' },
      ],
    },
  ] as const;
  expect(leavesOf(groups as never).map(({ name }) => name)).toEqual(['Kopi', 'Teh', 'Alat']);
});
