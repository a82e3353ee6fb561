/*
 * Holds the rules by which orders are listed, created, edited and moved between statuses. A
 * handler made by `change` finds the order, lets an edit function alter it in place, recomputes
 * the totals and answers with the row. `setStatus` touches only the stock and the status, so it
 * leaves the totals alone. The list and detail rules are reused by `within` for views limited to
 * certain statuses.
 */
import { ok } from '../engine/responses';
import type { TableRules } from '../engine/declare';
import { byId, findOr404 } from '../engine/relations';
import { showRow } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { lineNames, linesTotal } from './paperwork';
import { moveStock } from './stock';

const STATUSES: TableRules['statuses'] & object = {
  P: ['Menunggu', 'Pending'],
  A: ['Dikonfirmasi', 'Confirmed'],
  S: ['Pengiriman', 'Shipping'],
  T: ['Terkirim', 'Shipped'],
  Z: ['Selesai', 'Completed'],
  X: ['Dibatalkan', 'Canceled'],
};

export const OPEN = ['P', 'A', 'S', 'T'];

export const customerText = (call: Call, row: Row) =>
  row.customer_name ||
  byId(call, 'customer', row.customer_id)?.name ||
  call.say('Pelanggan umum', 'Walk-in customer');

/** Only the detail includes the order lines. */
export const order: TableRules = {
  search: ['order_no', 'customer_text', 'notes'],
  date: 'order_date',
  sort: '-order_date',
  statuses: STATUSES,
  ignore: ['show_count_orderitems', 'currentPage'],
  // The list drops the lines and gives only their count. An overpaid order owes nothing: with a
  // total of 50000 and 60000 paid, the outstanding amount is 0, not -10000.
  show: (row, call) => ({
    customer_text: customerText(call, row),
    discount_amount: undefined,
    shipping_cost: undefined,
    orderitems: undefined,
    count_orderitems: row.orderitems.length,
    credit_outstanding_amount: Math.max(0, row.total_amount - row.paid_amount),
  }),
  // The spread order matters: the empty arrays are defaults that a stored line may replace, while
  // the names from `lineNames` come last and win over whatever the line holds.
  detail: (row, call) => ({
    orderitems: findOr404(call, 'order', row.id).orderitems.map((line: Row) => ({
      prodaddons: [],
      products: [],
      original_order_item: [],
      ...line,
      ...lineNames(call, line),
    })),
    serve_bys: call.rows('staff').map(({ id, name }) => ({ id, name })),
  }),
};

export const within = (...letters: string[]): TableRules => ({
  ...order,
  where: (row) => letters.includes(row.status),
});

/**
 * Must run after the lines, discount, shipping or payments change, since the totals are stored and
 * not worked out on reading. Two pieces at 5000 less a line discount of 1000 give 9000; an order
 * discount of 500 and shipping of 2000 make the total 10500.
 */
export function recompute(row: Row) {
  row.order_amount = linesTotal(row.orderitems);
  for (const line of row.orderitems) line.amount = line.qty * line.price - (Number(line.discount) || 0);
  // The order's discount and shipping must already be numbers here, because `+` would join a text
  // value instead of adding it.
  row.total_amount = row.order_amount - row.discount_amount + row.shipping_cost;
  // An order with a total of 0 stays unpaid, even though 0 paid would cover it.
  row.is_paid = row.paid_amount >= row.total_amount && row.total_amount > 0 ? 1 : 0;
}

/** Completing an order deducts its stock; reopening or cancelling it restores the stock. */
export function setStatus(call: Call, row: Row, status: string) {
  // Both refusals come before any stock moves, so a refused change leaves the order and its stock
  // as they were.
  if (!(status in STATUSES)) throw new Refusal(422, call.say('Status tidak dikenal', 'Unknown status'));
  if (row.status === 'X')
    throw new Refusal(422, call.say('Pesanan sudah dibatalkan', 'The order was canceled'));
  const wasSold = row.status === 'Z';
  const isSold = status === 'Z';
  const place = row.order_source === 'P' ? 'POS' : 'ONLINE';
  // Stock moves only when the order enters or leaves Z. For a line of 3 in a POS order, P to Z
  // moves -3 as POS_SALE and Z to X moves +3 as POS_CANCEL; Z to Z or P to X moves nothing, so
  // completing twice does not deduct twice.
  if (wasSold !== isSold)
    for (const line of row.orderitems)
      moveStock(call, line, isSold ? -line.qty : line.qty, `${place}_${isSold ? 'SALE' : 'CANCEL'}`, {
        ref_no: row.order_no,
        id_data: row.id,
        status,
      });
  row.status = status;
}

/** Creates a handler that edits an order and responds with the recomputed totals. */
export const change =
  (edit: (row: Row, call: Call) => void, key = 'order_id') =>
  (call: Call) => {
    // The id in the body wins over the one in the query.
    const row = findOr404(call, 'order', call.body[key] ?? call.query[key]);
    edit(row, call);
    recompute(row);
    return ok(showRow(row, order, call));
  };

/**
 * Copies just the named fields that the body contains. A field left out stays out, so assigning
 * the result to a row does not overwrite it with undefined, while a null or empty value is copied.
 */
export const take = (body: Row, names: string) =>
  Object.fromEntries(
    names
      .split(' ')
      .filter((name) => name in body)
      .map((name) => [name, body[name]]),
  );

/**
 * A given id must belong to an existing customer and wins over a name. A name alone creates a new
 * customer, and with neither the result is undefined.
 */
export function newCustomer(call: Call): Row | undefined {
  const { customer_id, customer_name, customer_code, customer_email, customer_phone, customer_type_id } =
    call.body;
  if (customer_id) return findOr404(call, 'customer', customer_id);
  if (!customer_name) return undefined;
  return call.db.insert(
    'customer',
    {
      name: customer_name,
      code: customer_code ?? '',
      email: customer_email ?? '',
      phone: customer_phone ?? '',
      customer_type_id,
      balance_points: 0,
      deposit_balance: 0,
      is_frozen: 0,
      photo_md: '',
    },
    call.store,
  );
}

/**
 * `fields` is spread last, so the caller can replace the defaults, including the order number. The
 * payment defaults come from the first order mode and are undefined if there is none.
 */
export function newOrder(call: Call, fields: Row): Row {
  // If 41 orders exist and today is 2024-03-05, the number becomes SO-240305-00042.
  const count = call.rows('order').length + 1;
  const mode = call.rows('ordermode')[0];
  return call.db.insert(
    'order',
    {
      order_no: `SO-${call.db.today().slice(2).replaceAll('-', '')}-${String(count).padStart(5, '0')}`,
      currency_id: 'IDR',
      customer_id: null,
      customer_name: '',
      notes: '',
      invoice_notes: '',
      status: 'P',
      is_paid: 0,
      payment_type_id: mode?.payment_type_id,
      payment_mode_id: mode?.id,
      payment_due_date: '',
      order_source: 'P',
      order_amount: 0,
      discount_amount: 0,
      shipping_cost: 0,
      total_amount: 0,
      paid_amount: 0,
      orderitems: [],
      attachment: [],
      payments: [],
      ...fields,
    },
    call.store,
  );
}
