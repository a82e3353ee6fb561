/*
 * Manages returns of bought goods to a supplier, from a pending return, through adding lines, to
 * closing it and booking refunds. Apart from the plain table, changes run through changeReturn,
 * which finds the return, lets a callback edit the stored row and answers with the refreshed
 * record. Lines are copied from the purchase named by order_id, and totals are computed from them
 * on display. Stock moves only in the route that changes the status.
 */
import { ok } from '../engine/responses';
import { special, table, view, type TableRules } from '../engine/declare';
import { withTexts } from '../engine/display';
import { flag } from '../engine/lists';
import { byId, findOr404 } from '../engine/relations';
import { showRow } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { goodsOf } from './packetParts';
import { editLine, findLine, lineNames, linesTotal, nextLineId } from './paperwork';
import { unitsOf } from './productSearch';
import { supplierName, within } from './purchases';
import { moveStock } from './stock';

const returns: TableRules = {
  search: ['return_no', 'supplier_name'],
  sort: '-return_no',
  statuses: { P: ['Menunggu', 'Pending'], Z: ['Selesai', 'Completed'], X: ['Dibatalkan', 'Canceled'] },
  ignore: ['currentPage'],
  // refunded_amount is a running sum kept for the payment route, so it is blanked in what clients
  // see. With no tax or discount, the total equals the sum of the lines.
  show: (row, call) => {
    const subtotal_amount = linesTotal(row.returnitems);
    return {
      supplier_name: supplierName(call, row),
      purchase_no: byId(call, 'purchase', row.order_id)?.purchase_no ?? '',
      subtotal_amount,
      tax_amount: 0,
      has_discount: false,
      discount_amount: 0,
      total_amount: subtotal_amount,
      refunded_amount: undefined,
    };
  },
  detail: (row, call) => ({
    returnitems: row.returnitems.map((line: Row) => ({
      ...line,
      ...lineNames(call, line),
      purchase_return_id: row.id,
    })),
  }),
  // What stands before `...body` is a default the request may override; what follows is set here,
  // so a new return starts without lines. With 4 returns stored, the number is PR-1005. An update
  // passes the body through as it is.
  read: (body, call, before) =>
    before
      ? body
      : {
          status: 'P',
          return_no: `PR-${1001 + call.rows('purchasereturn').length}`,
          is_paid: 0,
          payment_account_no: '',
          payment_date: null,
          ...body,
          supplier_id: Number(body.supplier_id),
          order_id: Number(body.order_id) || null,
          returnitems: [],
          return_date: `${String(body.return_date ?? call.db.today()).slice(0, 10)} ${call.db.now().slice(11)}`,
        },
};

/**
 * A Refusal thrown by `edit` ends the call, so callbacks check first and change the row
 * afterwards.
 */
const changeReturn = (edit: (row: Row, call: Call) => void) => (call: Call) => {
  const row = findOr404(call, 'purchasereturn', call.body.return_id ?? call.id);
  edit(row, call);
  return ok(showRow(row, returns, call));
};

const returnable = (call: Call) => {
  const row = findOr404(call, 'purchasereturn', call.query.id);
  // A purchase line already in this return, whatever its quantity, is no longer offered. A return
  // without a purchase offers nothing.
  const taken = row.returnitems.map((line: Row) => line.purchase_order_item_id);
  const text = (call.query.search ?? '').toLowerCase();
  const lines: Row[] = (byId(call, 'purchase', row.order_id)?.orderitems ?? []).filter(
    (line: Row) => !taken.includes(line.id),
  );
  const shown = lines.map((line) => {
    const uoms = unitsOf(
      call,
      findOr404(call, 'product', line.product_id),
      byId(call, 'productvariants', line.product_variant_id),
    );
    return withTexts(
      {
        ...lineNames(call, line),
        purchase_return_id: row.id,
        purchase_order_item_id: line.id,
        qty: line.qty,
        ordered_qty: line.qty,
        price: line.price,
        product_uom: { uoms, default_uom: goodsOf(line, call).unit ?? null },
      },
      call.language,
    );
  });
  // Searching comes last because product_item is only filled in while the rows are built.
  return ok(shown.filter((line) => line.product_item.toLowerCase().includes(text)));
};

export const purchaseReturns = [
  table('/purchasereturn', returns),
  special('GET /purchasereturn/returnableitems', returnable),
  view('/purchasereturn/refundableorders', 'purchase', within('Z')),
  special(
    'POST /purchasereturn/additem',
    changeReturn((row, call) => {
      const { item_id, qty, reason, restore_to_stock } = call.body;
      const line = findLine(call, findOr404(call, 'purchase', row.order_id).orderitems, item_id);
      // Of 5 bought, 5 may go back but 6 are refused.
      if (Number(qty) > line.qty)
        throw new Refusal(422, call.say('Jumlah retur melebihi pembelian', 'More than was bought'));
      row.returnitems.push({
        id: nextLineId(call),
        purchase_order_item_id: line.id,
        product_id: line.product_id,
        product_variant_id: line.product_variant_id,
        product_uom_id: Number(call.body.product_uom_id) || null,
        qty: Number(qty) || 1,
        ordered_qty: line.qty,
        price: line.price,
        reason,
        restore_to_stock: flag(restore_to_stock),
      });
    }),
  ),
  special(
    'POST /purchasereturn/updateitem',
    changeReturn((row, call) => editLine(call, row.returnitems, call.body.id, { qty: call.body.qty })),
  ),
  special(
    'POST /purchasereturn/updateattr',
    changeReturn((row, { body }) => {
      if (body.name) row[body.name] = body.value;
    }),
  ),
  special(
    'POST /purchasereturn/updatestatus',
    changeReturn((row, call) => {
      // Checked before any stock moves: a completed or cancelled return would otherwise take its
      // goods out again.
      if (row.status !== 'P') throw new Refusal(422, call.say('Retur sudah ditutup', 'The return is closed'));
      const source = { ref_no: row.return_no, id_data: row.id, status: call.body.status };
      // Cancelling leaves stock alone. For other statuses, each line with restore_to_stock set
      // moves by its negative quantity: 3 returned pieces are booked as -3.
      if (call.body.status !== 'X')
        for (const line of row.returnitems)
          if (line.restore_to_stock) moveStock(call, line, -line.qty, 'OUTGOING', source);
      row.status = call.body.status;
    }),
  ),
  special(
    'POST /purchasereturn/payment',
    changeReturn((row, call) => {
      const { account_id, payment_date, payment_amount } = call.body;
      // Refunds can come in parts. On a return of 100, a payment of 60 leaves it unpaid and a
      // further 40 makes it paid.
      const refunded_amount = (row.refunded_amount ?? 0) + Number(payment_amount);
      Object.assign(row, {
        is_paid: flag(refunded_amount >= linesTotal(row.returnitems)),
        payment_account_no: byId(call, 'account', account_id)?.account_no ?? '',
        payment_date,
        refunded_amount,
      });
    }),
  ),
];
