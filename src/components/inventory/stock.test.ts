import { stockOf, type Parent, type StockState, type Stocked } from './stock';

const tracked = { track_inventory: 1, has_variant: 0, is_out_stock: 0, low_stock_alert: 5, hold_qty: 0 };

test.each<[string, Stocked, Parent, StockState]>([
  ['not counted', { ...tracked, track_inventory: 0 }, {}, { kind: 'endless' }],
  ['sold out though untracked', { track_inventory: 0, is_out_stock: '1' }, {}, { kind: 'out' }],
  ['tracked by variant', { ...tracked, has_variant: 1, stock_qty: 2 }, {}, { kind: 'variants' }],
  ['partly held', { ...tracked, stock_qty: 10, hold_qty: 2 }, {}, { kind: 'held', quantity: '10 (2)' }],
  [
    'without a held part',
    { ...tracked, stock_qty: 9, hold_qty: undefined },
    {},
    { kind: 'enough', quantity: '9' },
  ],
  ['at its alert in whole units', { ...tracked, stock_qty: '5.50' }, {}, { kind: 'low', quantity: '5.50' }],
  ['below zero, far below its alert', { ...tracked, stock_qty: -3 }, {}, { kind: 'low', quantity: '-3' }],
  [
    'gone, with a lower alert',
    { ...tracked, stock_qty: 0, low_stock_alert: -1 },
    {},
    { kind: 'none', quantity: '0' },
  ],
  [
    'sold out, but not so its parent',
    { ...tracked, is_out_stock: 1, stock_qty: 8 },
    { is_out_stock: 0 },
    { kind: 'enough', quantity: '8' },
  ],
  [
    'counted, but not so its parent',
    { ...tracked, stock_qty: 8 },
    { track_inventory: 0 },
    { kind: 'endless' },
  ],
])('a stock that is %s', (_case, product, parent, state) => expect(stockOf(product, parent)).toEqual(state));
