/*
 * Serves settlements of online payments, the payout account, partner registration and applications
 * for payment services. Settlement views link orders to a batch by comparing dates when they are
 * read, so no order stores its batch. The partner routes build on each other: `joinPartner`
 * creates the partner record on the user, and adding a bank account or listing referred stores
 * needs that record. Applications pass through `submit`, which hands over the id of an earlier
 * one.
 */
import { ok } from '../engine/responses';
import { special, table, view, type TableRules } from '../engine/declare';
import { withTexts } from '../engine/display';
import { sendSheet } from '../engine/documents';
import { idList } from '../engine/lists';
import { byId, findOr404 } from '../engine/relations';
import { selectRows } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { letter } from '../files/docx';
import { ONLINE } from '../seed/payments';
import { apply } from './foodDelivery';
import { confirmPassword, profileOf } from './session';

const settlement: TableRules = {
  search: ['id', 'start_date', 'end_date'],
  date: 'start_date',
  sort: '-start_date',
  ignore: ['type'],
  // The list leaves out the details, which `detail` reads again from the stored settlement.
  show: (row, call) => ({
    settled_status_desc: row.settled_status
      ? call.say('Selesai', 'Done')
      : call.say('Diproses', 'In process'),
    details: undefined,
  }),
  detail: (row, call) => ({ details: findOr404(call, 'settlement', row.id).details }),
};

const exportSettlements = (call: Call) => {
  // Both export routes end here: with an id the sheet holds that one settlement, without one it
  // holds every selected row.
  const rows = selectRows('settlement', settlement, call).filter(
    (row) => !call.id || String(row.id) === call.id,
  );
  return sendSheet(
    {
      title: 'Settlement',
      columns: [
        'ID',
        call.say('Mulai', 'Start'),
        call.say('Akhir', 'End'),
        call.say('Jumlah', 'Amount'),
        'Status',
      ],
      rows: rows.map((row) => [
        row.id,
        row.start_date,
        row.end_date,
        row.settlement_amount,
        row.settled_status_desc,
      ]),
    },
    call,
  );
};

/** The sales that one line of a settlement sums up. */
const salesOf = (call: Call) => {
  // The id in the path is that of a detail line, not of the settlement, so the batch is found
  // through its lines.
  const batch = call
    .rows('settlement')
    .find((row) => row.details.some((line: Row) => String(line.id) === call.id));
  const kind = batch?.details.find((line: Row) => String(line.id) === call.id)?.trans_type_id;
  // An order date may carry a time, which makes "2024-05-07 10:00" sort after "2024-05-07".
  // Cutting it to ten characters keeps sales of the last day in the batch; the start needs no cut,
  // as a longer text already sorts after its own prefix.
  const sales = call
    .rows('order')
    .filter(
      (order) =>
        order.status === 'Z' &&
        ONLINE[order.payment_type_id]?.[0] === kind &&
        order.order_date >= batch!.start_date &&
        order.order_date.slice(0, 10) <= batch!.end_date,
    );
  return ok(
    sales.map(({ id, order_no, total_amount }) =>
      withTexts(
        {
          sales_order_id: id,
          order_no,
          total_amount,
          trans_type_id: kind,
          is_settled: batch!.settled_status,
        },
        call.language,
      ),
    ),
  );
};

const onlineSales: TableRules = {
  search: ['order_no', 'payment_mode_name'],
  date: 'order_date',
  sort: '-order_date',
  ignore: ['payment_mode_name_not', 'type'],
  // Only completed and fully paid orders count. Cash orders are left out just when the query asks
  // for that with the exact value CASH.
  where: (order, { query }) =>
    order.status === 'Z' &&
    order.is_paid === 1 &&
    !(query.payment_mode_name_not === 'CASH' && order.payment_type_id === 'CS'),
  expand: (order, call) => {
    // A payment type without an entry gets rate 0, so it has no fee and its net amount equals the
    // total.
    const [, , rate] = ONLINE[order.payment_type_id] ?? [0, '', 0];
    // The first settlement whose period covers the order's day is taken. Without a rate or a
    // match, the row is shown as unsettled with a null date.
    const batch = rate
      ? call
          .rows('settlement')
          .find((row) => order.order_date >= row.start_date && order.order_date.slice(0, 10) <= row.end_date)
      : undefined;
    // At a rate of 0.007, a total of 100000 gives a fee of 700 and a net amount of 99300. Rounding
    // the fee first and subtracting it keeps the two parts adding up to the total.
    const mdr_amount = Math.round(order.total_amount * rate);
    const nett_amount = order.total_amount - mdr_amount;
    const mode = byId(call, 'ordermode', order.payment_mode_id);
    return [
      {
        sales_order_id: order.id,
        order_no: order.order_no,
        order_date: order.order_date,
        start_date: order.order_date.slice(0, 10),
        payment_mode_name: order.payment_type_id === 'CS' ? 'CASH' : (mode?.name ?? ''),
        total_amount: order.total_amount,
        trans_fee: 0,
        mdr_amount,
        nett_amount,
        settlement_amount: nett_amount,
        is_settled: batch?.settled_status ?? 0,
        settlement_date: batch?.settlement_date ?? null,
      },
    ];
  },
};

const savePayout = (call: Call) => {
  // This comes before anything is written, so if it throws, the old payout account stays.
  confirmPassword(call);
  const { bank_swift_id, bank_account_name, bank_account_no, bank_account_branch } = call.body;
  // The bank's name is stored instead of its id. An unknown bank throws before the assignment,
  // which replaces the whole account and not single fields.
  call.settings.payout = {
    bank_name: findOr404(call, 'bank', bank_swift_id).name,
    bank_account_branch,
    bank_account_name,
    bank_account_no,
  };
  return ok(call.settings.payout);
};

/** The letter with which a merchant changes the payout account. */
export const addendum = (call: Call) => ({
  status: 200,
  bytes: letter('Addendum Perubahan Rekening', [
    `Nama toko: ${call.store.name}`,
    'Rekening lama: ........................................',
    'Rekening baru: ........................................',
    'Bank dan cabang: ......................................',
    'Tanda tangan pemilik di atas meterai:',
    '',
    '(........................................)',
  ]),
  contentType: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  fileName: 'Addendum.docx',
});
export const addendumExample = () => ok({ image_lg: `${OWN_ORIGIN}/pictures/letter.svg` });

const joinPartner = (call: Call) => {
  // The prefix is taken off before it is put on, so "AF-joe" and "joe" both become AF-JOE.
  const code = `AF-${String(call.body.code ?? '')
    .replace(/^AF-/, '')
    .toUpperCase()}`;
  const codes = call.rows('partner/code');
  // The prefix alone has three characters, so fewer than four means that no code was entered.
  if (code.length < 4) throw new Refusal(422, call.say('Kode harus diisi', 'The code is missing'));
  // Stored codes may lack the prefix, so each is compared both as it is and with the prefix added.
  if (codes.some((row) => row.code === code || `AF-${row.code}` === code))
    throw new Refusal(422, call.say('Kode sudah dipakai', 'This code is taken'));
  codes.push({ id: code, code, name: call.user.name });
  // The bank fields start as null and are filled in by `partnerBank`. This record also opens the
  // list of referred stores to the user.
  call.user.master_partner = {
    code,
    bt_bank: null,
    bt_account_no: null,
    bt_account_name: null,
    bt_branch_code: null,
  };
  return ok(profileOf(call));
};

const referred: TableRules = {
  key: 'store_id',
  sort: 'name',
  // Users see just their own referred stores, and none at all until they have become a partner.
  where: (row, { user }) => row.user_id === user.id && !!user.master_partner,
  show: () => ({ billing: undefined }),
  detail: (row, call) => ({
    billing: call.rows('partnerstore').find((entry) => entry.store_id === row.store_id)!.billing,
  }),
};

const partnerBank = (call: Call) => {
  if (!call.user.master_partner)
    throw new Refusal(422, call.say('Anda belum menjadi mitra', 'You are no partner yet'));
  const { bt_bank, bt_account_no, bt_account_name, bt_branch_code } = call.body;
  // The branch code may stay empty; the bank, account number and account name may not.
  if (![bt_bank, bt_account_no, bt_account_name].every(Boolean))
    throw new Refusal(422, call.say('Lengkapi data rekening', 'Fill in the account'));
  // Changes the user's partner record in place, so its code is kept, and answers with that same
  // record.
  return ok(
    Object.assign(call.user.master_partner, { bt_bank, bt_account_no, bt_account_name, bt_branch_code }),
  );
};

/**
 * These items are applied for when a request for digital payment names none.
 */
const WALLETS = [1, 2, 3, 4, 5];
const QRIS = 19;

/** A new application replaces the previous one. */
const submit = (call: Call, item: number) => {
  // The earlier application is found by its service item, and its id replaces any `activation_id`
  // in the body. On a first application the id is undefined.
  const before = call.rows('activation').find((row) => row.thirdparty_service_item_id === item);
  return apply({ ...call, body: { ...call.body, activation_id: before?.id } }, item);
};

export const payments = [
  special('GET /settlement/export', exportSettlements),
  special('GET /settlement/export/{id}', exportSettlements),
  special('GET /settlement/details/{id}', salesOf),
  view('/settlement/selforder', 'order', onlineSales),
  special('GET /settlement/account', ({ settings }) => ok(settings.payout)),
  special('POST /settlement/account', savePayout),
  special('GET /settlement/account/addendumdownload', addendum),
  special('GET /settlement/account/addendumexample', addendumExample),
  table('/settlement', settlement),

  special('POST /masterpartner', joinPartner),
  special('POST /masterpartner/addbank', partnerBank),
  view('/masterpartner', 'partnerstore', referred),

  special('POST /zemtakqris-submission', (call) => ok(submit(call, QRIS))),
  special('POST /activation/service/digital-payment', (call) => {
    // The ids become numbers because `submit` compares them strictly with the stored item ids;
    // text would find no earlier application.
    const chosen = idList(call.body.thirdparty_service_item_id).map(Number);
    return ok((chosen.length ? chosen : WALLETS).map((item) => submit(call, item)));
  }),
];
