/*
 * Builds the notification feed from the store's current rows and declares the endpoints for
 * message templates and Twilio settings. The feed is not stored: a request filters products,
 * orders, customers and stock documents anew and puts the results into named groups. Stock groups
 * go through stockItems, transfers and incoming stock through document, and both word the age of
 * an entry with ago. Message templates can be edited but not created.
 */
import { ok } from '../engine/responses';
import { DAY, showDate } from '../engine/dates';
import { settings, special, table, type TableRules } from '../engine/declare';
import { flag, sum } from '../engine/lists';
import { byId, grouped } from '../engine/relations';
import { Refusal, type Call, type Row } from '../engine/types';

const LONGEST = 20;

/** "2 hari lalu", "2 days ago". */
function ago(call: Call, time: string): string {
  // The space becomes a T so that the stored time parses as ISO local time. Full days count: 47
  // hours give 1, shown as "Yesterday" in English. A time in the future gives a negative number
  // and falls under today.
  const days = Math.floor((call.db.clock().getTime() - new Date(time.replace(' ', 'T')).getTime()) / DAY);
  if (days < 1) return call.say('Hari ini', 'Today');
  return call.say(`${days} hari lalu`, days === 1 ? 'Yesterday' : `${days} days ago`);
}

/**
 * The count is taken before the cut, so 25 items report 25 while 20 are sent.
 */
const group = (tipe: string, items: Row[]) => ({
  tipe,
  count: items.length,
  items: items.slice(0, LONGEST).map((item) => ({ ...item, tipe })),
});

/**
 * Stock 3 with an alert level of 5 is low. Zero belongs to out, so no item is in both lists, and a
 * row without an alert level is never low.
 */
const low = (row: Row) => row.stock_qty > 0 && row.stock_qty <= (row.low_stock_alert || 0);
const out = (row: Row) => row.stock_qty <= 0;

/** Low-stock and out-of-stock items, each with the time of its last movement. */
function stockItems(call: Call, rows: Row[], ofVariant: boolean): Row[] {
  // Movements are grouped by product, so a variant shows the last movement of its product as a
  // whole. at(-1) is the newest one as long as the ledger rows are kept in time order; a product
  // without movements falls back to its publishing date.
  const moves = grouped(call, 'stockledger', 'product_id');
  return rows.map((row) => {
    const product = ofVariant ? byId(call, 'product', row.product_id)! : row;
    const time: string = moves.get(product.id)?.at(-1)?.time ?? `${product.published_date} 08:00:00`;
    return {
      id: row.id,
      message: call.say(`Sisa stok ${row.stock_qty}`, `${row.stock_qty} left`),
      time_diff: ago(call, time),
      details: {
        product_id: product.id,
        product_name: product.name,
        item_name: ofVariant ? `${product.name} - ${row.name}` : product.name,
        photo_xs: row.photo_xs,
        // The app sorts by this field and parses English months only.
        fmodified_time: showDate(time, 'en'),
      },
    };
  });
}

function notifications(call: Call) {
  const stocked = call.rows('product').filter((row) => Number(row.track_inventory) === 1);
  // A product with variants is left out here and represented by its variants, so its stock is not
  // reported twice.
  const plain = stocked.filter((row) => !row.has_variant);
  const variants = stocked
    .filter((row) => row.has_variant)
    .flatMap((row) => grouped(call, 'productvariants', 'product_id').get(row.id) ?? []);
  const week = call.db.clock().getTime() - 7 * DAY;
  const orders = call.rows('order').filter((row) => row.status === 'P');
  const customers = call
    .rows('customer')
    .filter((row) => new Date(String(row.created_time).replace(' ', 'T')).getTime() > week);
  const expired = call.rows('expiredstock');

  // An open document counts its whole quantity as still outstanding: lines of 2 and 3 give a
  // difference of 5, while a closed one gives 0.
  const document = (row: Row, message: string, lines: Row[], open: boolean): Row => {
    const qty = sum(lines, (line) => Number(line.qty));
    const time = row.posted_time ?? `${row.date} 09:00:00`;
    return {
      id: row.in_out_id ?? row.id,
      message,
      time_diff: ago(call, time),
      details: {
        date_time_posting: time,
        date_time_received: row.ref_date ? `${row.ref_date} 10:00:00` : null,
        total_qty_send: qty,
        total_qty_difference: open ? qty : 0,
      },
    };
  };
  const transfers = call.rows('stockinoutstransfer');
  const incoming = call.rows('stockinouts').filter((row) => row.type === 'I');
  const message = (id: string, en: string, name: string) => `${call.say(id, en)} ${name}`;

  // Orders, new customers and expiring stock are summed up in a single entry, so 12 pending orders
  // give a count of 1 and the number 12 in the message. An empty array keeps the group in the
  // reply with a count of 0.
  return ok([
    group(
      'openorder',
      orders.length
        ? [
            {
              id: orders[0]!.id,
              message: call.say(
                `${orders.length} pesanan menunggu diproses`,
                `${orders.length} orders wait to be processed`,
              ),
            },
          ]
        : [],
    ),
    group(
      'customer',
      customers.length
        ? [
            {
              id: customers[0]!.id,
              message: call.say(
                `${customers.length} pelanggan baru minggu ini`,
                `${customers.length} new customers this week`,
              ),
            },
          ]
        : [],
    ),
    group(
      'expired_stock',
      expired.length
        ? [
            {
              id: expired[0]!.id,
              message: call.say(
                `${expired.length} produk mendekati kedaluwarsa`,
                `${expired.length} products expire soon`,
              ),
            },
          ]
        : [],
    ),
    group('runs_out_product_variant_stock', stockItems(call, variants.filter(out), true)),
    group('running_low_product_variant_stock', stockItems(call, variants.filter(low), true)),
    group('runs_out_product_stock', stockItems(call, plain.filter(out), false)),
    group('running_low_product_stock', stockItems(call, plain.filter(low), false)),
    group(
      'staff_inventory',
      call.rows('staffnote').map((note) => ({
        ...note,
        time_diff: ago(call, note.time),
        details: { photo_xs: byId(call, 'product', note.product_id)?.photo_xs },
      })),
    ),
    group(
      'pending_received_stock_in',
      incoming
        .filter((row) => row.status === 'D')
        .map((row) =>
          document(
            row,
            message('Stok masuk menunggu diposting:', 'Incoming stock waits to be posted:', row.trans_no),
            row.items,
            true,
          ),
        ),
    ),
    group(
      'outstanding_stock_transferred',
      transfers
        .filter((row) => row.ref_status === 'D')
        .map((row) =>
          document(
            row,
            message('Transfer belum diterima:', 'Transfer not yet received:', row.trans_no),
            row.itemsref,
            true,
          ),
        ),
    ),
    group(
      'posted_received_stock_in',
      incoming
        .filter((row) => row.status === 'P')
        .slice(-3)
        .map((row) =>
          document(
            row,
            message('Stok masuk diposting:', 'Incoming stock posted:', row.trans_no),
            row.items,
            false,
          ),
        ),
    ),
  ]);
}

/** The list returns the message types; the detail adds their texts. */
const template = (kind: 'email' | 'sms'): TableRules => ({
  perPage: 100,
  read: (body, call, before) => {
    // There is no earlier row when one is being created, and that is refused; edits pass through
    // unchanged.
    if (!before)
      throw new Refusal(405, call.say('Jenis pesan sudah tetap', 'The kinds of message are fixed'));
    return body;
  },
  // words and english are blanked so that the raw text pairs do not reach the reply. The pair in
  // the caller's language goes out under names built from kind.
  show: (row, call) => {
    const [name, description] = call.language === 'id' ? row.words : row.english;
    return {
      words: undefined,
      english: undefined,
      [`${kind}_notify_type_name`]: name,
      [`${kind}_notify_type_description`]: description,
    };
  },
});

export const notices = [
  special('GET /notifications', notifications),
  table('/emailnotify', template('email')),
  table('/smsnotify', template('sms')),
  settings('/twilioconfig', 'twilio', {
    saved: (changed, { settings: { twilio } }) => {
      // Both "A" and a value that flag accepts are stored as A, other values as I. A request
      // without status leaves the stored one alone.
      if ('status' in changed) twilio.status = changed.status === 'A' || flag(changed.status) ? 'A' : 'I';
    },
  }),
];
