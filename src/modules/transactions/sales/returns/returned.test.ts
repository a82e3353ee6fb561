import { chosenLine, returnBody } from './returned';

const piece = { id: 7, uom_name: 'Pcs' };
const line = (id: number, qty: number, unit?: typeof piece) => ({
  ...chosenLine({ sales_return_id: 3, sales_order_item_id: id, qty, product_uom: { default_uom: unit } }),
  selected: true,
});

test('the selected lines are sent together, in order', () => {
  const skipped = { ...line(11, 0), selected: false };
  expect(returnBody([line(10, 2, piece), skipped, line(12, 0.5)])).toEqual({
    id: 3,
    item_id: '10,12',
    qty: '2,0.5',
    product_uom_id: '7,',
  });
});

test('there is no body without a line, or if a line has no quantity', () => {
  expect(returnBody([{ ...line(10, 2), selected: false }])).toBeUndefined();
  expect(returnBody([line(10, 2), line(11, 0)])).toBeUndefined();
});
