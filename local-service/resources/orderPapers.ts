/*
 * Builds the downloadable PDF papers of an order. The routes share one handler factory and differ
 * in their title words and in whether prices appear. Each handler loads the order by the query's
 * id, turns its lines into table rows and hands them to `report` with a line naming the store and
 * the recipient.
 */
import { special } from '../engine/declare';
import { showNumber } from '../engine/display';
import { findOr404 } from '../engine/relations';
import type { Call, Row, ServiceResponse } from '../engine/types';
import { report } from '../files/pdf';
import { customerText } from './orders';
import { lineNames } from './paperwork';

const PDF = 'application/pdf';

/** An order as a PDF, with or without prices. */
const paper =
  (words: [string, string], hasPrices = true) =>
  (call: Call): ServiceResponse => {
    const order = findOr404(call, 'order', call.query.id);
    const title = `${call.say(...words)} ${order.order_no}`;
    const columns = [call.say('Produk', 'Product'), call.say('Jumlah', 'Quantity')];
    if (hasPrices) columns.push(call.say('Harga', 'Price'), 'Total');
    const rows = order.orderitems.map((line: Row) => {
      const { product_item } = lineNames(call, line);
      // With qty 3, price 10000 and discount 5000 the amount is 25000; a missing or non-numeric
      // discount counts as 0.
      const amount = line.qty * line.price - (Number(line.discount) || 0);
      return [product_item, line.qty, ...(hasPrices ? [showNumber(line.price), showNumber(amount)] : [])];
    });
    // The order's own recipient wins over the customer text, and `filter` drops an empty address
    // so that `join` leaves no dangling comma.
    const to = [order.shipping_to || customerText(call, order), order.shipping_address].filter(Boolean);
    return {
      status: 200,
      bytes: report({ title, columns, rows }, `${call.store.name} - ${to.join(', ')}`),
      contentType: PDF,
      fileName: `${order.order_no}.pdf`,
    };
  };

export const orderPapers = [
  special('GET /openorder/pdf', paper(['Pesanan', 'Order'])),
  special('GET /closeorder/pdf', paper(['Pesanan', 'Order'])),
  special('GET /openorder/invoicepdf', paper(['Faktur', 'Invoice'])),
  special('GET /openorder/deliveryorderpdf', paper(['Surat jalan', 'Delivery order'], false)),
  special('GET /openorder/packinglabelpdf', paper(['Label paket', 'Packing label'], false)),
];
