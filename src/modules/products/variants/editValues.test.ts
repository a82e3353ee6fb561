import { editBody, editValues, optionsIn } from './editValues';

const variant = {
  id: 5,
  name: 'Red,XL',
  sell_price: 100,
  hold_qty: 5,
  alt_name: null,
  is_comission_percentage: 1 as const,
  product_franchisor: { sell_price_level_2: 70 },
};
const values = editValues(variant, ['Colour', 'Size', 'Cut']);

test('each type gets its part of the name', () => {
  expect(optionsIn(values)).toEqual(['Red', 'XL', '']);
});

test.each([[[]], [['Colour']], [['Colour', 'Size', 'Cut']]])(
  'with the types %j the name stays whole',
  (types) => {
    expect(editBody('plain', editValues(variant, types)).name).toBe('Red,XL');
  },
);

test('fields that the response lacks are not sent, and each kind of store sends its own', () => {
  const sent = (kind: 'plain' | 'franchisor' | 'franchisee') =>
    JSON.parse(JSON.stringify(editBody(kind, values)));
  const common = { name: 'Red,XL', sell_price: 100, is_comission_percentage: 1 };
  expect(sent('franchisee')).toEqual(common);
  expect(sent('plain')).toEqual({ ...common, alt_name: '', hold_qty: '5' });
  const { product_franchisor, ...rest } = sent('franchisor');
  expect(product_franchisor).toEqual({ sell_price_level_2: 70 });
  expect(rest).toEqual({
    ...common,
    sell_price_outlet: [{ id: 2, name: 'Harga Level 2', price: 70 }],
  });
});
