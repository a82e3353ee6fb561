import type { Row } from '../engine/types';
import { client, outside, signIn } from '../testing/client';

const NAME = 'Croissant Original';

test('a packet keeps its units, and its saves reach the chosen stores', () => {
  const here = client();
  const there = client(here.data.get('store', 102).url_id, here.data);
  const search = ({ ask }: typeof here): Row[] => ask('GET', `/productvariantsearch2?search=${NAME}`);
  for (const store of [there, here])
    store.ask('POST', '/productuom', {
      product_id: search(store)[0]!.id,
      uom_id: 'BOX',
      uom_name: 'Kotak',
      converter: 6,
    });
  const [piece, box] = search(here) as [Row, Row];
  function linesIn({ ask }: typeof here) {
    const [{ id }] = ask('GET', '/productcombo?search=Paket Sore');
    const { name, items } = ask('GET', `/productcombo/${id}`);
    return [name, ...items.data.map((part: Row) => `${part.qty} ${part.uom_name} ${part.product_name}`)];
  }

  const both = { to_store_id: '101,102' };
  const goods = ({ product_id, product_uom }: Row) => ({ items: product_id, product_uom_id: product_uom.id });
  const { id } = here.ask('POST', '/productcombo', { name: 'Paket Sore', ...goods(piece), ...both });
  here.ask('PUT', `/productcombo/${id}`, { name: 'Paket Sore Besar', ...both });
  const [first, second] = here.ask('POST', '/productcombo/additem', { id, ...goods(box), ...both }).items
    .data;
  here.ask('POST', '/productcombo/updateitem', { id, pk: second.id, qty: 2, ...both });
  here.ask('POST', '/productcombo/removeitem', { id, pk: first.id, ...both });
  here.ask('POST', '/productcombo/updateitem', { id, pk: second.id, qty: 3, to_store_id: '101' });

  expect(linesIn(here)).toEqual(['Paket Sore Besar', `3 Kotak ${NAME}`]);
  expect(linesIn(there)).toEqual(['Paket Sore Besar', `2 Kotak ${NAME}`]);

  here.ask('POST', '/productcombo', { name: 'Paket Cabang', ...goods(piece), to_store_id: '102' });
  expect([here, there].map(({ ask }) => ask('GET', '/productcombo?search=Paket Cabang').length)).toEqual([
    0, 1,
  ]);
});

test('the packets and deposit settings of a foreign store are refused', () => {
  const { data, send } = client();
  const memberships = data.rows('membership');
  memberships.splice(0, Infinity, ...memberships.filter(({ store_id }) => store_id !== 102));
  const storeless = outside(data, signIn(data).access_token);
  const responses = [
    send('GET', '/productcombo/copyfromstore/102'),
    send('POST', '/productcombo/cloneproductcombofromstore', { store_id: 102, product_combo_id: '1' }),
    storeless('GET', '/api/store-detail/102'),
    storeless('POST', '/api/on-hold-balance', { keyword: data.get('store', 102).url_id, on_hold_balance: 1 }),
  ];
  expect(responses.map(({ status }) => status)).toEqual([403, 403, 403, 403]);
});
