import { ok, refuse } from '../engine/responses';
import { addDays, toDate } from '../engine/dates';
import { settings, special, table, view, type TableRules } from '../engine/declare';
import { withTexts } from '../engine/display';
import { sendRecord } from '../engine/documents';
import { flag, idList, sum } from '../engine/lists';
import { byId, findOr404 } from '../engine/relations';
import { listRows, showRow } from '../engine/tables';
import type { Call, Row } from '../engine/types';
import { storeUpload, OWN_ORIGIN } from '../engine/uploads';
import { EXTENDED } from '../seed/posSettings';
import { candidates, marked, markItems, remark, services, setService } from './deliveryMarking';
import { nextLineId } from './paperwork';

/** The extended switches are returned in a nested object, the others at the top level. */
const extended = (record: Row, { settings: all }: Call): Row => {
  const inner = EXTENDED.split(' ');
  const top = Object.fromEntries(Object.entries(record).filter(([name]) => !inner.includes(name)));
  return {
    ...top,
    disable_dine_in: all.disable_dine_in,
    pos_hide_order_no: all.pos_hide_order_no,
    extsetting: Object.fromEntries(inner.map((name) => [name, record[name] ?? 0])),
  };
};

const keepShared = (changed: Row, { settings: all }: Call) => {
  for (const name of ['disable_dine_in', 'pos_hide_order_no'])
    if (name in changed) all[name] = flag(changed[name]);
};

const typeName = (call: Call, row: Row) => call.db.find('pospaymenttype', row.payment_type_id)?.name ?? '';

const tables = (call: Call, numbers: unknown, before: Row[] = []): Row[] =>
  String(numbers ?? '')
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean)
    .map(
      (name) => before.find((row) => row.name === name) ?? { id: nextLineId(call), name, row: -1, col: -1 },
    );

const layout: TableRules = {
  show: (row) => ({ table_name: row.items.map((item: Row) => item.name).join(',') }),
  read: ({ table_numbers, ...fields }, call, before) => ({
    rows: 0,
    cols: 0,
    ...before,
    ...fields,
    items: table_numbers === undefined ? (before?.items ?? []) : tables(call, table_numbers, before?.items),
  }),
};

const dailyCash: TableRules = {
  search: ['user_name', 'shift_name'],
  date: 'cash_date',
  sort: '-cash_date',
  show: (row, call) => {
    const user = byId(call, 'staff', row.user_id);
    return {
      user_name: user?.name ?? '',
      user_email: user?.email ?? '',
      shift_name: byId(call, 'attendance/shift', row.shift_id)?.name ?? '',
    };
  },
};

const balance: TableRules = {
  search: ['cashier_name'],
  date: 'shift_date',
  sort: '-shift_date',
  show: (row) => {
    const total_expected_amount =
      row.begin + row.cash + sum(row.others as [string, number][], ([, value]) => value);
    return {
      others: undefined,
      total_expected_amount,
      total_actual_amount: total_expected_amount + row.difference,
      total_difference_amount: row.difference,
    };
  },
  detail: (row, call) => ({
    cash_begin_amount: row.begin,
    cash_sales_amount: row.cash,
    cash_refund_amount: 0,
    cash_void_amount: 0,
    cash_pay_in_amount: 0,
    cash_pay_out_amount: 0,
    cash_actual_amount: row.begin + row.cash + row.difference,
    cash_difference_amount: row.difference,
    additional: findOr404(call, 'shiftbalance', row.id).others.map(
      ([payment_mode_name, sales_amount]: [string, number]) =>
        withTexts(
          {
            payment_mode_name,
            expected_amount: sales_amount,
            sales_amount,
            refund_amount: 0,
            void_amount: 0,
          },
          call.language,
        ),
    ),
  }),
};

const access: TableRules = {
  sort: '-id',
  show: (row, call) => ({
    access_number: row.access_day,
    access_title: call.say('hari', row.access_day === 1 ? 'day' : 'days'),
  }),
  read: (body, call, before) => {
    if (before)
      return {
        ...body,
        status: body.end_date && body.end_date <= call.db.today() ? 0 : (body.status ?? before.status),
      };
    const start = body.start_date ?? call.db.today();
    return {
      note: null,
      ...body,
      user: call.user.name,
      start_date: start,
      end_date: toDate(addDays(new Date(`${start}T12:00:00`), Number(body.access_day) || 1)),
      status: 1,
    };
  },
};

const receiptShown = ({ receipt_sales_theme_id, ...record }: Row, call: Call): Row => ({
  ...record,
  receipt_sales_theme_id,
  salestheme: call.db.find('salesreceipttheme', receipt_sales_theme_id) ?? null,
});

export const posSettings = [
  settings('/posextsetting', 'posExt', { show: extended, saved: keepShared }),
  settings('/posdisabledinein', ['disable_dine_in']),
  settings('/posbilling', ['pos_resto_bill_before_meal']),
  settings('/poslocalserver', ['pos_local_server']),
  settings('/pospasskey', [
    'pos_pass_key_for_draft_unpaid',
    'pos_pass_key_unpaid',
    'pos_pass_key_for_draft',
    'pos_pass_key',
    'pos_pass_key_for_discount',
    'pos_pass_key_discount',
    'pos_pass_key_for_customer',
    'pos_pass_key_customer',
  ]),
  settings('/shiftsetting', ['with_shift', 'shift_start_cash', 'pos_hide_closing_expected_amount']),
  settings('/posstockmode', [
    'pos_disallow_sell_no_stock',
    'pos_always_check_stock',
    'transfer_stock_manual_posting',
    'stock_auto_post_profit_loss',
  ]),
  settings('/queuedisplay', 'queue', {
    show: (record) => ({ ...record, status: flag(record.activated) ? 'A' : 'D' }),
  }),
  settings('/posreceiptnote', [
    'pos_receipt_header',
    'pos_receipt_email_title',
    'pos_receipt_note',
    'pos_hide_order_no',
  ]),
  settings('/posemailreport', ['pos_report_emails', 'auto_email_closing_sales']),
  special('POST /posemailreport/store-update', ({ settings: all, body }) => {
    all.pos_report_emails = body.email ?? all.pos_report_emails;
    all.auto_email_closing_sales = flag(body.auto_email_closing_sales);
    return ok({
      pos_report_emails: all.pos_report_emails,
      auto_email_closing_sales: all.auto_email_closing_sales,
    });
  }),
  settings('/tax', 'tax'),
  settings('/kiosk', 'kiosk', { pictures: { uploadlogo: 'logo', uploadbanner: 'banner' } }),
  settings('/roundingsetting', 'rounding'),

  table('/pospaymentmodes', {
    show: (row, call) => ({ payment_type: typeName(call, row) }),
    read: (body, _call, before) => ({ editable: 1, ...before, ...body }),
  }),
  view('/pospaymentmodes/payment', 'pospaymenttype', { show: ({ name }) => ({ name_id: name }) }),
  table('/queuedevice', { search: ['serial', 'prefix'] }),
  table('/posdevices', { search: ['serial', 'remark'] }),
  table('/posdevicesactive', {
    search: ['serial', 'user_name'],
    ignore: ['show_logs'],
    show: (row, { query, language }) =>
      query.show_logs ? { attendance_log: [withTexts({ date: row.last_login }, language)] } : {},
  }),
  special('POST /posdevicesactive/release/{id}', (call) => {
    const rows = call.rows('posdevicesactive');
    rows.splice(rows.indexOf(findOr404(call, 'posdevicesactive', call.id)), 1);
    return ok({});
  }),
  table('/satisfactionmeasures'),
  table('/customersatisfaction', {
    search: ['customer_name', 'order_no'],
    date: 'created_time',
    sort: '-created_time',
  }),

  table('/ojekonlinemarking', { show: services }),
  special('PUT /ojekonlinemarking', setService),
  table('/ojekonlinemarkingitem', marked),
  special('POST /ojekonlinemarkingitem', markItems),
  special('PUT /ojekonlinemarkingitem/bulkupdated', remark),
  special('POST /ojekonlinemarkingitem/copyproduct', (call) => {
    const from = Number(call.body.from_ojek_online_food_id ?? call.body.source_id);
    const to = Number(call.body.to_ojek_online_food_id ?? call.body.ojek_online_food_id);
    const there = call.rows('ojekonlinemarkingitem').filter((entry) => entry.ojek_online_food_id === to);
    const isMarked = ({ item_id, product_id }: Row) =>
      there.some((entry) => entry.item_id === item_id && entry.product_id === product_id);
    for (const { id: _id, ...row } of call
      .rows('ojekonlinemarkingitem')
      .filter((entry) => entry.ojek_online_food_id === from && !isMarked(entry)))
      call.db.insert('ojekonlinemarkingitem', { ...row, ojek_online_food_id: to }, call.store);
    return ok({});
  }),
  special('GET /ojekonlinemarkingitem/product', (call) => listRows('product', candidates('product'), call)),
  special('GET /ojekonlinemarkingitem/productcombo', (call) =>
    listRows('productcombo', candidates('productcombo'), call),
  ),

  table('/courselinegroup'),
  table('/posrestolayout', layout),
  special('POST /posrestolayout/updategrid', (call) => {
    const row = findOr404(call, 'posrestolayout', call.body.id);
    Object.assign(row, { rows: Number(call.body.rows), cols: Number(call.body.cols) });
    for (const item of row.items)
      if (item.row >= row.rows || item.col >= row.cols) Object.assign(item, { row: -1, col: -1 });
    return ok(showRow(row, layout, call));
  }),
  special('POST /posrestolayout/updatelayout', (call) => {
    const row = findOr404(call, 'posrestolayout', call.body.id);
    for (const place of call.body.items ?? [])
      Object.assign(row.items.find((item: Row) => String(item.id) === String(place.id)) ?? {}, {
        row: place.row,
        col: place.col,
      });
    return ok(showRow(row, layout, call));
  }),
  table('/begincash', dailyCash),
  special('POST /begincash/store', (call) => {
    const { cashier_ids, ...cash } = call.body;
    const made = idList(cashier_ids).map((user_id) =>
      call.db.insert('begincash', { ...cash, user_id: Number(user_id), closing_amount: null }, call.store),
    );
    if (!made.length) return refuse(422, call.say('Kasir harus diisi', 'A cashier is missing'));
    return ok(made.map((row) => showRow(row, dailyCash, call)));
  }),
  view('/begincash/cashier', 'staff', { search: ['name'] }),
  view('/begincash/shift', 'attendance/shift'),
  view('/shiftbalance', 'shiftbalance', balance),
  special('GET /shiftbalance/excel/{id}', (call) =>
    sendRecord(showRow(findOr404(call, 'shiftbalance', call.id), balance, call), call),
  ),

  table('/storecurrency', {
    show: (row, call) => ({
      currency_name: call.db.find('currency', row.currency_id)?.name ?? '',
      base_currency_name: call.db.find('currency', call.store.currency_id)?.name ?? '',
    }),
  }),
  table('/currency', { show: ({ name }) => ({ currency_name: name }) }),
  view('/storecurrency/getcurrency', 'currency'),
  special('POST /storecurrency/updatebasecurrency', (call) => {
    const { id, name } = call.db.get('currency', call.body.currency_id);
    Object.assign(call.store, { currency_id: id, currency_name: name });
    return ok({ currency_id: id, currency_name: name });
  }),
  table('/zemtaksupport/access', access),

  settings('/settingreceipt', 'receipt', {
    show: receiptShown,
    saved: (changed, { settings: { receipt } }) => {
      if (changed.signature_image !== undefined)
        receipt.signature_image_lg = changed.signature_image
          ? `${OWN_ORIGIN}/uploads/${changed.signature_image}`
          : null;
    },
  }),
  special('POST /settingreceipt/upload-signature', (call) => ok([storeUpload(call)])),
  table('/salesreceipttheme'),
];
