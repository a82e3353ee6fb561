/*
 * Shows and changes a store's menu on a delivery partner. The stored sections hold categories, and
 * these hold the menu items; reading lays product data, add-ons and opening times over copies of
 * them. saveMenu instead works on the stored objects that `menus` and categoryFor hand out, then
 * answers the whole listing anew.
 */
import { ok } from '../engine/answers';
import { showNumber, withTexts } from '../engine/display';
import { flag } from '../engine/lists';
import { byId, need } from '../engine/relations';
import type { Call, Row } from '../engine/types';
import { nextLineId } from './paperwork';
import { fullName, resolveRef } from './productSearch';

const DAYS: [string, string][] = [
  ['Minggu', 'Sunday'],
  ['Senin', 'Monday'],
  ['Selasa', 'Tuesday'],
  ['Rabu', 'Wednesday'],
  ['Kamis', 'Thursday'],
  ['Jumat', 'Friday'],
  ['Sabtu', 'Saturday'],
];

/**
 * Days count from 1, so 1 is Sunday and 7 Saturday; a number outside that range also reads as
 * Sunday.
 */
const dayName = (call: Call, day: number) => call.say(...(DAYS[day - 1] ?? DAYS[0]!));

const window = ({ time_id, start_time, end_time }: Row): Row => ({
  id: time_id,
  time_id,
  fstart_time: start_time,
  fend_time: end_time,
});

export const periods = (call: Call): Row[] =>
  call
    .rows('grabperiod')
    .map((row) => ({ ...row, fday: dayName(call, row.day), times: row.times.map(window) }));

/**
 * These are the stored objects, not copies; saveMenu relies on that to change an item found
 * through `menus`.
 */
export const categories = (call: Call): Row[] =>
  call.rows('grabsection').flatMap((section) => section.categories);

export function menus(call: Call): Row[] {
  return categories(call).flatMap((category) => category.menus);
}

/**
 * `hidden` is matched strictly, so it must hold ids of the same type as the items'.
 */
export const addons = (call: Call, hidden: number[] = []): Row[] =>
  call.rows('grabaddon').map((group) => ({
    ...group,
    addon_items: group.addon_items.map((item: Row) => ({
      ...item,
      falias_price: showNumber(item.alias_price),
      available_for_menu: hidden.includes(item.id) ? 0 : 1,
    })),
  }));

export function showMenu(call: Call, menu: Row): Row {
  const product = byId(call, 'product', menu.product_id);
  // The defaults fill in for a missing product or an undefined field, but a null from the product
  // stays null. The product's name goes before the alias.
  const {
    name = menu.alias_name,
    photo_md = '',
    has_variant = 0,
    track_inventory = 0,
    stock_qty = 0,
    low_stock_alert = 0,
    hold_qty = 0,
  } = product ?? {};
  const original_price = product?.sell_price_pos ?? 0;
  // With an alias_price of 25000 the commission is 5000, and withTexts adds fcommission_amount as
  // "5,000". It does not reach into `detail`, because it follows lists but not single objects.
  return withTexts({
    ...menu,
    hidden_addons: undefined,
    name,
    photo_md,
    original_price,
    commission_amount: Math.round(menu.alias_price * 0.2),
    addon_group: addons(call, menu.hidden_addons),
    detail: {
      name,
      default_photo: photo_md,
      has_variant,
      track_inventory,
      stock_qty: String(stock_qty),
      low_stock_alert: String(low_stock_alert),
      hold_qty: String(hold_qty),
    },
  });
}

/**
 * A day stays in a section only if at least one of its times is among the section's own.
 */
export const listing = (call: Call): Row => ({
  ...call.settings.grab,
  group_menu: call.rows('grabsection').map((section) => ({
    ...section,
    days_available: periods(call)
      .map((row) => ({
        day_id: row.day,
        day_name: row.fday,
        times: row.times.filter((time: Row) => section.times.includes(time.time_id)),
      }))
      .filter((row) => row.times.length),
    categories: section.categories.map((category: Row) => ({
      ...category,
      menus: category.menus.map((menu: Row) => showMenu(call, menu)),
    })),
  })),
});

/** A category is one of the store's own, or has a name of its own on the partner's menu. */
export function categoryFor(call: Call, section: Row, sent: Row | number | string): Row {
  // A bare value counts as an id. An id or a name that the section already has gives back that
  // category, so nothing is added twice.
  const wanted: Row = typeof sent === 'object' ? sent : { id: sent };
  const known = section.categories.find(
    (row: Row) => String(row.id) === String(wanted.id) || row.name === wanted.name,
  );
  if (known) return known;
  // With a product group of the store behind it, the category borrows the group's name unless one
  // was sent, and is no alias.
  const own = byId(call, 'productgroup', wanted.origin_category_id ?? wanted.id);
  const category = {
    id: nextLineId(call),
    name: wanted.name ?? own?.name ?? 'Menu',
    is_alias: own ? 0 : 1,
    origin_category_id: own?.id ?? null,
    is_available: 1,
    menus: [],
  };
  section.categories.push(category);
  return category;
}

const TYPES: Record<string, string> = { P: 'Product', V: 'Variant', C: 'Combo' };

/** Each entry of `menu` changes an item, or puts a new one into its section and category. */
export const saveMenu = (call: Call) => {
  // The body may hold a list, a single entry, or be the entry itself; `flat` makes a list of each.
  // `group_id` and `category` are taken out here and serve only new items, so an edit does not
  // move an item.
  for (const { id, group_id, category, addon_item, product_type, ...fields } of [
    call.body.menu ?? call.body,
  ].flat() as Row[]) {
    let menu = menus(call).find((row) => String(row.id) === String(id));
    if (!menu) {
      // An unknown section refuses the request before this item is made, but entries handled
      // earlier in the loop stay saved.
      const section = need(call, 'grabsection', group_id);
      const found = resolveRef(call, fields.product_id);
      // Starting values, which the sent fields overwrite below. The price is the variant's if
      // there is one, else the product's, else 0.
      menu = {
        id: nextLineId(call),
        alias_name: found ? fullName(found.product, found.variant) : '',
        alias_price: (found?.variant ?? found?.product)?.sell_price_pos ?? 0,
        description: '',
        formula_type: 1,
        is_percentage: 1,
        percentage: 0,
        amount: 0,
        is_available: 1,
        hidden_addons: [],
      } as Row;
      // The same object goes into the category, so the changes assigned below reach the stored
      // menu.
      categoryFor(call, section, category ?? {}).menus.push(menu);
    }
    const { store_grabfood_id: _store, ...changes } = fields;
    // "V" is stored as "Variant", a code not in TYPES as it came; without a product_type the old
    // one stays.
    Object.assign(menu, changes, product_type && { product_type: TYPES[product_type] ?? product_type });
    if (addon_item)
      menu.hidden_addons = addon_item
        .filter((item: Row) => !flag(item.is_hide))
        .map((item: Row) => Number(item.id));
  }
  return ok(listing(call));
};
