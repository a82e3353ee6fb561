import { textOrKey } from '@/languages';
import { stockText } from './stockText';

const tracked = { track_inventory: 1, has_variant: 0, hold_qty: '0' };

test.each<[Parameters<typeof stockText>[0], ReturnType<typeof stockText>]>([
  [{ track_inventory: 0, has_variant: 1 }, { text: 'modGlobal.unlimited' }],
  [{ track_inventory: 1, has_variant: 1, stock_qty: '0' }, { text: 'modGlobal.referToVariant' }],
  [{ ...tracked, stock_qty: '0.00', low_stock_alert: '5' }, { text: 'modGlobal.outOfStock' }],
  [{ ...tracked, stock_qty: '10', low_stock_alert: '9.5', hold_qty: '2' }, { text: '10 (2)' }],
  [{ ...tracked, stock_qty: '10', low_stock_alert: '9' }, { text: '10' }],
  [
    { ...tracked, stock_qty: '3', low_stock_alert: '5', hold_qty: '2' },
    { text: '3', isLow: true },
  ],
  [{ ...tracked, stock_qty: '3', low_stock_alert: '0' }, { text: '3' }],
  [{ ...tracked, stock_qty: '3', low_stock_alert: '' }, {}],
  [{ ...tracked, stock_qty: '3', low_stock_alert: null }, {}],
])('%j', (product, shown) =>
  expect(stockText(product)).toEqual({ ...shown, text: shown.text && textOrKey(shown.text) }),
);
