import { discountBody, packetBody, productsBody } from './lineBodies';

const goods = (product_id: number, unit?: number) => ({
  id: product_id,
  product_id,
  name: '',
  ...(unit && { product_uom: { id: unit } }),
});

test('products and their units are in the same order', () => {
  const products = [goods(11, 5), goods(12), goods(13, 9)];
  expect(productsBody(7, { products, combo: null, qty: 2 })).toEqual({
    order_id: 7,
    item_products: '11,12,13',
    item_qty: 2,
    product_uom_id: '5,,9',
  });
});

test('a packet names the choice for each of its products', () => {
  const products = [
    { id: 31, product_name: '', product_id: 4, product_variant_id: 8 },
    { id: 32, product_name: '', product_id: 5, product_variant_id: null },
  ];
  expect(packetBody(7, { products: [], combo: { id: 3, products }, qty: 1 })).toEqual({
    order_id: 7,
    item_combo_id: 3,
    item_combo_qty: 1,
    item_combo_31_0: '4|8',
    item_combo_32_1: '5|',
  });
});

test.each([
  [0, 10, 25],
  [0, 33.3, 83.25],
  [1, 10, 10],
  [2, 'HEMAT', 'HEMAT'],
])('a discount of kind %i and value %s is sent as %s', (kind, value, sent) =>
  expect(discountBody({ kind, value }, { id: 7, order_no: '', status: 'P', order_amount: '250' })).toEqual({
    pk: 7,
    value: sent,
  }),
);
