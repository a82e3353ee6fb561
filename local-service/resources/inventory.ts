import { ok } from '../engine/responses';
import { settings, special, table, view, type TableRules } from '../engine/declare';
import { withTexts } from '../engine/display';
import { sendRecord } from '../engine/documents';
import { flag, idList, sum } from '../engine/lists';
import { byId, findOr404 } from '../engine/relations';
import { showRow } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { editLine, findLine, newLines } from './paperwork';
import { moveStock, piecesIn } from './stock';
import { create, edit, inout, lineShown, ofType, opname, setStatus } from './stockDocuments';

const INOUT_EDITS: Record<string, (row: Row, call: Call) => void> = {
  additem: (row, call) => {
    const { product_ids, qty, new_buy_price, rack = '', expired_date = null } = call.body;
    row.items.push(
      ...newLines(call, product_ids, qty, (own) => ({
        new_buy_price: Number(new_buy_price) || own.buy_price,
        sell_price: own.sell_price,
        rack,
        expired_date,
        serials: '',
      })),
    );
  },
  updateitemqty: (row, call) => {
    const { qty, new_buy_price, rack, serials, expired_date } = call.body;
    const sent = Object.fromEntries(
      Object.entries({
        qty,
        rack,
        serials,
        expired_date,
        new_buy_price: new_buy_price && Number(new_buy_price),
      }).filter(([, value]) => value !== undefined),
    );
    editLine(call, row.items, call.body.id, sent);
  },
  removeitem: (row, call) => editLine(call, row.items, call.body.id, { qty: 0 }),
  updateattr: (row, { body }) => {
    row[body.name] = body.value;
  },
  updatesupplier: (row, { body }) => {
    row.supplier_id = Number(body.supplier_id) || null;
  },
  updatereason: (row, { body }) =>
    void Object.assign(row, { reason_id: Number(body.reason_id), reason_other: body.reason_other ?? '' }),
  updatestatus: setStatus,
};

/** In the line's unit. */
const stockOf = (call: Call, line: Row) =>
  (byId(call, 'productvariants', line.product_variant_id) ?? byId(call, 'product', line.product_id))
    ?.stock_qty / piecesIn(call, line);

const OPNAME_EDITS: Record<string, (row: Row, call: Call) => void> = {
  additem: (row, call) => {
    const triples = idList(call.body.product_ids).map((triple) => triple.split('|'));
    const refs = triples.map(([product, variant = '']) => `${product}|${variant}`);
    const counts = triples.map(([, , qty]) => qty || 1);
    for (const line of newLines(call, refs, counts))
      row.items.push({ ...line, qty_sys: Number(stockOf(call, line).toFixed(2)), time: call.body.time });
  },
  updateitem: (row, call) => {
    Object.assign(findLine(call, row.items, call.body.pk), {
      qty: Number(call.body.qty) || 0,
      time: call.body.time,
    });
  },
  removeitem: (row, call) => editLine(call, row.items, call.body.pk, { qty: 0 }),
  updateattr: (row, { body }) => {
    row[body.name] = body.value;
  },
  updatestatus: (row, call) => {
    const source = { ref_no: row.trans_no, id_data: row.id, status: 'P' };
    if (call.body.status === 'P')
      for (const line of row.items) moveStock(call, line, line.qty - stockOf(call, line), 'OPNAME', source);
    row.status = call.body.status;
    row.already_post_to_profitloss = flag(call.body.record_to_report_profit_loss);
  },
};

const toProfitLoss = (name: string, rules: TableRules) => (call: Call) => {
  const row = findOr404(call, name, call.id);
  row.already_post_to_profitloss = 1;
  return ok(showRow(row, rules, call));
};

const transfer: TableRules = {
  key: 'in_out_id',
  search: ['trans_no', 'ref_store_name'],
  sort: '-date',
  show: (row, call) => {
    const sent = sum(row.itemsref, (line: Row) => line.qty);
    const open = row.ref_status === 'D';
    return {
      total_qty_send: sent,
      total_qty_received: open ? 0 : sent,
      total_qty_difference: open ? sent : 0,
      status_stock: open
        ? call.say('Tunda, selisih', 'Pending, outstanding')
        : call.say('Diterima', 'Received'),
    };
  },
  detail: (row, call) => ({
    itemsref: row.itemsref.map((line: Row) => ({
      ...lineShown(call)(line),
      inoutitemsextref: {
        qty_send: line.qty,
        qty_received: row.ref_status === 'D' ? 0 : line.qty,
        qty_difference: row.ref_status === 'D' ? line.qty : 0,
      },
    })),
  }),
};

const receive = (call: Call, id: string) => {
  const row = call.rows('stockinoutstransfer').find((entry) => String(entry.in_out_id) === id);
  if (!row || row.ref_status !== 'D')
    throw new Refusal(422, call.say('Transfer sudah diterima', 'The transfer was already received'));
  for (const line of row.itemsref)
    moveStock(call, line, line.qty, 'INCOMING', {
      ref_no: row.trans_no,
      id_data: row.in_out_id,
      status: 'P',
    });
  Object.assign(row, { ref_status: 'P', ref_date: call.db.today(), received_by: call.user.name });
  return row;
};

const accountName = (record: Row, call: Call): Row => {
  const account = byId(call, 'account', record.account_id);
  return { ...record, account_no: account?.account_no ?? '', account_name: account?.account_name ?? '' };
};

const printed = (name: string, rules: TableRules) => (call: Call) =>
  sendRecord(showRow(findOr404(call, name, call.query.id), rules, call), call);

export const inventory = [
  view('/stockincomings', 'stockinouts', ofType('I')),
  view('/stockoutgoings', 'stockinouts', ofType('O')),
  view('/productionsmode', 'stockinouts', ofType('P')),
  table('/stockinouts', inout),
  special(
    'POST /stockinouts',
    create('stockinouts', ({ type }) => ({ I: 'SI', O: 'SO', P: 'SP' })[type as string] ?? 'ST', inout),
  ),
  ...['/stockinouts', '/stockinoutsfifo'].flatMap((road) =>
    Object.entries(INOUT_EDITS).map(([operation, change]) =>
      special(`POST ${road}/${operation}`, edit('stockinouts', inout, 'pk', change)),
    ),
  ),
  special('GET /stockinouts/pdf', printed('stockinouts', inout)),
  view('/stockinoutsfifo', 'stockinouts', inout),
  view('/stockinouts/stockinoutsreason', 'outgoingreason'),
  special('POST /stockinouts/postprofitloss/{id}', toProfitLoss('stockinouts', inout)),
  special('POST /stockinout/updateitemserials/{id}', (call) => {
    const row = findOr404(call, 'stockinouts', call.id);
    if (call.body.serials !== undefined && call.body.item_id)
      findLine(call, row.items, call.body.item_id).serials = call.body.serials;
    return ok(showRow(row, inout, call));
  }),

  table('/stockopname', opname),
  special(
    'POST /stockopname',
    create('stockopname', () => 'OP', opname),
  ),
  ...Object.entries(OPNAME_EDITS).map(([operation, change]) =>
    special(`POST /stockopname/${operation}`, edit('stockopname', opname, 'id', change)),
  ),
  special('GET /stockopname/excel', printed('stockopname', opname)),
  special('POST /stockopname/postprofitloss/{id}', toProfitLoss('stockopname', opname)),

  view('/stockinoutstransfer', 'stockinoutstransfer', transfer),
  special('POST /stockinoutstransfer/{id}', (call) => ok(withTexts(receive(call, call.id), call.language))),
  special('POST /stockinoutstransfer/bulkpost', (call) =>
    ok(idList(call.body.in_out_id).map((id) => withTexts(receive(call, id), call.language))),
  ),

  settings('/emailstockalert', ['stock_alert_to_emails']),
  settings('/account/stockmaping', ['purchase_or_capital', 'account_id'], { show: accountName }),
];
