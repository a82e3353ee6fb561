/*
 * Builds and edits the store's menu on a delivery service, held as sections that contain
 * categories, which in turn contain items. Reading walks down this tree and adds names, prices,
 * stock and add-ons looked up among the store's own goods. Saving finds an item in the same tree
 * or creates it, with its category if needed, changes it in place and answers with the whole
 * listing.
 */
import { ok } from '../engine/responses';
import { showNumber } from '../engine/display';
import { flag } from '../engine/lists';
import { byId, findOr404 } from '../engine/relations';
import type { Call, Row } from '../engine/types';
import { nextLineId } from './paperwork';
import { fullName } from './productSearch';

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
 * Days count from 1, so 1 is Sunday and 7 is Saturday. A number outside that range falls back to
 * Sunday.
 */
export const dayName = (call: Call, day: number) => call.say(...(DAYS[day - 1] ?? DAYS[0]!));

const window = ({ time_id, start_time, end_time }: Row): Row => ({
  id: time_id,
  time_id,
  fstart_time: start_time,
  fend_time: end_time,
});

export const showDays = (call: Call, days: Row[]): Row[] =>
  days.map((row) => ({ ...row, fday: dayName(call, row.day), times: row.times.map(window) }));

export const periods = (call: Call) => showDays(call, call.rows('grabperiod'));

export const categories = (call: Call): Row[] =>
  call.rows('grabsection').flatMap((section) => section.categories);

/**
 * Returns the item objects held in the tree, not copies. saveMenu depends on this, as it changes
 * what it finds here directly.
 */
export function menus(call: Call): Row[] {
  return categories(call).flatMap((category) => category.menus);
}

/**
 * An amount that is missing or not a number is shown as 0.
 */
const money = (call: Call, amount: unknown) => `${call.store.currency_id} ${showNumber(Number(amount) || 0)}`;

/** All add-on groups or, given an item's `offered` add-ons, only the groups that contain one of them. */
export const addons = (call: Call, offered?: number[]): Row[] =>
  call.rows('grabaddon').flatMap((group) => {
    if (offered && !group.addon_items.some((item: Row) => offered.includes(item.id))) return [];
    // needed_items tells how many items the group lacks to reach its maximum choice: a maximum of
    // 3 with 2 items gives 1, and with 5 items it gives 0. The mark available_for_menu is added
    // only when a list of offered add-ons was passed.
    return {
      ...group,
      needed_items: Math.max(0, Number(group.selected_item_max) - group.addon_items.length),
      addon_items: group.addon_items.map((item: Row) => ({
        ...item,
        falias_price: money(call, item.alias_price),
        ...(offered && { available_for_menu: offered.includes(item.id) ? 1 : 0 }),
      })),
    };
  });

/** What the menu can sell. An id is unique only among goods of the same type. */
export const goods = (call: Call): Row[] => {
  const row = (type: string, name: string, { id, sell_price_pos }: Row) => ({
    id,
    type,
    name,
    sell_price_pos,
  });
  return [
    ...call.rows('product').map((product) => row('Product', product.name, product)),
    ...call
      .rows('productvariants')
      .map((variant) =>
        row('Variant', fullName(byId(call, 'product', variant.product_id)!, variant), variant),
      ),
    ...call.rows('productcombo').map((packet) => row('Packet', packet.name, packet)),
  ];
};

/**
 * Types not listed here, "Product" among them, are looked up in the product table.
 */
const TABLES: Record<string, string> = { Variant: 'productvariants', Packet: 'productcombo' };

export function showMenu(call: Call, menu: Row): Row {
  const sold = byId(call, TABLES[menu.product_type] ?? 'product', menu.product_id);
  // A variant has its own price, but its name, photo and stock figures are taken from the product
  // it belongs to.
  const product = menu.product_type === 'Variant' ? byId(call, 'product', sold?.product_id) : sold;
  // These defaults keep an item displayable when its product cannot be found: it then goes by its
  // alias name, with no photo and zero stock.
  const {
    name = menu.alias_name,
    photo_md = '',
    has_variant = 0,
    track_inventory = 0,
    stock_qty = 0,
    low_stock_alert = 0,
    hold_qty = 0,
  } = product ?? {};
  const original_price = sold?.sell_price_pos ?? 0;
  // The raw add-on ids are blanked because addon_group carries the full groups instead. The
  // commission is 20 percent of the alias price, so 25000 gives 5000.
  return {
    ...menu,
    addons: undefined,
    name,
    photo_md,
    falias_price: money(call, menu.alias_price),
    original_price: String(original_price),
    foriginal_price: money(call, original_price),
    fcommission_amount: money(call, Math.round(menu.alias_price * 0.2)),
    addon_group: addons(call, menu.addons),
    detail: {
      name,
      default_photo: photo_md,
      has_variant,
      track_inventory,
      stock_qty: String(stock_qty),
      low_stock_alert: String(low_stock_alert),
      hold_qty: String(hold_qty),
    },
  };
}

const HOUR = 3_600_000;
/**
 * Lengths in milliseconds. A "1h" pause begun at 10:00 is over at 11:00 exactly. A duration not
 * listed here never counts as elapsed, because comparing with undefined is false, so such a pause
 * lasts until isPause is cleared.
 */
const PAUSES: Record<string, number> = { '30min': HOUR / 2, '1h': HOUR, '24h': 24 * HOUR };

/** A timed pause ends by itself. */
const isPaused = ({ isPause, duration_pause, pause_start_date }: Row, now: string) =>
  isPause && !(Date.parse(now) - Date.parse(pause_start_date) >= PAUSES[duration_pause]!);

/**
 * The pause is worked out for the moment of the call and replaces the stored value in the answer
 * only. A section shows just the time windows it refers to, and days left without a window are
 * dropped.
 */
export const listing = (call: Call): Row => ({
  ...call.settings.grab,
  isPause: isPaused(call.settings.grab, call.db.now()) ? 1 : 0,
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

/** A category is either one of the store's product groups or exists by name on the partner's menu only. */
export function categoryFor(call: Call, section: Row, sent: Row | number | string): Row {
  // A bare number or text is taken as an id.
  const wanted: Row = typeof sent === 'object' ? sent : { id: sent };
  // A name, when sent, decides alone, and the id is compared only without one.
  const known = section.categories.find((row: Row) =>
    wanted.name ? row.name === wanted.name : String(row.id) === String(wanted.id),
  );
  if (known) return known;
  const own = byId(call, 'productgroup', wanted.origin_category_id ?? wanted.id);
  // The category counts as an alias unless a product group was found and the sender did not ask
  // for an alias.
  const category = {
    id: nextLineId(call),
    name: wanted.name ?? own?.name ?? 'Menu',
    is_alias: flag(wanted.is_alias) || !own ? 1 : 0,
    origin_category_id: own?.id ?? null,
    is_available: 1,
    menus: [],
  };
  // Adding it to the section itself makes a later entry with the same name find this category
  // instead of creating another.
  section.categories.push(category);
  return category;
}

/** Applies a save to an item's add-ons. Despite its name, `is_hide` 1 offers an add-on and 0 withdraws it. */
const offer = (before: number[], choices: Row[]) =>
  choices.reduce<number[]>((offered, { id, is_hide = 1 }) => {
    // Taking the id out first keeps it from being listed twice. From 4 and 7, withdrawing 7 and
    // offering 9 leaves 4 and 9.
    const others = offered.filter((one) => one !== Number(id));
    return flag(is_hide) ? [...others, Number(id)] : others;
  }, before);

/**
 * Turns the short codes of the form into the type names that goods and showMenu use. saveMenu
 * keeps a value that is not listed as it came.
 */
const TYPES: Record<string, string> = { P: 'Product', V: 'Variant', C: 'Packet' };

/** Each entry of `menu` updates an item, or adds a new one to its section and category. */
export const saveMenu = (call: Call) => {
  const { menu: entries, ...place } = call.body;
  // Accepts a single entry as well as a list. With no entry at all, the fields of the body itself
  // describe one item.
  for (const entry of [entries ?? {}].flat() as Row[]) {
    // Fields next to menu in the body apply to all entries, and an entry's own value wins. The
    // fields named here steer the save and are kept out of the plain copy below.
    const { id, group_id, category, addon_item, product_type, ...fields }: Row = { ...place, ...entry };
    // The tree is read again for each entry, so items added earlier in the same save are included.
    let menu = menus(call).find((row) => String(row.id) === String(id));
    if (!menu) {
      const section = findOr404(call, 'grabsection', group_id);
      menu = {
        id: nextLineId(call),
        description: '',
        formula_type: 1,
        is_percentage: 1,
        percentage: 0,
        amount: 0,
        is_available: 1,
        addons: [],
      } as Row;
      categoryFor(call, section, category ?? {}).menus.push(menu);
    }
    const { store_grabfood_id: _store, ...changes } = fields;
    // The type is written only when one was sent, so other changes leave it as it is.
    Object.assign(menu, changes, product_type && { product_type: TYPES[product_type] ?? product_type });
    // The choices adjust the current list, so add-ons that are not mentioned keep their state.
    if (addon_item) menu.addons = offer(menu.addons, addon_item);
  }
  return ok(listing(call));
};
