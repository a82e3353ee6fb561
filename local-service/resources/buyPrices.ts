/*
 * Answers what was bought, at which price and from whom, out of posted incoming stock documents.
 * Both handlers start from the same flattened pairs of document and line, narrow them by product
 * or by supplier, and turn them into display rows. The rows then pass through one shared step that
 * searches, sorts and pages them.
 */
import { ok } from '../engine/responses';
import { special } from '../engine/declare';
import { showNumber } from '../engine/display';
import { filterRows, pageOf, sortRows } from '../engine/query';
import { byId } from '../engine/relations';
import type { Call, Row } from '../engine/types';
import { lineNames } from './paperwork';

/** The lines of all posted incoming stock documents, newest document first. */
const received = (call: Call): Row[] =>
  call
    .rows('stockinouts')
    .filter((row) => row.type === 'I' && row.status === 'P')
    .flatMap((document) => document.items.map((line: Row) => ({ document, line })))
    .reverse();

const list = (call: Call, rows: Row[]) => {
  // Paging comes last, so that a search or sort covers the whole result and not just one page.
  // Names can be searched because the rows already hold them on arrival.
  const { part, meta } = pageOf(
    sortRows(
      filterRows(rows, call.query, {
        search: ['trans_no', 'supplier_name', 'product_name', 'product_variant_name'],
      }),
      call.query,
    ),
    call.query,
  );
  return ok(part, { meta });
};

/** Purchase price history of a product or variant. */
const pricesOf = (call: Call) => {
  const [productId, variantId] = call.rest;
  // Path parts are text, so ids are compared as text. With no variant in the path, or 0, Number
  // gives NaN or 0 and lines of all variants pass.
  const lines = received(call).filter(
    ({ line }) =>
      String(line.product_id) === productId &&
      (!Number(variantId) || String(line.product_variant_id) === variantId),
  );
  return list(
    call,
    lines.map(({ document, line }) => {
      // Supplies the price for a line that recorded none of its own. A recorded price of 0 is
      // kept, since ?? gives way only to null and undefined.
      const own =
        byId(call, 'productvariants', line.product_variant_id) ?? byId(call, 'product', line.product_id);
      const { id, trans_no, date } = document;
      return {
        id,
        trans_no,
        date,
        fdate: date,
        supplier_name: byId(call, 'supplier', document.supplier_id)?.name ?? '',
        product_variant_name: lineNames(call, line).product_variant_name,
        qty: line.qty,
        fqty: showNumber(line.qty),
        fbuy_price: showNumber(line.new_buy_price ?? own?.buy_price),
      };
    }),
  );
};

/** The distinct products and variants bought from a supplier. */
const supplierProducts = (call: Call) => {
  const lines = received(call)
    .filter(({ document }) => String(document.supplier_id) === call.id)
    .map(({ line }) => line);
  // A missing, null or 0 variant gives the same key, so product 12 without a variant is "12|0". A
  // Map keeps a repeated key at the place of its first insert, so products stay in the order of
  // their latest purchase.
  const once = new Map(lines.map((line) => [`${line.product_id}|${line.product_variant_id || 0}`, line]));
  return list(
    call,
    [...once.values()].map((line) => {
      const product = byId(call, 'product', line.product_id);
      const variant = byId(call, 'productvariants', line.product_variant_id);
      const { product_name, product_variant_name } = lineNames(call, line);
      return {
        product_id: line.product_id,
        product_variant_id: line.product_variant_id || null,
        product_name,
        product_variant_name,
        product_stock_qty: product?.stock_qty,
        product_variant_stock_qty: variant?.stock_qty ?? null,
        fproduct_buy_price: showNumber(product?.buy_price),
        fproduct_variant_buy_price: variant ? showNumber(variant.buy_price) : '',
      };
    }),
  );
};

export const buyPrices = [
  special('GET /productbuyprices/{id}', pricesOf),
  special('GET /productbuyprices/{id}/{id}', pricesOf),
  special('GET /supplierproducts/{id}', supplierProducts),
];
