import { stockCountParam, countedUnitIds, unitIds, type StockGoods } from './goods';
import { RULES } from './rules';

const goods = [
  { id: 5, product_id: '5|9', variant_id: 9, product_uom: { id: 3, default_uom: { id: 4 } } },
  { id: 6, product_id: 6, variant_id: null, product_uom: null },
] as StockGoods[];

test('goods without a unit or a variant keep their position in the joined ids', () => {
  expect(unitIds(goods)).toBe('3,null');
  expect(countedUnitIds(goods)).toBe('4,null');
  expect(stockCountParam(goods, '2.00')).toBe('5|9|2.00,6||2.00');
});

test.each([
  ['by expiry date and rack', '1', { expired_date: '2027-01-31', rack: '' }],
  ['by rack', 2, { rack: '' }],
  ['just there', '0', {}],
])('produced goods stored %s', (_how, expired_fifo, sent) =>
  expect(RULES.production.withQty({ id: 1, expired_fifo, expired_date: '2027-01-31' })).toEqual(sent),
);

test('the line editor of incoming stock always sends the rack', () => {
  const line = { id: 1, new_buy_price: '10.00', rack: 'A-1', serials: 'X' };
  expect(RULES.incoming.withQty(line)).toEqual({ new_buy_price: '10.00' });
  expect(RULES.incoming.more?.(line)).toEqual({ rack: 'A-1' });
  expect(RULES.incoming.more?.({ ...line, rack: '', order_with_serial: '1' })).toEqual({ serials: 'X' });
});
