import { discountBody, lineBody, pricesOf, type FoundGoods } from './newLine';

const goods = (more: Partial<FoundGoods>): FoundGoods => ({ id: 1, product_id: '7|3', name: '', ...more });

test.each([
  ['its unit', { product_uom: { id: 4, buy_price: 90, sell_price: 120 }, last_buy_price: '80' }, [90, 120]],
  ['the last purchase', { last_buy_price: '80', buy_price: 70, sell_price_pos: '110' }, [80, 110]],
  ['itself', { last_buy_price: '0', buy_price: 70 }, [70, 0]],
])('a product is priced by %s', (_name, more, [buyPrice, sellPrice]) =>
  expect(pricesOf(goods(more))).toEqual({ buyPrice, sellPrice }),
);

test('a new line is sent with its total', () =>
  expect(lineBody(12, goods({}), { qty: 3, buyPrice: 0.1, sellPrice: 1 })).toEqual({
    id: 12,
    price: '0.1',
    sell_price: '1',
    amount: '0.3',
    product_ids: '7|3',
    qty: 3,
    product_uom_id: undefined,
  }));

test('a percentage is sent with its computed amount', () => {
  const purchase = { id: 12, purchase_no: '', status: 'P', subtotal: '200' };
  expect(discountBody({ isPercent: true, discount: 10 }, purchase)).toEqual({
    has_discount: true,
    discount_amount: 20,
    discount_percent: 10,
  });
  expect(discountBody({ isPercent: false, discount: 50 }, purchase)).toEqual({
    has_discount: false,
    discount_amount: 50,
  });
  // A line was removed since the discount was typed.
  expect(discountBody({ isPercent: false, discount: 250 }, purchase)).toEqual({
    has_discount: false,
    discount_amount: 200,
  });
});
