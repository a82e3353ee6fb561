import { act, renderHook } from '@testing-library/react-native';
import { areAdded, countedUnitIds, stockCountParam, unitIds, type StockGoods } from './goods';
import { RULES } from './rules';
import { useQuantities } from './useQuantities';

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

const countWith = ([id, product_id, qty]: readonly [id: number, product_id: number, qty: string]) => ({
  id: 1,
  trans_no: 'OP-1',
  items: [{ id, product_id, product_variant_id: 9, qty }],
});

test.each([
  ['on a line of their own', '5||2', [2, 5, '2.00'], true],
  ['on a line of their own, counted as zero', '5||0', [2, 5, '0.00'], true],
  ['on the line of the same product', '5||0.2', [1, 5, '0.30'], true],
  ['nowhere, counted as zero', '5||0', [1, 5, '0.10'], false],
  ["nowhere, beside a colleague's new quantity", '5||2', [1, 5, '3.10'], false],
  ["nowhere, beside a colleague's new product", '5||2', [2, 6, '2.00'], false],
  ['nowhere, beside another variant', '5|8|2', [2, 5, '2.00'], false],
] as const)('goods that were added %s', (_where, product_ids, line, isThere) =>
  expect(areAdded(countWith(line), countWith([1, 5, '0.10']), { product_ids })).toBe(isThere),
);

test('a refused quantity stays until its line is changed in another way', async () => {
  const save = jest.fn(async () => ({ status: false }));
  const { current: quantities } = renderHook(() => useQuantities(save, true)).result;
  const typed = () => [1, 2, 3].map(quantities.get);
  const lines = [1, 2, 3].map((id) => ({ id, qty: '10.00' }));
  quantities.follow(lines);
  lines.forEach(({ id, qty }) => quantities.set(id, 30 + id, qty));
  expect(await act(() => quantities.flush())).toBe(false);
  quantities.follow([lines[0]!, { id: 2, qty: '50.00' }]);
  expect(typed()).toEqual([31, undefined, undefined]);

  await act(() => quantities.flush());
  expect(save).toHaveBeenCalledTimes(3);
  await act(() => quantities.flush(true));
  expect(save.mock.calls.slice(3)).toEqual([[1, 31]]);
});
