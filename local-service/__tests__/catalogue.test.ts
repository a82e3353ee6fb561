import type { Row } from '../engine/types';
import { client } from '../testing/client';

/** A product of the first store, with two sizes. */
const ESPRESSO = 3;

test('a new unit is added to each variant, at its own prices', () => {
  const { ask } = client();
  ask('POST', '/productuom', { product_id: ESPRESSO, uom_id: 'BOX', uom_name: 'Kotak', converter: 6 });
  const prices = ask('GET', `/productuom2?product_id=${ESPRESSO}`).map(({ uoms }: Row) =>
    uoms.map((unit: Row) => unit.sell_price_pos),
  );
  expect(prices).toEqual([
    [35000, 210000],
    [39000, 234000],
  ]);
});

test('a unit has one id in all variants: an edit changes one of them, and a deletion all', () => {
  const { ask } = client();
  const units = () =>
    ask('GET', `/productuom2?product_id=${ESPRESSO}`).flatMap(({ uoms }: Row) => uoms.slice(1));
  ask('POST', '/productuom', { product_id: ESPRESSO, uom_id: 'BOX', uom_name: 'Kotak', converter: 6 });
  const [one, other] = units();
  expect(other.id).toBe(one.id);
  ask('PUT', '/productuom/update', { ...other, sell_price_pos: 9 });
  expect(units().map((unit: Row) => unit.sell_price_pos)).toEqual([one.sell_price_pos, 9]);
  ask('DELETE', `/productuom/${one.id}`);
  expect(units()).toEqual([]);
});

test('products follow their brand, their group and their first photo', () => {
  const { ask } = client();
  const read = () => ask('GET', `/product/${ESPRESSO}`);
  const { brand_id, product_group_id } = read();
  ask('PUT', `/brand/${brand_id}`, { name: 'Fajar' });
  ask('POST', `/productgroup/${product_group_id}`, { _method: 'DELETE' });
  ask('PUT', `/product/${ESPRESSO}`, { file: [{ photo_md: 'a' }, { photo_md: 'b' }] });
  const sorted_ids = ask('GET', `/productphotos?product_id=${ESPRESSO}`).reverse();
  ask('POST', '/productphotos/sorting', { product_id: ESPRESSO, sorted_ids });
  expect(read()).toMatchObject({
    brand_name: 'Fajar',
    product_group_id: null,
    photo_md: 'b',
  });
});

test('a deleted product is removed from its packets and related products', () => {
  const { ask } = client();
  const tied = () => ask('GET', `/productrelateds?product_id=${ESPRESSO}`);
  const [{ rel_product_id }] = tied();
  const { id } = ask('POST', '/productcombo', { name: 'Duo', items: `${ESPRESSO},${rel_product_id}` });
  ask('DELETE', `/product/${rel_product_id}`);
  expect(tied()).toEqual([]);
  expect(ask('GET', `/productcombo/${id}`).items.data).toMatchObject([{ product_id: ESPRESSO }]);
});
