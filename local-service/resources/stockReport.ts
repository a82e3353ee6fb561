import { ok } from '../engine/responses';
import { special } from '../engine/declare';
import { withTexts } from '../engine/display';
import { sendSheet } from '../engine/documents';
import { groupBy, sum } from '../engine/lists';
import { filterRows, pageOf, sortRows } from '../engine/query';
import { byId, grouped } from '../engine/relations';
import { callIn } from '../engine/scope';
import type { Call, Row } from '../engine/types';
import { outletsOf } from './franchiseOutlets';

const keyOf = (productId: unknown, variantId: unknown) => `${productId}|${Number(variantId) || 0}`;

const period = ({ query, db }: Call) => {
  const start = (query.start_date || db.today()).slice(0, 10);
  return { start, end: `${(query.end_date || db.today()).slice(0, 10)} 99` };
};

const ins = (rows: Row[]) =>
  sum(
    rows.filter((row) => row.qty > 0),
    (row) => row.qty,
  );
const outs = (rows: Row[]) =>
  -sum(
    rows.filter((row) => row.qty < 0),
    (row) => row.qty,
  );

/** Stock movement totals per tracked product or variant; for a franchisor, across all outlets. */
export const stockSummary = (call: Call): Row[] =>
  call.query.franchisor === '1'
    ? outletsOf(call).flatMap((store) => stockOf(callIn(store, call)))
    : stockOf(call);

function stockOf(call: Call): Row[] {
  const { start, end } = period(call);
  const moves = groupBy(call.rows('stockledger'), (row) => keyOf(row.product_id, row.product_variant_id));
  return call
    .rows('product')
    .filter((product) => Number(product.track_inventory) === 1)
    .flatMap((product) => {
      const variants: (Row | undefined)[] = product.has_variant
        ? (grouped(call, 'productvariants', 'product_id').get(product.id) ?? [])
        : [undefined];
      return variants.map((variant) => {
        const all = moves.get(keyOf(product.id, variant?.id)) ?? [];
        const within = all.filter((row) => row.time >= start && row.time <= end);
        const sisa =
          (variant ?? product).stock_qty -
          sum(
            all.filter((row) => row.time > end),
            (row) => row.qty,
          );
        const of = (form: RegExp) => within.filter((row) => form.test(row.type));
        const other = of(/INCOMING|OUTGOING|PRODUCTION|OPNAME/);
        return {
          store_id: call.store.id,
          store_name: call.store.name,
          photo_xs: (variant ?? product).photo_xs,
          product_id: product.id,
          product_variant_id: variant?.id ?? null,
          product_name: product.name,
          product_variant_name: variant?.name ?? '',
          product_group_name: product.product_group_name,
          sku: (variant ?? product).sku,
          beginning_qty: sisa - sum(within, (row) => row.qty),
          sum_incoming_qty: ins(other),
          sum_outgoing_qty: outs(other),
          sum_return_qty: ins(of(/RETURN|CANCEL/)),
          sum_sales_qty: outs(of(/SALE$/)),
          sisa,
        };
      });
    });
}

/** The single movements of one product, each with the stock before and after it. */
function stockDetail(caller: Call): Row[] {
  const { product_id, product_variant_id } = caller.query;
  // The product may belong to one of the franchisor's outlets.
  const owner = byId(caller, 'product', product_id)
    ? undefined
    : outletsOf(caller).find((store) => caller.db.find('product', product_id ?? '', store));
  const call = owner ? callIn(owner, caller) : caller;
  const { start, end } = period(call);
  const [own] = stockOf(call).filter(
    (row) => keyOf(row.product_id, row.product_variant_id) === keyOf(product_id, product_variant_id),
  );
  let balance = own?.beginning_qty ?? 0;
  return call
    .rows('stockledger')
    .filter(
      (row) =>
        keyOf(row.product_id, row.product_variant_id) === keyOf(product_id, product_variant_id) &&
        row.time >= start &&
        row.time <= end,
    )
    .map(({ qty, time, ...row }) => {
      const beginning_qty = balance;
      balance += qty;
      return withTexts(
        {
          ...row,
          store_name: call.store.name,
          store_logo_xs: call.store.logo,
          date: time,
          // Left raw, because the app formats these two itself.
          fdate: time,
          created_time: time,
          fcreated_time: time,
          beginning_qty,
          incoming_qty: Math.max(0, qty),
          outgoing_qty: Math.max(0, -qty),
          balance_qty: balance,
        },
        call.language,
      );
    });
}

const list = (rows: (call: Call) => Row[]) => (call: Call) => {
  const {
    product_id: _product,
    product_variant_id: _variant,
    start_date: _start,
    end_date: _end,
    ...query
  } = call.query;
  const found = sortRows(
    filterRows(rows(call), query, { search: ['product_name', 'product_variant_name', 'sku', 'ref_no'] }),
    query,
  );
  const { part, meta } = pageOf(found, query);
  return ok(part, { meta });
};

const sheet = (title: string, rows: (call: Call) => Row[], columns: string[]) => (call: Call) =>
  sendSheet(
    {
      title,
      columns: columns.map((name) => name.replaceAll('_', ' ')),
      rows: rows(call).map((row) => columns.map((name) => row[name] ?? '')),
    },
    call,
  );

export const stockReport = [
  special('GET /stockmovement', list(stockSummary)),
  special('GET /stockmovement/detail', list(stockDetail)),
  special(
    'GET /stockmovement/export/summary',
    sheet('Stock Movement', stockSummary, [
      'product_group_name',
      'product_name',
      'product_variant_name',
      'beginning_qty',
      'sum_incoming_qty',
      'sum_outgoing_qty',
      'sum_return_qty',
      'sum_sales_qty',
      'sisa',
    ]),
  ),
  special(
    'GET /stockmovement/export/detail',
    sheet('Stock Movement Detail', stockDetail, [
      'date',
      'ref_no',
      'type',
      'beginning_qty',
      'incoming_qty',
      'outgoing_qty',
      'balance_qty',
    ]),
  ),
];
