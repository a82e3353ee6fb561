import { JAKARTA } from '@/platform/ui/mapTypes';
import { movedRegion } from '../map/moved';
import { tokenOf } from './captcha';
import { addPick } from '../pickers/picks';
import { groupsOf, isPicked, type PickedGoods } from './productPick';
import { toggleSort, type SortType } from './sorting';

test('each further press on a column reverses the order; another column starts ascending', () => {
  const orders: string[] = [];
  let order: SortType | undefined;
  for (const column of ['date', 'date', 'date', 'name', 'date']) {
    order = toggleSort(order, column);
    orders.push(`${order.sort_column} ${order.sort_type}`);
  }
  expect(orders).toEqual(['date asc', 'date desc', 'date asc', 'name asc', 'date asc']);
});

test('only a token counts as a captcha result', () => {
  expect(['03AGdBq2', 'cancel', 'expired', 'error', 'error: timeout\nof it', ''].map(tokenOf)).toEqual([
    '03AGdBq2',
    ...Array(5).fill(undefined),
  ]);
});

test('duplicates are detected by the given id field, whether number or string', () => {
  const first: { id: number; product_id: number | string } = { id: 1, product_id: '7' };
  expect(addPick([first], { id: 2, product_id: 7 }, 'product_id')).toEqual([first]);
  expect(addPick([first], { id: 2, product_id: 7 }, 'id')).toHaveLength(2);
});

test('a product can be added to an order once per unit', () => {
  const goods = (product_id: string, unit?: number) =>
    ({ id: 1, product_id, name: 'Kopi', product_uom: unit ? { id: unit } : null }) as PickedGoods;
  const order = [goods('7|1', 10)];
  expect(isPicked(order, goods('7|1', 10))).toBe(true);
  expect(isPicked(order, goods('7|1', 11))).toBe(false);
  expect(isPicked(order, goods('7|1'))).toBe(true);
  expect(isPicked(order, goods('7|2', 10))).toBe(false);
});

test('a bundle group lists its default choice first', () => {
  const entry = (id: number, children?: object[]) => ({
    id,
    product_name: `P${id}`,
    children: { data: children ?? [] },
  });
  const [group] = groupsOf({ items: { data: [entry(1, [entry(2), entry(3)])] } } as never);
  expect(group?.product.id).toBe(1);
  expect(group?.products.map(({ id }) => id)).toEqual([1, 2, 3]);
  expect(groupsOf({})).toEqual([]);
});

test('an unmoved map reports no region, with or without an initial one', () => {
  const monas = { latitude: -6.1754, longitude: 106.8272, latitudeDelta: 0.025, longitudeDelta: 0.025 };
  const shown = { ...monas, latitude: -6.17540000001, latitudeDelta: 0.03 };
  expect(movedRegion(monas, shown)).toBeUndefined();
  expect(movedRegion(undefined, { ...JAKARTA, latitude: -6.2001, latitudeDelta: 0.6 })).toBeUndefined();
  expect(movedRegion(undefined, shown)).toBe(shown);
  expect(movedRegion(monas, { ...monas, longitude: 106.828 })).toMatchObject({ longitude: 106.828 });
});
