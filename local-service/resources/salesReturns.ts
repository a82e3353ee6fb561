import { ok } from '../engine/responses';
import { special, table, view, type TableRules } from '../engine/declare';
import { flag, idList } from '../engine/lists';
import { byId, findOr404 } from '../engine/relations';
import { showRow } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { editLine, findLine, lineNames, linesTotal, nextLineId } from './paperwork';
import { customerText, take, within } from './orders';
import { moveStock } from './stock';

const returns: TableRules = {
  search: ['return_no', 'customer_text', 'order_no'],
  sort: '-return_no',
  statuses: { P: ['Menunggu', 'Pending'], D: ['Selesai', 'Done'], X: ['Dibatalkan', 'Canceled'] },
  ignore: ['currentPage'],
  show: (row, call) => {
    const subtotal_amount = linesTotal(row.returnitems);
    return {
      customer_text: customerText(call, row),
      customer_id: undefined,
      order_id: undefined,
      order_no: undefined,
      subtotal_amount,
      total_amount: subtotal_amount + (Number(row.additional_amount) || 0),
    };
  },
  detail: (row, call) => ({
    returnitems: row.returnitems.map((line: Row) => ({
      ...line,
      ...lineNames(call, line),
      sales_return_id: row.id,
      amount: line.qty * line.price,
      products: [],
      reason_name: call.db.find('salesreturnreason', line.reason_id)?.name ?? '',
    })),
  }),
  read: (body, call, before) =>
    before
      ? body
      : {
          status: 'P',
          return_no: `SR-${1001 + call.rows('salesreturn').length}`,
          additional_amount: 0,
          additional_description: '',
          ...body,
          returnitems: [],
          return_date: `${String(body.return_date ?? call.db.today()).slice(0, 10)} ${call.db.now().slice(11)}`,
        },
};

const changeReturn =
  (edit: (row: Row, call: Call) => void, key = 'return_id') =>
  (call: Call) => {
    const row = findOr404(call, 'salesreturn', call.body[key] ?? call.body.id ?? call.body.pk);
    edit(row, call);
    return ok(showRow(row, returns, call));
  };

const addReturned = changeReturn((row, call) => {
  const source = findOr404(call, 'order', row.order_id);
  const amounts = String(call.body.qty).split(',');
  idList(call.body.item_id).forEach((id, index) => {
    const line = findLine(call, source.orderitems, id);
    const qty = Number(amounts[index]) || 1;
    if (qty > line.qty)
      throw new Refusal(422, call.say('Jumlah retur melebihi pesanan', 'More than was ordered'));
    row.returnitems.push({
      id: nextLineId(call),
      sales_order_item_id: line.id,
      product_id: line.product_id,
      product_variant_id: line.product_variant_id,
      product_uom_id: line.product_uom_id,
      product_combo_id: line.product_combo_id,
      qty,
      price: line.price,
      sales_order_item_qty: line.qty,
      reason_id: call.body.reason_id,
      restore_to_stock: flag(call.body.restore_to_stock),
    });
  });
}, 'id');

export const salesReturns = [
  table('/salesreturn', returns),
  view('/customerreturn', 'salesreturn', { ...returns, under: 'customer_id' }),
  table('/salesreturnreason', { perPage: 100 }),
  view('/salesreturn/refundableorders', 'order', {
    ...within('Z'),
    ignore: ['is_simple_paginate'],
    where: (row, { query }) =>
      row.status === 'Z' && (!query.customer_id || String(row.customer_id) === query.customer_id),
  }),
  special('GET /salesreturn/returnableItems', (call) => {
    const row = findOr404(call, 'salesreturn', call.query.id);
    const taken = row.returnitems.map((line: Row) => line.sales_order_item_id);
    const lines = (byId(call, 'order', row.order_id)?.orderitems ?? []).filter(
      (line: Row) => !taken.includes(line.id),
    );
    return ok(
      lines.map((line: Row) => {
        const names = lineNames(call, line);
        const unit = { id: line.product_id, uom_name: names.uom_name };
        return {
          ...names,
          sales_return_id: row.id,
          sales_order_item_id: line.id,
          qty: line.qty,
          sales_order_item_qty: line.qty,
          price: line.price,
          product_uom: { ...unit, default_uom: unit, uoms: [unit] },
        };
      }),
    );
  }),
  special('POST /salesreturn/additem', addReturned),
  special(
    'POST /salesreturn/updateitem',
    changeReturn((row, call) => editLine(call, row.returnitems, call.body.id, take(call.body, 'qty price'))),
  ),
  special(
    'POST /salesreturn/updatestatus',
    changeReturn((row, call) => {
      if (row.status !== 'P') throw new Refusal(422, call.say('Retur sudah ditutup', 'The return is closed'));
      row.status = call.body.status;
      if (row.status !== 'X')
        for (const line of row.returnitems)
          if (line.restore_to_stock)
            moveStock(call, line, line.qty, 'SALE_RETURN', {
              ref_no: row.return_no,
              id_data: row.id,
              status: row.status,
            });
    }),
  ),
  special(
    'POST /salesreturn/updatecustomerorder',
    changeReturn((row, { body }) => void Object.assign(row, take(body, 'customer_id order_id order_no'))),
  ),
  special(
    'POST /salesreturn/updateadditional',
    changeReturn((row, { body }) => {
      Object.assign(row, {
        additional_amount: Number(body.additional_amount) || 0,
        additional_description: body.additional_description ?? '',
      });
    }),
  ),
  special(
    'POST /salesreturn/updateattr',
    changeReturn((row, { body }) => {
      row[body.name] = body.value;
    }),
  ),
];
