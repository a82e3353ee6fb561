import { productValues } from '../shared/fields';
import { editBody } from './editBody';

test.each([
  ['untouched ones', ['Kaos'], undefined, 'Kaos'],
  ['untouched ones, with a comma in a name', ['Kaos, Kemeja'], undefined, undefined],
  ['untouched ones, one without a name', ['Kaos', ''], undefined, undefined],
  ['changed ones', ['Kaos, Kemeja'], ['Topi'], 'Topi'],
])('the collections of an edited product: %s', (_case, before, after, sent) => {
  const lists = { groups: [], brands: [], units: [], collections: [], conditions: [] };
  const product = { id: 8, name: 'Kaos', collections: before.map((name) => ({ name })) };
  const stored = productValues(product);
  const body = editBody(
    'edit',
    product,
    stored,
    { ...stored, collections: after ?? stored.collections },
    lists,
  );
  expect(body.collection_names).toBe(sent);
});

test('an untouched group keeps its id when another group has the same name', () => {
  const product = { id: 8, name: 'Americano', product_group_id: 1, klasifikasi: 'Kopi' };
  const groups = [1, 2].map((id) => ({ id, name: 'Kopi' }));
  const lists = { groups, brands: [], units: [], collections: [], conditions: [] };
  const stored = productValues(product);
  const body = editBody('edit', product, stored, { ...stored, notes: 'Seasonal' }, lists);
  expect(body.product_group_id).toBe(1);
});
