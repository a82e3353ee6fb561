/*
 * Serves customers with their types, reviews, deposits and loyalty points, and the suppliers. Most
 * of it is declared as tables whose hooks add looked-up names and sums when a row is shown and
 * adjust the fields when one is saved. Deposit balances near or past expiry are worked out from
 * the deposit transactions on each read. The deposit and loyalty settings belong to a store, and
 * handlers that name a store switch to a call for that store before they touch its settings.
 */
import { ok } from '../engine/responses';
import { settings, special, table, view, type TableRules } from '../engine/declare';
import { flag, idList, sum } from '../engine/lists';
import { byId, grouped, findOr404 } from '../engine/relations';
import { callIn, ownStore } from '../engine/scope';
import { Refusal, type Call, type Row } from '../engine/types';
import { fullName, resolveRef } from './productSearch';

/** The remaining balance of a customer's deposits with the given expiry status. */
const depositLeft = (customer: Row, call: Call, status: string) =>
  sum(
    (grouped(call, 'customerdeposittransaction', 'customer_id').get(customer.id) ?? []).filter(
      ({ transaction_type, expired_status }) => transaction_type === 'D' && expired_status === status,
    ),
    (row) => row.deposit_amount - row.use_deposit_amount,
  );

const customer: TableRules = {
  search: ['name', 'phone', 'email', 'code', 'company'],
  sort: '-id',
  // The label drops an empty name or phone before joining, so no loose dash remains. Status "2"
  // selects deposits about to expire and "1" those already expired.
  show: (row, call) => ({
    customer_type_name: byId(call, 'customertype', row.customer_type_id)?.name ?? '',
    customer_text: [row.name, row.phone].filter(Boolean).join(' - '),
    is_no_expiry: row.expiry_date ? 0 : 1,
    deposit_soon_expiry_balance: depositLeft(row, call, '2'),
    deposit_expiry_balance: depositLeft(row, call, '1'),
  }),
  read: (body, call, before) => {
    // Only a new customer must have a name, since a change may send just a few fields.
    if (!before && !body.name) throw new Refusal(422, call.say('Nama harus diisi', 'The name is missing'));
    // Takes the password out, so that it is not among the fields handed on for saving.
    const { password: _password, ...fields } = body;
    // The starting balances come first, so values sent with a new customer replace them. A change
    // gets no defaults, which would reset its balances to 0.
    return { ...(before ? {} : { balance_points: 0, deposit_balance: 0, photo_md: '' }), ...fields };
  },
};

/**
 * Names must be separated by exactly one space, because a second one would produce an empty name
 * in the list.
 */
const LOYALTY =
  'with_lpoint use_new_version_lpoint lpoint_redeem_point lpoint_redeem_amount lpoint_redeem_discount_pct valid_all_customer_types valid_customer_types lpoint_earn_by_order_amount lpoint_earn_points lpoint_earn_spend_amount lpoint_earn_multipliable'.split(
    ' ',
  );

const loyalty = {
  // The setting holds ids of customer types, and the answer carries the full rows in their place.
  show: (record: Row, call: Call) => ({
    ...record,
    valid_customer_types: idList(record.valid_customer_types).map((id) =>
      findOr404(call, 'customertype', id),
    ),
  }),
  saved: (_changed: Row, call: Call) => {
    // The store record has its own copy of this switch, which must follow each save of the
    // settings.
    call.store.with_lpoint = flag(call.settings.with_lpoint);
  },
};

const soon: TableRules = {
  under: 'customer_id',
  search: ['transaction_no'],
  sort: '-transaction_time',
  ignore: ['id', 'expire_soon', 'expired'],
  // Without expire_soon, all deposits pass, whatever expired says. Once it is present, expired=1
  // selects status "1", otherwise expire_soon=1 selects "2", and other values select "0".
  where: (row, { query: { expired, expire_soon } }) =>
    row.transaction_type === 'D' &&
    (expire_soon === undefined ||
      row.expired_status === (expired === '1' ? '1' : expire_soon === '1' ? '2' : '0')),
};

/** The deposit settings are read and saved without a store in the path. */
const depositSettings = ({ settings: record, store }: Call) =>
  ok({
    ...store,
    is_deposit_active: record.is_deposit_active,
    on_hold_deposit_rate: record.on_hold_deposit_rate,
  });

export const customers = [
  table('/customer', customer),
  table('/customertype', {
    ignore: ['show_total_customer'],
    // Counted on each read from the customers themselves, with 0 for a type nobody has.
    show: (row, call) => ({
      total_customer: grouped(call, 'customer', 'customer_type_id').get(row.id)?.length ?? 0,
    }),
  }),
  table('/customerreview', {
    search: ['customer_name', 'product_name', 'comment'],
    sort: '-created_time',
    show: (row, call) => ({
      customer_name: byId(call, 'customer', row.customer_id)?.name ?? '',
      product_name: byId(call, 'product', row.item_id)?.name ?? '',
    }),
  }),
  table('/customerloyaltypoints', { under: 'customer_id', search: ['order_no'], sort: '-earned_date' }),
  special('GET /customersearchparams', (call) => ok(call.rows('customertype'))),
  special('GET /generalsetting/lastcustomerno', (call) =>
    ok({ last_customer_no: call.rows('customer').at(-1)?.code ?? 'C0000' }),
  ),

  table('/supplier', { search: ['name', 'phone', 'email', 'contact_person'], sort: '-id' }),
  view('/suppliersearchable', 'supplier', { search: ['name'] }),

  table('/masterdeposit', { sort: '-id' }),
  table('/customerdeposittransaction', {
    under: 'customer_id',
    search: ['transaction_no'],
    sort: '-transaction_time',
    ignore: ['id'],
  }),
  view('/customerexpiresoondeposittransaction', 'customerdeposittransaction', soon),
  special('GET /store-detail/{id}', (call) => depositSettings(callIn(ownStore(call, call.id), call))),
  special('POST /on-hold-balance', (call) => {
    // The keyword is compared with the url_id of the stores, not with their id or name.
    const { keyword, on_hold_balance, is_deposit_active } = call.body;
    const store = call.db.rows('store').find((row) => row.url_id === keyword);
    if (!store) throw new Refusal(404, call.say('Toko tidak ditemukan', 'Store not found'));
    // The change must reach the settings of the store that was found, which need not be the store
    // of the incoming call.
    const there = callIn(ownStore(call, store.id), call);
    // Testing for undefined lets a rate of 0 be saved, while a field that was not sent keeps its
    // value.
    if (on_hold_balance !== undefined) there.settings.on_hold_deposit_rate = Number(on_hold_balance);
    if (is_deposit_active !== undefined) there.settings.is_deposit_active = flag(is_deposit_active);
    return depositSettings(there);
  }),

  settings('/loyaltypoint', LOYALTY, loyalty),
  table('/loyaltypointredeem', {
    show: (row, call) => {
      // The one reference can stand for a product or a variant. A reward without such a reference
      // gets an empty product name.
      const free = resolveRef(call, row.merge_product_id);
      return {
        type_name:
          row.type === 'P' ? call.say('Produk gratis', 'Free product') : call.say('Diskon', 'Discount'),
        product_name: free ? fullName(free.product, free.variant) : '',
      };
    },
    // The form sends product_id but the row keeps it as merge_product_id. The key is left out when
    // nothing was sent, so that a partial change does not blank the stored reference.
    read: ({ product_id, ...fields }) => ({
      ...fields,
      ...(product_id === undefined ? {} : { merge_product_id: product_id }),
    }),
  }),
];
