import type { StoreRecord } from '@/state/records';
import { toProductBody, type ProductLists } from './body';
import { productValues } from './fields';
import { targetStores } from './targetStores';
import { rebuildRows, variantLabel, withOptions, type VariantType } from './variants';

const lists: ProductLists = {
  groups: [
    { id: 1, name: 'Kopi' },
    { id: 2, name: 'Kopi' },
  ],
  brands: [{ id: 3, name: 'Senja' }],
  units: [{ id: 7, name: 'Gelas' }],
  collections: [],
  conditions: [],
};
const values = { ...productValues(), sellPrice: 100, sellPriceOnline: 80, stockQty: 5, lowStockAlert: 2 };
const bodyOf = (change: Partial<typeof values>, hasOnlineShop = true) =>
  toProductBody('plain', { ...values, ...change }, lists, { hasOnlineShop });

test.each([
  [
    'known names are sent with their ids',
    { group: 'Kopi', brand: 'Senja' },
    { product_group_id: 2, brand_id: 3 },
  ],
  [
    'a name in a different case counts as new',
    { group: 'kopi' },
    { product_group_name: 'kopi', product_group_id: undefined },
  ],
  ['a known unit is sent as its id', { measurementUnit: '7 - Gelas' }, { uom: 7 }],
  ['a custom unit is sent as typed', { measurementUnit: 'Gelas' }, { uom: 'Gelas' }],
  [
    'words are joined',
    { metaKeywords: ['a', 'b'], collections: ['c'] },
    { meta_keywords: 'a,b', collection_names: 'c' },
  ],
  ['untracked stock is sent as null', {}, { stock_qty: null, low_stock_alert: null, qty_fast_moving: null }],
  ['tracked stock', { trackInventory: 1 as const }, { stock_qty: 5, low_stock_alert: 2 }],
  ['the same price online', { sameSellPrice: 1 as const }, { sell_price: 100, sell_price_pos: 100 }],
])('%s', (_name, change, expected) => {
  const body: Record<string, unknown> = bodyOf(change);
  for (const [bodyKey, value] of Object.entries(expected))
    expect([bodyKey, body[bodyKey]]).toEqual([bodyKey, value]);
});

test('a store without an online shop keeps its own online price', () => {
  expect(bodyOf({ sameSellPrice: 1 }, false)).toMatchObject({ sell_price: 80, sell_price_pos: 100 });
});

describe('the stores of a save', () => {
  const stores = [10, 12, 15].map((store_id) => ({ store_id }) as StoreRecord);
  const [current, second, third] = stores as [StoreRecord, StoreRecord, StoreRecord];

  test.each([
    ['some', [third, second], stores, [0, '15,12', '15,12']],
    ['the open one', [current], stores, [0, '10', '10']],
    ['none, which means all', [], stores, [1, 10, '10,12,15']],
    ['all', stores, stores, [1, 10, '10,12,15']],
    ['none where one may not be changed', [], [current, third], [0, '10,15', '10,15']],
    ['all where one may not be changed', [third, current], [current, third], [0, '15,10', '15,10']],
    ['the open one while the others are unknown', [current], [], [0, '10', '10']],
  ])('%s', (_case, picked, offered, [to_allstore_id, to_store_id, storeIds]) => {
    expect(targetStores(picked, offered, stores, current)).toEqual({
      scope: { to_allstore_id, to_store_id },
      storeIds,
    });
  });

  test('the only one', () => {
    const { scope } = targetStores([current], [current], [current], current);
    expect(scope).toEqual({ to_allstore_id: 1, to_store_id: 10 });
  });
});

describe('variants', () => {
  const type = (type_name: string, ...options: string[]): VariantType => ({ type_name, options });
  const shown = (rows: { variant_types: string[]; price: number }[]) =>
    rows.map(({ variant_types, price }) => `${variant_types.join('/')} ${price}`).join(', ');

  test('duplicate options are skipped', () => {
    expect(withOptions(['S', 'M'], ['s', 'L', 'L'])).toEqual(['S', 'M', 'L']);
  });

  test('new combinations are inserted in order, and existing rows keep their values', () => {
    const colour = type('Colour', 'Red', 'Blue');
    const rows = rebuildRows([type('Size', 'S', 'M'), type('Cut'), colour], [], { price: 0 });
    expect(shown(rows)).toBe('S/Red 0, S/Blue 0, M/Red 0, M/Blue 0');
    rows[1]!.price = 9;
    const more = rebuildRows([type('Size', 'S', 'L'), colour], rows, { price: 1 });
    expect(shown(more)).toBe('S/Red 0, S/Blue 9, L/Red 1, L/Blue 1');
    expect(rebuildRows([type('Size')], more, { price: 0 })).toEqual([]);
  });

  test('a type without options has no part in the names, and none in the label', () => {
    const types = [type('Size'), type('Colour', 'Red')];
    expect(shown(rebuildRows(types, [], { price: 0 }))).toBe('Red 0');
    expect(variantLabel(types)).toBe('Colour');
  });

  test('a removed combination stays away when an option is added', () => {
    const before = [type('Size', 'S', 'M')];
    const rows = rebuildRows(before, [], { price: 0 }).slice(1);
    expect(shown(rebuildRows([type('Size', 'S', 'M', 'L')], rows, { price: 0 }, before))).toBe('M 0, L 0');
  });
});
