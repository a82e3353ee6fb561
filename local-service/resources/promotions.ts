/*
 * Defines vouchers, sales discounts and promotions as three tables built on one base set of rules,
 * plus a route that clones entries from another store. On the way in, read functions bring request
 * fields to the stored names; on the way out, show functions turn id lists into records with
 * names. Vouchers and discounts keep their lists as ids, whereas a promotion keeps its items with
 * names and quantities in `scopes`.
 */
import { ok } from '../engine/responses';
import { special, table, type TableRules } from '../engine/declare';
import { showNumber } from '../engine/display';
import { flag, idList } from '../engine/lists';
import { byId, findOr404 } from '../engine/relations';
import { callIn } from '../engine/scope';
import { Refusal, type Call, type Row } from '../engine/types';
import { fullName, resolveRef } from './productSearch';

/** Maps each of a promotion's scope lists to the table of its entries. */
const LISTS: Record<string, string> = {
  valid_product_groups: 'productgroup',
  valid_brands: 'brand',
  valid_for_brands: 'brand',
  valid_brand: 'brand',
  valid_product_combos: 'productcombo',
  valid_customers: 'customer',
  valid_for_customers: 'customer',
  valid_customer_types: 'customertype',
  valid_for_customer_types: 'customertype',
};

const entry = (call: Call, name: string, id: unknown): Row | undefined => {
  if (name !== 'valid_products') return byId(call, LISTS[name]!, id as string);
  // Products are the exception because their ids can name a variant, as in "12|34". The id goes
  // back as it was stored, so a client can send it again.
  const found = resolveRef(call, id);
  return found && { id, name: fullName(found.product, found.variant) };
};

/** Requests send ids as "5,6"; responses expand them to records with names. */
const withNames = (row: Row, call: Call): Row => {
  const shown: Row = {};
  for (const name of ['valid_products', ...Object.keys(LISTS)]) {
    // Lists absent from the row stay absent. Ids that match no record are dropped, because flatMap
    // flattens the empty array away.
    if (name in row)
      shown[name] = idList(row[name])
        .flatMap((id) => entry(call, name, id) ?? [])
        .map(({ id, name: title }) => ({ id, name: title }));
  }
  return shown;
};

/**
 * Both aliases are checked for undefined, not for emptiness: an empty list has to replace the
 * stored one, while an alias that was not sent must not.
 */
const renamed = ({ valid_for_customer_types, valid_for_customers, ...fields }: Row): Row => ({
  ...fields,
  ...(valid_for_customer_types === undefined ? {} : { valid_customer_types: valid_for_customer_types }),
  ...(valid_for_customers === undefined ? {} : { valid_customers: valid_for_customers }),
});

/** A request sends either `expiry_date` or `no_expiry`. */
const withEnd = ({ no_expiry, expiry_date = null }: Row): Row =>
  flag(no_expiry) ? { no_expiry: 1, expiry_date: null } : { no_expiry: 0, expiry_date };

const fieldsOf = (body: Row): Row => ({ ...renamed(body), ...withEnd(body) });

const discountTexts = ({ discount_percent, discount_amount }: Row): Row => {
  const percent = `${showNumber(discount_percent || 0)}%`;
  // `discount` is the amount unless that is zero or empty: amount 0 with percent 10 gives 10.
  return { fdiscount_percent: percent, fdiscount: percent, discount: discount_amount || discount_percent };
};

const discount: TableRules = {
  search: ['title', 'code'],
  sort: '-id',
  ignore: ['store', 'store_id'],
  anyStore: true,
  show: (row, call) => ({ ...withNames(row, call), ...discountTexts(row) }),
  read: fieldsOf,
};

const voucher: TableRules = {
  ...discount,
  read: (body, call, before) => {
    if (!body.code || !body.title)
      throw new Refusal(422, call.say('Kode dan judul harus diisi', 'The code or the title is missing'));
    // A voucher being edited is left out of the check, or it could not be saved with its own code.
    // On creation `before` is undefined, so all rows count.
    if (call.rows('discountvoucher').some(({ id, code }) => code === body.code && id !== before?.id))
      throw new Refusal(422, call.say('Kode ini sudah dipakai', 'This code is already in use'));
    return { usage: before?.usage ?? 0, ...fieldsOf(body) };
  },
};

/** Required and free items are sent in separate lists, each row with a quantity. */
const SCOPES: [list: string, body: string, id: string][] = [
  ['free_products', 'group-promo_free_product_id', 'promo_free_product_id'],
  ['valid_products', 'group-promo_buy_product', 'promo_buy_product_id'],
  ['valid_product_groups', 'group-promo_buy_product_group_id', 'promo_buy_product_group_id'],
  ['valid_products_combos', 'group-promo_buy_product_combo_id', 'promo_buy_product_combo_id'],
  ['valid_brand', 'group-promo_buy_brand_id', 'promo_buy_brand_id'],
];

const ALL_DAY = { promo_start_time: '00:00:00', promo_end_time: '23:59:00' };

/**
 * "09:30" becomes "09:30:00". A time that already has seconds does not match, so it is left out
 * here and the value sent stands.
 */
const withSeconds = (body: Row): Row =>
  Object.fromEntries(
    ['promo_start_time', 'promo_end_time']
      .filter((name) => /^\d\d:\d\d$/.test(body[name]))
      .map((name) => [name, `${body[name]}:00`]),
  );

/** The column that the list filter searches for the names in a scope list. */
const columnOf = (list: string) => `all_${list === 'valid_customers' ? 'valid_customer' : list}_name`;

const promotion: TableRules = {
  ...discount,
  show: (row, call) => {
    const { valid_customers, valid_customer_types } = withNames(row, call);
    const lists: Record<string, Row[]> = {
      valid_customers,
      valid_customer_types,
      ...Object.fromEntries(SCOPES.map(([list]) => [list, row.scopes[list] ?? []])),
    };
    const names = Object.entries(lists).map(([list, rows = []]) => [
      columnOf(list),
      rows.map(({ name }) => name).join(', '),
    ]);
    return { ...lists, ...Object.fromEntries(names), scopes: undefined };
  },
  read: (body, call, before) => {
    if (!body.title) throw new Refusal(422, call.say('Judul harus diisi', 'The title is missing'));
    const scopes: Row = {};
    const fields = fieldsOf(body);
    for (const [list, name, id] of SCOPES) {
      // An entry may use the long column names or plain id and qty; for valid_products the long
      // ones are promo_buy_product_id and promo_buy_product_id_qty. A list that was not sent
      // becomes empty, on an update too.
      scopes[list] = (fields[name] ?? []).map((row: Row) => ({
        id: row[id] ?? row.id,
        name: row.name,
        qty: row[`${id}_qty`] ?? row.qty,
      }));
      delete fields[name];
    }
    // Only a new promotion gets empty customer lists; on an update, lists left out must not be
    // overwritten.
    const nobody = before ? {} : { valid_customers: [], valid_customer_types: [] };
    const hours = flag(fields.active24h) ? ALL_DAY : withSeconds(fields);
    return { ...nobody, ...fields, ...hours, scopes };
  },
};

const KINDS: Record<string, string> = {
  discount: 'discountvoucher',
  sales: 'discountsales',
  promotion: 'promosi-pos',
};

export const promotions = [
  table('/discountvoucher', voucher),
  table('/discountsales', discount),
  table('/promosi-pos', promotion),
  special('POST /clonediscountfromstore', (call) => {
    const { store_id, discount_id, type_voc } = call.body;
    const name = KINDS[type_voc] ?? 'discountvoucher';
    const source = callIn(call.db.get('store', store_id), call);
    // structuredClone keeps nested lists such as scopes from being shared by the two entries, and
    // `id: undefined` keeps the source's id off the copy.
    for (const id of idList(discount_id))
      call.db.insert(name, { ...structuredClone(findOr404(source, name, id)), id: undefined }, call.store);
    return ok({});
  }),
];
