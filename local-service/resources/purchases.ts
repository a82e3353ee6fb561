/*
 * Runs purchase orders from creation to payment, along with the account lists that go with them.
 * Field, line and payment edits go through `change`: it finds the purchase, lets a callback alter
 * the stored row, then has recompute derive subtotal, discount, total and paid state before
 * answering. Callbacks therefore need not update those amounts themselves. One set of display
 * rules serves the open, closed and cancelled lists, which differ only in the status letters they
 * accept.
 */
import { ok } from '../engine/responses';
import { special, view, type TableRules } from '../engine/declare';
import { sendRecord } from '../engine/documents';
import { flag, sum } from '../engine/lists';
import { byId, findOr404 } from '../engine/relations';
import { showRow } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { attach, detach, editLine, lineNames, linesTotal, newLines, nextLineId } from './paperwork';

const OPEN = ['P', 'S', 'T', 'R'];

export const supplierName = (call: Call, row: Row) => byId(call, 'supplier', row.supplier_id)?.name ?? '';

const FIELDS =
  'id purchase_no purchase_date modified_time status status_desc is_paid supplier_id supplier_name currency_id notes subtotal ftotal_amount attachment orderitems payments'.split(
    ' ',
  );

const purchase: TableRules = {
  search: ['purchase_no', 'supplier_name', 'notes'],
  date: 'purchase_date',
  sort: '-id',
  statuses: {
    P: ['Menunggu', 'Pending'],
    S: ['Dikirim', 'Shipping'],
    T: ['Tiba', 'Arrived'],
    R: ['Diterima', 'Received'],
    Z: ['Selesai', 'Completed'],
    X: ['Dibatalkan', 'Canceled'],
  },
  show: (row, call) => ({
    supplier_name: supplierName(call, row),
    orderitems: undefined,
  }),
  fields: FIELDS,
  // `show` blanks orderitems, so the lines are fetched again from the stored purchase. A line of 3
  // at 2000 gets amount 6000.
  detail: (row, call) => ({
    orderitems: findOr404(call, 'purchase', row.id).orderitems.map((line: Row) => ({
      ...line,
      ...lineNames(call, line),
      purchase_order_id: row.id,
      currency_id: row.currency_id,
      amount: line.qty * line.price,
    })),
    payments: row.payments.map((payment: Row) => ({
      ...payment,
      payment_account_name: byId(call, 'account', payment.payment_account_name_id)?.account_name ?? '',
    })),
  }),
  read: (body) => body,
};

export const within = (...letters: string[]): TableRules => ({
  ...purchase,
  where: (row) => letters.includes(row.status),
});

function recompute(row: Row) {
  // The order matters: a percentage discount needs the new subtotal, the total needs the discount,
  // and is_paid needs both the total and the payments.
  row.subtotal = linesTotal(row.orderitems);
  // A percentage wins over a fixed amount and is worked out again after each change: 10% of 200 is
  // 20, and when the lines grow to 300 it becomes 30. With percentage 0 the stored amount stands.
  if (row.has_discount && row.discount_percent)
    row.discount_amount = (row.subtotal * row.discount_percent) / 100;
  // A discount larger than subtotal plus tax gives 0, not a negative total.
  row.total_amount = Math.max(0, row.subtotal - row.discount_amount + row.tax_amount);
  row.paid_amount = sum(row.payments, (payment: Row) => Number(payment.payment_amount));
  // An empty purchase totals 0 and must not count as paid just because 0 covers 0; marked_paid
  // settles it by hand, whatever the sums say.
  row.is_paid = row.marked_paid || (row.total_amount > 0 && row.paid_amount >= row.total_amount) ? 1 : 0;
}

const change = (edit: (row: Row, call: Call) => unknown) => (call: Call) => {
  const row = findOr404(call, 'purchase', call.id || call.query.id);
  // An object returned by `edit` is merged over the shown row; other results are ignored. That is
  // how `received` reports the id of the document it creates.
  const extra = edit(row, call);
  recompute(row);
  return ok(
    extra && typeof extra === 'object'
      ? { ...showRow(row, purchase, call), ...extra }
      : showRow(row, purchase, call),
  );
};

const create = (call: Call) => {
  const {
    purchase_date = call.db.today(),
    currency_id = 'IDR',
    notes = '',
    supplier_id,
    supplier_name,
    supplier_email = '',
    supplier_phone = '',
  } = call.body;
  // Without a supplier_id, a new supplier is stored from the typed details.
  const supplier = supplier_id
    ? findOr404(call, 'supplier', supplier_id)
    : call.db.insert(
        'supplier',
        {
          name: supplier_name,
          email: supplier_email,
          phone: supplier_phone,
          contact_person: '',
          notes: '',
          address: '',
          country_id: 'ID',
          photo_md: '',
        },
        call.store,
      );
  // Amounts start at 0 and lists start empty because recompute does arithmetic on them; an
  // undefined tax_amount would turn the total into NaN. With no purchases stored, the first is
  // PO-1001.
  const row = {
    purchase_no: `PO-${1001 + call.rows('purchase').length}`,
    purchase_date: `${String(purchase_date).slice(0, 10)} ${call.db.now().slice(11)}`,
    supplier_id: supplier.id,
    currency_id,
    notes,
    status: 'P',
    is_paid: 0,
    subtotal: 0,
    tax_amount: 0,
    has_discount: false,
    discount_amount: 0,
    discount_percent: 0,
    total_amount: 0,
    paid_amount: 0,
    received_date: null,
    received_no: '',
    orderitems: [],
    attachment: [],
    payments: [],
  };
  return ok(showRow(call.db.insert('purchase', row, call.store), purchase, call));
};

/** Receiving a purchase can also create an incoming stock draft with the same lines. */
const received = change((row, call) => {
  const { received_date, received_no, add_incoming_stock } = call.body;
  Object.assign(row, { received_date, received_no });
  if (!flag(add_incoming_stock)) return undefined;
  // The draft gets lines with ids of their own, so editing them leaves the purchase as ordered.
  // The purchase price goes in as new_buy_price.
  const items = row.orderitems.map((line: Row) => ({
    id: nextLineId(call),
    product_id: line.product_id,
    product_variant_id: line.product_variant_id,
    product_uom_id: line.product_uom_id,
    qty: line.qty,
    new_buy_price: line.price,
    rack: '',
    serials: '',
  }));
  const document = call.db.insert(
    'stockinouts',
    {
      trans_no: `SI-${1001 + call.rows('stockinouts').length}`,
      type: 'I',
      status: 'D',
      date: received_date ?? call.db.today(),
      note: row.purchase_no,
      created_by: call.user.name,
      supplier_id: row.supplier_id,
      to_store_id: null,
      reason_id: null,
      reason_other: '',
      already_post_to_profitloss: 0,
      items,
    },
    call.store,
  );
  return { stock_in_out_id: document.id };
});

export const purchases = [
  view('/openpurchase', 'purchase', within(...OPEN)),
  view('/closedpurchase', 'purchase', within('Z')),
  view('/cancelledpurchase', 'purchase', within('X')),
  special('POST /openpurchase', create),
  special(
    'PUT /openpurchase/{id}',
    change((row, { body }) => {
      // Discount keys are taken out of `fields` and applied only together with has_discount; sent
      // without it, they are ignored. Number turns text into figures that recompute can use, and
      // anything unreadable into 0.
      const { has_discount, discount_amount, discount_percent = 0, ...fields } = body;
      if (has_discount !== undefined)
        Object.assign(row, {
          has_discount: !!has_discount,
          discount_amount: Number(discount_amount) || 0,
          discount_percent: Number(discount_percent) || 0,
        });
      Object.assign(row, fields);
    }),
  ),
  special(
    'POST /openpurchase/updatestatus',
    change((row, call) => {
      // Completed and cancelled are final here: once a purchase has left OPEN, this route cannot
      // bring it back.
      if (!OPEN.includes(row.status))
        throw new Refusal(422, call.say('Pembelian sudah ditutup', 'The purchase is closed'));
      row.status = call.body.status;
    }),
  ),
  special(
    'POST /openpurchase/updatepaymentstatus',
    change((row, { body }) => {
      // Kept apart from is_paid, which recompute overwrites after each edit; a mark put there
      // directly would be lost.
      row.marked_paid = flag(body.status ?? body.is_paid);
    }),
  ),
  special(
    'POST /openpurchase/updateattr',
    change((row, { body }) => {
      // For purchase_date only the day is replaced; the stored time of day stays.
      row[body.name] =
        body.name === 'purchase_date'
          ? `${String(body.value).slice(0, 10)} ${row.purchase_date.slice(11)}`
          : body.value;
    }),
  ),
  special('PUT /openpurchase/updatereceivedinfo/{id}', received),
  special(
    'POST /openpurchase/franchiseeorder/{id}',
    change((row) => {
      row.status = 'S';
    }),
  ),
  special(
    'POST /openpurchase/additem',
    change((row, call) => {
      const { product_ids, qty, price, sell_price } = call.body;
      // An empty or zero price counts as not given and falls back to the one on `own`.
      row.orderitems.push(
        ...newLines(call, product_ids, qty, (own) => ({
          price: Number(price) || own.buy_price,
          sell_price: Number(sell_price) || own.sell_price,
          discount: 0,
          expired_date: null,
        })),
      );
    }),
  ),
  special(
    'POST /openpurchase/updateitem',
    change((row, call) => {
      const { qty, price, expired_date } = call.body;
      // Price and expiry are passed on only if sent, so a change of quantity alone leaves them out
      // of the edit.
      editLine(call, row.orderitems, call.body.pk, {
        qty,
        ...(price === undefined ? {} : { price: Number(price) }),
        ...(expired_date === undefined ? {} : { expired_date }),
      });
    }),
  ),
  special(
    'POST /openpurchase/updatepayment',
    change((row, call) => {
      const { payment_account_name_id, payment_amount, payment_date, payment_ref = '' } = call.body;
      // Written as a negated comparison so that text that is no number, which becomes NaN, is
      // refused along with zero and negative amounts.
      if (!(Number(payment_amount) > 0))
        throw new Refusal(422, call.say('Jumlah pembayaran harus diisi', 'The amount is missing'));
      row.payments.push({
        id: nextLineId(call),
        payment_account_name_id,
        payment_amount: Number(payment_amount),
        payment_date,
        payment_ref,
        user_name: call.user.name,
        created_time: call.db.now(),
        modified_time: null,
        modified_by: null,
      });
    }),
  ),
  special(
    'POST /openpurchase/removepayment',
    change((row, { body }) => {
      // Ids are compared as text, so pk may be a number or a string. recompute then lowers
      // paid_amount, which can make the purchase unpaid again.
      row.payments = row.payments.filter((payment: Row) => String(payment.id) !== String(body.pk));
    }),
  ),
  special('GET /openpurchase/pdf', (call) =>
    sendRecord(showRow(findOr404(call, 'purchase', call.query.id), purchase, call), call),
  ),
  special('GET /openpurchase/pdf/{id}', (call) =>
    sendRecord(showRow(findOr404(call, 'purchase', call.id), purchase, call), call),
  ),
  view('/openpurchase/paymentjurnal', 'account', { where: (row) => row.is_cash === 1 }),
  special('POST /account/purchase/attachment', (call) =>
    ok(attach(call, findOr404(call, 'purchase', call.body.purchase_id))),
  ),
  special('DELETE /account/purchase/attachment/{id}', (call) => {
    // The path id is not looked up as a purchase: detach gets all purchases along with the call.
    detach(call, call.rows('purchase'));
    return ok({});
  }),

  view('/account/name', 'account', {
    writes: true,
    // is_cash is derived from the chosen account group on each write, so the cash lists can filter
    // on one column. It has to be the number 1, as those filters compare strictly.
    read: (body, call) => ({
      ...body,
      account_no: String(body.account_no),
      is_cash:
        byId(call, 'accountgroup', Number(body.account_group_id))?.account_group === 'Kas & Bank' ? 1 : 0,
    }),
  }),
  view('/account/name/cashbankonly', 'account', { where: (row) => row.is_cash === 1 }),
  view('/account/group', 'accountgroup', {
    // Suggests the number after the group's highest: accounts 1101 and 1105 give 1106. The 1000
    // serves a group with no accounts, which gets 1001.
    detail: (row, call) => ({
      account_suggestion: String(
        Math.max(
          1000,
          ...call
            .rows('account')
            .filter((account) => String(account.account_group_id) === String(row.id))
            .map((account) => Number(account.account_no)),
        ) + 1,
      ),
    }),
  }),
  view('/account/groupmain', 'accountmain'),
  special('GET /account/groupmain/{id}', (call) =>
    ok(call.rows('accountgroup').filter((row) => String(row.group_id) === call.id)),
  ),
];
