/*
 * Builds the franchisor's dashboard: sales summaries, rankings, charts, outlet budgets and sheet
 * downloads. Most reports follow one path: the query gives a period and a choice of outlets,
 * `sales` collects the orders of each outlet from its own store, and the orders are then grouped
 * and totalled. Functions that return plain rows are reused, once wrapped in `paged` for the
 * screen and once in `download` for a sheet. Nothing here changes stored data.
 */
import { ok } from '../engine/responses';
import { DAY, toDate } from '../engine/dates';
import { special } from '../engine/declare';
import { showNumber } from '../engine/display';
import { sendSheet } from '../engine/documents';
import { groupBy, sum } from '../engine/lists';
import { filterRows, pageOf, sortRows } from '../engine/query';
import { byId } from '../engine/relations';
import { callIn } from '../engine/scope';
import type { Call, Row } from '../engine/types';
import { budgetOf, outletsOf, showOutlet } from './franchiseOutlets';
import { chosenOutlets, month, type Period, periods, sales, trend, turnover } from './franchisePeriods';
import { stockSummary } from './stockReport';

function ranking(call: Call): Row[] {
  const [now, before] = periods(call);
  const stores = chosenOutlets(call);
  // Both results are built from the same `stores` array, so the entry at an index is the same
  // outlet in each.
  const earlier = sales(call, stores, before);
  const rows = sales(call, stores, now).map(({ store, orders }, index) => {
    const { total, ftotal, status_rate, frate } = trend(turnover(orders), turnover(earlier[index]!.orders));
    return {
      id: store.id,
      name: store.name,
      logo_xs: store.logo,
      city_name: store.city_name,
      transaction_nominal: total,
      ftransaction_nominal: `Rp ${ftotal}`,
      ftransaction_nominal_rate: frate,
      nominal_rate_status: status_rate,
      status_rate,
      frate,
      transaction_count: orders.length,
    };
  });
  return ordered(call, rows, 'transaction_nominal', 'transaction_count');
}

/** Descending, unless the query asks for ascending. */
function ordered(call: Call, rows: Row[], nominal: string, count: string): Row[] {
  // Only 'lowest' sorts ascending and only 'count' sorts by the count; other values fall back to
  // descending and to the amount. Sorting gets an empty query, so the order comes from the rule
  // built here.
  const { order_transaction_by, order_transaction } = call.query;
  return sortRows(
    rows,
    {},
    {
      sort: `${order_transaction === 'lowest' ? '' : '-'}${order_transaction_by === 'count' ? count : nominal}`,
    },
  );
}

/**
 * Adds the currency to the text of a `trend` result and leaves its total and rate as they are.
 */
const money = (figure: Row): Row => ({ ...figure, ftotal: `Rp ${figure.ftotal}` });

function summary(call: Call) {
  const [now, before] = periods(call);
  const stores = chosenOutlets(call);
  const orders = sales(call, stores, now).flatMap((row) => row.orders);
  const earlier = sales(call, stores, before).flatMap((row) => row.orders);
  // Counted directly from the order table, by status `X`. The order date includes a time, so it is
  // cut to its first ten characters for the end: uncut, an order at noon on the last day would
  // compare as later than that day. The start needs no cut, as a longer text with the same
  // beginning compares as greater.
  const cancelled = ({ start, end }: Period) =>
    sum(
      stores,
      (store) =>
        call.db
          .rows('order', store)
          .filter(
            (order) =>
              order.status === 'X' && order.order_date >= start && order.order_date.slice(0, 10) <= end,
          ).length,
    );
  return ok({
    summary_transaction: money(trend(turnover(orders), turnover(earlier))),
    total_transaction: trend(orders.length, earlier.length),
    cancelled_transaction: trend(cancelled(now), cancelled(before)),
  });
}

/**
 * Orders whose payment mode is not found are collected under '-'.
 */
const modeOf = (call: Call, order: Row): string =>
  byId(call, 'ordermode', order.payment_mode_id)?.name ?? '-';

/** Usage count of each payment method, overall or per outlet. */
function paymentMethods(call: Call, perOutlet: boolean): Row[] {
  const [now] = periods(call);
  const all = sales(call, chosenOutlets(call), now);
  // For the overall view all orders go into one part with an empty store, so the same grouping
  // serves both cases and `store_name` is simply undefined.
  const parts = perOutlet ? all : [{ store: {} as Row, orders: all.flatMap((row) => row.orders) }];
  const rows = parts.flatMap(({ store, orders }) =>
    [...groupBy(orders, (order) => modeOf(call, order))].map(([name, paid]) => ({
      name,
      store_name: store.name,
      count: paid.length,
      nominal: turnover(paid),
    })),
  );
  // Both fields are the count, so the query can reverse the direction but not switch to the
  // amount.
  return ordered(call, rows, 'count', 'count');
}

/** Quantity sold per product group. */
function packages(call: Call, perOutlet: boolean): Row[] {
  const [now] = periods(call);
  // Each product is looked up in the store that sold it, since the line refers to that outlet's
  // products. Lines without a known product or group count under '-'.
  const sold = sales(call, chosenOutlets(call), now).flatMap(({ store, orders }) => {
    const there = callIn(store, call);
    return orders.flatMap((order) =>
      order.orderitems.map((line: Row) => ({
        store_name: store.name,
        package_name: byId(there, 'product', line.product_id)?.product_group_name ?? '-',
        qty: line.qty,
      })),
    );
  });
  // The key joins group and outlet. In the overall view the outlet part is left empty, so lines of
  // the same group merge across outlets.
  const groups = groupBy(sold, (row): string => `${row.package_name}|${perOutlet ? row.store_name : ''}`);
  // Despite its name, `transaction_amount` is a number of pieces and not money.
  const rows = [...groups.values()].map((lines) => ({
    package_name: lines[0].package_name,
    store_name: perOutlet ? lines[0].store_name : undefined,
    transaction_amount: sum(lines, (line: Row) => line.qty),
  }));
  return ordered(call, rows, 'transaction_amount', 'transaction_amount');
}

/** One data point per hour for a single day, otherwise one per day, up to now. */
function series(call: Call, stores: Row[], period: Period) {
  const orders = sales(call, stores, period).flatMap((row) => row.orders);
  const single = period.start === period.end;
  // Thirteen characters reach to the hour and ten to the day. The points below must be written in
  // exactly the same form, because they serve as keys into these groups.
  const groups = groupBy(orders, (order): string => order.order_date.slice(0, single ? 13 : 10));
  const first = new Date(`${period.start}T00:00:00`).getTime();
  // Cut off at the current time, so a running period shows no empty points for hours or days to
  // come.
  const last = Math.min(new Date(`${period.end}T23:00:00`).getTime(), call.db.clock().getTime());
  const points: string[] = [];
  // Daily points are taken at midday, which leaves room for a clock change without landing on a
  // neighbouring date. The second condition makes sure there is at least one point, even if the
  // period starts after `last`.
  for (
    let time = first + (single ? 0 : DAY / 2);
    time <= last || !points.length;
    time += single ? 3_600_000 : DAY
  )
    points.push(
      `${toDate(new Date(time))}${single ? ` ${String(new Date(time).getHours()).padStart(2, '0')}` : ''}`,
    );
  // The labels are padded to a full time only here, after the short forms have served as keys. A
  // point without orders gives 0.
  return {
    points: points.map((point) => (single ? `${point}:00:00` : `${point} 00:00:00`)),
    counts: points.map((point) => groups.get(point)?.length ?? 0),
    nominal: points.map((point) => `Rp ${showNumber(turnover(groups.get(point) ?? []))}`),
  };
}

function charts(call: Call) {
  const stores = chosenOutlets(call);
  // Each period makes its own points, so the two series can differ in length, as with months of 31
  // and 30 days.
  const [now, before] = periods(call).map((period) => series(call, stores, period));
  return ok({
    dataset: {
      current_period: now!.points,
      prev_period: before!.points,
      current_period_count: now!.counts,
      prev_period_count: before!.counts,
      fcurrent_period_nominal: now!.nominal,
      fprev_period_nominal: before!.nominal,
    },
  });
}

/**
 * Wraps a function that returns rows into a handler that searches first and then pages. `field`
 * becomes the key of the list in the response.
 */
const paged = (field: string, rows: (call: Call) => Row[]) => (call: Call) => {
  const { search = '' } = call.query;
  const { part, meta } = pageOf(
    filterRows(rows(call), { search }, { search: ['name', 'package_name', 'store_name', 'city_name'] }),
    call.query,
  );
  return ok({ [field]: part }, { meta });
};

function performance(call: Call) {
  const { start, end } = month(call.db.clock());
  // Defaults to the whole current month. Taking the dates out leaves a `query` without them for
  // filtering and sorting.
  const { start_date = start, end_date = end, ...query } = call.query;
  // The raw terms travel along because `budgetOf` needs them, and are removed again before the
  // answer.
  const rows = call.rows('franchiseoutlet').map((terms) => ({ ...showOutlet(terms, call), terms }));
  // Budgets are worked out after filtering, so the orders of outlets that do not match are not
  // read.
  const found = filterRows(rows, query, { search: ['name', 'city_name'] }).map((row) => ({
    ...row,
    budgeting: budgetOf(call, row.terms, start_date.slice(0, 10), end_date.slice(0, 10)),
  }));
  // Totals cover all matching outlets and not only those on the page.
  const total = (name: string) => `Rp ${showNumber(sum(found, (row: Row) => row.budgeting[name]))}`;
  const { part, meta } = pageOf(sortRows(found, query, { sort: 'name' }), query);
  const summaries = {
    ftotal_royalty: total('royalty'),
    ftotal_retained_funds: total('retained'),
    ftotal_amount_omset: total('omset'),
  };
  return ok(
    part.map(({ terms: _terms, ...row }) => row),
    { meta, summary: summaries },
  );
}

/**
 * Column names serve as keys into the rows and, with spaces for underscores, as headings:
 * `city_name` becomes 'city name'. A missing value leaves the cell empty, while a 0 is printed.
 */
const download = (title: string, rows: (call: Call) => Row[], columns: string[]) => (call: Call) =>
  sendSheet(
    {
      title,
      columns: columns.map((name) => name.replaceAll('_', ' ')),
      rows: rows(call).map((row) => columns.map((name) => row[name] ?? '')),
    },
    call,
  );

/**
 * Takes all outlets that are not pending, so a city or category in the query has no effect here.
 */
const perDate = (call: Call) => {
  const [now] = periods(call);
  const orders = sales(call, outletsOf(call), now).flatMap((row) => row.orders);
  // Without a compare function the entries are sorted as text. That text begins with the date,
  // which is different in each entry, so the oldest day comes first.
  return [...groupBy(orders, (order): string => order.order_date.slice(0, 10))]
    .sort()
    .map(([date, sold]) => ({ date, transactions: sold.length, total_amount: turnover(sold) }));
};

/**
 * The query is replaced and not extended: only the dates of the requested period are passed on,
 * and other filters are dropped.
 */
const stock = (call: Call) => {
  const [{ start, end }] = periods(call);
  return stockSummary({ ...call, query: { franchisor: '1', start_date: start, end_date: end } });
};

/**
 * Includes the HTTP method, so the paths below can be built by appending to it.
 */
const BASE = 'GET /franchise/franchisor/dashboard';

const DOWNLOAD = `${BASE}/summary/download`;

/**
 * Payment methods and packages appear twice, overall as a plain list and per outlet with search
 * and paging. Downloads call the row functions directly and so contain the rows of all pages. The
 * city list goes through a map keyed by city id, which leaves one entry per city.
 */
export const franchiseReport = [
  special(BASE, performance),
  special(`${BASE}/city`, (call) =>
    ok(
      [...new Map(outletsOf(call).map((store) => [call.db.settings(store).city_id, store.city_name]))].map(
        ([id, name]) => ({ id, name }),
      ),
    ),
  ),
  special(`${BASE}/category`, (call) => ok(call.rows('franchisecategory'))),
  special(`${BASE}/summary`, summary),
  special(`${BASE}/summary/charts`, charts),
  special(`${BASE}/summary/franchisee`, paged('franchise', ranking)),
  special(`${BASE}/summary/paymentmethods`, (call) => ok({ payment_method: paymentMethods(call, false) })),
  special(
    `${BASE}/summary/paymentmethods/details`,
    paged('payment_method', (call) => paymentMethods(call, true)),
  ),
  special(`${BASE}/summary/package`, (call) => ok({ product_package: packages(call, false) })),
  special(
    `${BASE}/summary/package/detail`,
    paged('product_package', (call) => packages(call, true)),
  ),
  special(
    `${DOWNLOAD}/salesbyoutlet`,
    download('Penjualan per Outlet', ranking, [
      'name',
      'city_name',
      'transaction_count',
      'transaction_nominal',
    ]),
  ),
  special(
    `${DOWNLOAD}/salesbydate`,
    download('Penjualan per Tanggal', perDate, ['date', 'transactions', 'total_amount']),
  ),
  special(
    `${DOWNLOAD}/salesbypaymentmethod`,
    download('Penjualan per Metode Pembayaran', (call) => paymentMethods(call, true), [
      'name',
      'store_name',
      'count',
      'nominal',
    ]),
  ),
  special(
    `${DOWNLOAD}/stockmovement`,
    download('Mutasi Stok', stock, [
      'store_name',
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
];
