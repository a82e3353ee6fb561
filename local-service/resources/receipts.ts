import { showDate } from '../engine/dates';
import { special } from '../engine/declare';
import { showNumber } from '../engine/display';
import { flag } from '../engine/lists';
import { byId } from '../engine/relations';
import type { Call, Row, ServiceResponse } from '../engine/types';
import { readJpeg } from '../files/pdf';
import { salesReceipt, tillReceipt } from '../files/receipts';
import { customerText } from './orders';
import { lineNames } from './paperwork';

const send = (bytes: Buffer, fileName: string): ServiceResponse => ({
  status: 200,
  bytes,
  contentType: 'application/pdf',
  fileName,
});

/** Previews show the last completed order, or a blank one before the first sale. */
function example(call: Call) {
  const blank: Row = { order_no: 'SO-0001', order_date: call.db.now(), orderitems: [], total_amount: 0 };
  const order = call.rows('order').findLast((row) => row.status === 'Z') ?? blank;
  const lines = order.orderitems.map((line: Row) => ({
    name: lineNames(call, line).product_item,
    qty: line.qty,
    amount: showNumber(line.amount ?? line.qty * line.price),
  }));
  return { order, lines, total: showNumber(order.total_amount) };
}

function sales(call: Call) {
  const { order, lines, total } = example(call);
  const { receipt } = call.settings;
  const customer = byId(call, 'customer', order.customer_id);
  const date = showDate(order.order_date, call.language).slice(0, 11);
  const titled = (field: string, usual: [string, string]) => receipt[`${field}_title`] || call.say(...usual);
  const fact = (field: string, usual: [string, string], value: string) =>
    flag(receipt[field]) ? [{ title: titled(field, usual), value }] : [];
  const signature = flag(receipt.signature) ? call.db.files.get(receipt.signature_image) : undefined;
  const paidWith = byId(call, 'pospaymentmodes', order.payment_mode_id)?.name ?? call.say('Tunai', 'Cash');
  return salesReceipt(
    {
      store: receipt.business_name || call.store.name,
      heading: call.say('Nota Penjualan', 'Sales Receipt'),
      buyer: {
        title: titled('customer_identity', ['Kepada Yth.', 'Bill to']),
        lines: [
          flag(receipt.customer_name) && customerText(call, order),
          flag(receipt.customer_address) && (customer?.address || 'Jl. Braga 12, Bandung'),
          flag(receipt.customer_phone_number) && (customer?.phone || '0812 3456 7890'),
        ].filter((text): text is string => Boolean(text)),
      },
      facts: [
        ...fact('invoice_number', ['No. invoice', 'Invoice no.'], order.order_no),
        ...fact('order_date', ['Tanggal', 'Date'], date),
        ...fact('payment_due_date', ['Jatuh tempo', 'Due date'], date),
        ...fact('payment_method', ['Metode pembayaran', 'Paid with'], paidWith),
      ],
      lines,
      total: fact('total_amount', ['Total', 'Total'], total)[0],
      signature: signature && readJpeg(signature.bytes),
    },
    Number(receipt.receipt_sales_theme_id) || 1,
  );
}

function till(call: Call) {
  const { order, lines, total } = example(call);
  const { pos_receipt_header, pos_receipt_note, pos_hide_order_no } = call.settings;
  return tillReceipt(
    pos_receipt_header || call.store.name,
    [...(flag(pos_hide_order_no) ? [] : [order.order_no]), showDate(order.order_date, call.language)],
    lines,
    { title: 'Total', value: total },
    pos_receipt_note ?? '',
  );
}

export const receipts = [
  special('GET /settingreceipt/preview', (call) => send(sales(call), 'nota.pdf')),
  special('GET /posreceiptpreview/mobile', (call) => send(till(call), 'struk.pdf')),
];
