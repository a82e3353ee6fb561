import { ok } from '../engine/responses';
import { special, view, type TableRules } from '../engine/declare';
import { showNumber } from '../engine/display';
import { flag, idList } from '../engine/lists';
import { findOr404 } from '../engine/relations';
import { showRow } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { storeUpload } from '../engine/uploads';
import { apply } from './foodDelivery';
import { addendum, addendumExample } from './payments';
import { confirmPassword } from './session';

const SERVICE = 17;

const STATES: Record<number, [string, string]> = {
  0: ['Gagal', 'Failed'],
  1: ['Berhasil', 'Success'],
  2: ['Diproses', 'In process'],
};
const fstatus = (row: Row, call: Call) => call.say(...STATES[row.status]!);

/** One point equals one rupiah. */
const points = ({ nominal }: Row): Row => ({
  fnominal: `Rp ${showNumber(nominal)}`,
  nominal_point: nominal,
  fnominal_point: showNumber(nominal),
});

const service: TableRules = {
  search: ['name'],
  ignore: ['markup', 'status'],
  where: (row, { query }) =>
    (!query.markup || (query.markup === '1') === !!row.upselling_status) &&
    (!query.status || (query.status === '1') === !!row.status_pos),
  show: (row, call) => {
    const harga_jual = row.harga_modal + row.markup;
    return {
      harga_jual,
      fharga_jual: harga_jual ? showNumber(harga_jual) : '',
      fharga_modal: showNumber(row.harga_modal),
      fkomisi: showNumber(row.komisi || row.markup),
      fstatus_pos: row.status_pos ? call.say('Aktif', 'Active') : call.say('Tidak aktif', 'Not active'),
    };
  },
};

const chosen = (call: Call): Row[] =>
  idList(call.body.items ?? call.query.items).map((id) => findOr404(call, 'ppobservice', id));

const mark = (call: Call) => {
  const { marking_amount_type, marking_price, marking_percentage, marking_status, marking_type } = call.body;
  const percent = Number(marking_amount_type) === 2;
  const value = Math.abs(Number(percent ? marking_percentage : marking_price)) || 0;
  for (const row of chosen(call)) {
    if (!row.upselling) continue;
    const amount = percent ? Math.floor((row.harga_modal * value) / 100) : value;
    const markup = flag(marking_status) ? amount * (Number(marking_type) === 2 ? -1 : 1) : 0;
    Object.assign(row, {
      markup,
      upselling_status: flag(marking_status),
      upselling_type: percent ? 'percent' : 'nominal',
      upselling_nominal: value,
    });
  }
  return ok({});
};

const sale: TableRules = {
  search: ['trx_id', 'product_name'],
  sort: '-trx_date',
  show: (row) => ({
    fharga_modal: showNumber(row.harga_modal),
    fharga_jual: showNumber(row.harga_jual),
    fadm_rb: showNumber(row.adm_rb),
    fprofit: showNumber(row.profit),
  }),
};

const topUps: TableRules = {
  search: ['trx_id', 'desc'],
  sort: '-topup_date',
  fields: 'id trx_id topup_date desc status fstatus name email fnominal fnominal_point detail'.split(' '),
  show: (row, call) => ({
    ...points(row),
    fstatus: fstatus(row, call),
    name: call.user.name,
    email: call.user.email,
  }),
};
const withdrawals: TableRules = {
  search: ['trx_id'],
  sort: '-withdraw_date',
  fields: 'id trx_id withdraw_date status fnominal fnominal_point wd_detail'.split(' '),
  show: (row, call) => ({
    ...points(row),
    fstatus: fstatus(row, call),
    wd_detail: { bank_account: call.settings.ppob.account },
  }),
};

const LEAST = 100_000;

const amountOf = (call: Call, sent: unknown) => {
  const amount = Number(sent);
  if (!(amount >= LEAST))
    throw new Refusal(422, call.say('Nominal minimal Rp 100.000', 'The least amount is Rp 100,000'));
  return amount;
};

const topUp = (call: Call) => {
  const nominal = amountOf(call, call.body.nominal);
  return call.db.insert(
    'ppobtopup',
    {
      trx_id: `TU${80_000 + call.rows('ppobtopup').length}`,
      topup_date: call.db.now(),
      desc: 'Top up saldo PPOB',
      status: 2,
      nominal,
      detail: {},
    },
    call.store,
  );
};

/** A reported transfer is credited immediately, and the first one activates PPOB. */
const confirmTopUp = (call: Call) => {
  const row = findOr404(call, 'ppobtopup', call.body.id);
  if (row.status !== 2)
    throw new Refusal(422, call.say('Top up sudah dikonfirmasi', 'This top-up is confirmed already'));
  const { tf_date, bank_name, sender } = call.body;
  Object.assign(row, { status: 1, detail: { tf_date, bank_name, sender } });
  call.settings.ppob.balance += row.nominal;
  const activation = call.rows('activation').find((entry) => entry.thirdparty_service_item_id === SERVICE);
  if (activation)
    Object.assign(activation, { activation_status: 'A', status: 2, approved_date: call.db.now() });
  return ok({ id: row.id });
};

const withdraw = (call: Call) => {
  const { ppob } = call.settings;
  const nominal = amountOf(call, call.body.wd_nominal);
  if (!ppob.account) throw new Refusal(422, call.say('Rekening belum diisi', 'There is no account yet'));
  if (nominal > ppob.balance) throw new Refusal(422, call.say('Saldo tidak cukup', 'The balance is too low'));
  ppob.balance -= nominal;
  return ok(
    call.db.insert(
      'ppobwithdrawal',
      {
        trx_id: `WD${5000 + call.rows('ppobwithdrawal').length}`,
        withdraw_date: call.db.now(),
        nominal,
        status: 2,
      },
      call.store,
    ),
  );
};

const addAccount = (call: Call) => {
  confirmPassword(call);
  const { bank_id, branch, bank_owner_name, bank_account_number } = call.body;
  call.settings.ppob.account = {
    bank_id: Number(bank_id),
    bank_name: findOr404(call, 'bank', bank_id).name,
    branch,
    bank_owner_name,
    bank_account_number,
  };
  return ok(call.settings.ppob.account);
};

const TERMS = [
  'Saldo poin hanya dipakai untuk transaksi produk digital di kasir.',
  'Satu poin bernilai satu rupiah.',
  'Transaksi yang berhasil tidak dapat dibatalkan.',
  'Saldo dapat ditarik ke rekening toko setiap hari kerja.',
];

export const ppob = [
  special('GET /ppob-termconditions', () =>
    ok({ tnc: `<h3>Syarat dan Ketentuan</h3><ol>${TERMS.map((text) => `<li>${text}</li>`).join('')}</ol>` }),
  ),
  special('GET /billings/paymentmode', () =>
    ok([
      {
        id: 1,
        bt_account_no: '7310252527',
        bt_bank_name: 'Bank Central Asia',
        bt_account_name: 'PT Zemtak Niaga Digital',
      },
    ]),
  ),
  view('/ppob-list-bank', 'bank', { fields: ['id', 'name'] }),
  special('GET /ppob-saldo', ({ settings }) =>
    ok({ total_saldo: settings.ppob.balance, ftotal_saldo: showNumber(settings.ppob.balance) }),
  ),

  view('/ppob-service', 'ppobservice', service),
  special('GET /ppob-service-item', (call) =>
    ok(chosen(call).map((row) => ({ ...row, ...service.show!(row, call) }))),
  ),
  special('POST /ppob-marking', mark),
  special('POST /ppob-activation-service', (call) => {
    for (const row of chosen(call)) row.status_pos = flag(call.body.status);
    return ok({});
  }),
  view('/ppob-transaction', 'ppobsale', sale),

  special('POST /ppob-activation', (call) => {
    const { id } = topUp(call);
    apply(call, SERVICE);
    return ok({ topup_detail: { id } });
  }),
  special('POST /ppob-topup', (call) => ok({ id: topUp(call).id })),
  view('/ppob-topup', 'ppobtopup', topUps),
  view('/ppob-topup-history', 'ppobtopup', topUps),
  special('GET /ppob-activation-topup-detail', (call) => {
    const row = call.rows('ppobtopup').at(-1);
    return ok(row ? showRow(row, topUps, call) : {});
  }),
  special('POST /ppob-confirm-topup/upload', (call) => {
    const { file_name: filename, photo } = storeUpload(call);
    return ok({}, { filename, photo });
  }),
  special('POST /ppob-confirm-topup', confirmTopUp),

  special('POST /ppob-withdraw', withdraw),
  view('/ppob-all-withdraw', 'ppobwithdrawal', withdrawals),
  special('GET /ppob-bank-account', ({ settings }) => ok(settings.ppob.account ?? {})),
  special('POST /ppob-add-bank-account', addAccount),
  special('POST /ppob-change-bank-account', (call) => {
    confirmPassword(call);
    return ok(call.settings.ppob.account ?? {});
  }),
  special('GET /ppob-addendum-example', addendumExample),
  special('GET /ppob-addendum-download', addendum),
];
