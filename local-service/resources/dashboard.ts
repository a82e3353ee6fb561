/*
 * Computes sales figures from completed orders, along with expenses and returns, for a range of
 * days. One handler compares a period with the one before it, and the other answers in one of
 * three shapes chosen by the type in the query. Both select rows by comparing dates as text, then
 * group and sum them by day or hour. This relies on dates written as year, month, day and then
 * time, since days and hours are cut out at fixed positions.
 */
import { ok } from '../engine/responses';
import { addDays, showDate, toDate } from '../engine/dates';
import { special } from '../engine/declare';
import { showNumber, withTexts } from '../engine/display';
import { groupBy, sum } from '../engine/lists';
import { grouped } from '../engine/relations';
import type { Call, Row } from '../engine/types';
import { lineNames } from './paperwork';

const COLORS = ['#0a84c6', '#2a9d8f', '#e9a23b', '#e76f51', '#6a4c93', '#3d5a80', '#d1495b', '#588157'];

/**
 * Lists the days from start to end, both included, and stops at 400 however long the range is.
 * Starting at noon leaves room for a clock change of an hour without slipping to another date. A
 * start after the end gives an empty list.
 */
const daysBetween = (start: string, end: string): string[] => {
  const days: string[] = [];
  for (
    let day = new Date(`${start}T12:00:00`);
    toDate(day) <= end && days.length < 400;
    day = addDays(day, 1)
  )
    days.push(toDate(day));
  return days;
};

/** All dashboard figures count completed orders only. */
export const completedOrders = (call: Call, start: string, end: string): Row[] =>
  call
    .rows('order')
    .filter(
      (order) => order.status === 'Z' && order.order_date >= start && order.order_date.slice(0, 10) <= end,
    );

const dayOf = (row: Row): string => row.order_date.slice(0, 10);
/**
 * Cuts "14" out of a time of 14:30, at the place after the ten characters of the date and one
 * separator.
 */
const hourOf = (text: string) => text.slice(11, 13);
/**
 * The order's discount is taken off once, after the lines. A line of 50 with 2 pieces costing 15
 * each leaves 20, and a discount of 5 makes the profit 15. A line without a cost counts as pure
 * profit.
 */
const profitOf = (order: Row) =>
  sum(order.orderitems, (line: Row) => line.amount - (line.cost ?? 0) * line.qty) - order.discount_amount;

/**
 * Each value must be a number, because compareSales walks over the names found here and derives a
 * difference and two display texts from each.
 */
export const figures = (orders: Row[]): Row => ({
  total_total_amount: sum(orders, (order) => order.total_amount),
  total_order_amount: sum(orders, (order) => order.order_amount),
  total_gross_profit: sum(orders, profitOf),
  total_payment_amount: sum(orders, (order) => order.paid_amount),
  total_count_transaction: orders.length,
  total_count_item: sum(orders, (order) => sum(order.orderitems, (line: Row) => line.qty)),
});

/** The previous period has the same length and ends the day before this one starts. */
function compareSales(call: Call) {
  const { filter_type = 'H', start_date = call.db.today(), end_date = call.db.today() } = call.query;
  const days = daysBetween(start_date, end_date);
  // Moves each day back by the length of the period: for the 4th to the 6th that is 3 days, which
  // gives the 1st to the 3rd.
  const before = days.map((day) => toDate(addDays(new Date(`${day}T12:00:00`), -days.length)));
  const now = completedOrders(call, start_date, end_date);
  const then = completedOrders(call, before[0] ?? start_date, before.at(-1) ?? start_date);
  const current = figures(now);
  const previous = figures(then);
  const summary: Row = {};
  for (const [name, value] of Object.entries(current)) {
    // Positive when the current period is higher than the previous one.
    const difference = value - previous[name];
    Object.assign(summary, {
      [name]: value,
      [`f${name}`]: showNumber(value),
      [`${name}_diff`]: difference,
      [`f${name}_diff`]: showNumber(difference),
    });
  }
  // The previous period is labelled with this period's dates, so that the chart overlays the two lines.
  const byDay = (orders: Row[], dates: string[]) => {
    const groups = groupBy(orders, dayOf);
    // Days without orders appear with 0, so both lines have the same number of points. The index
    // pairs the first earlier day with the first current day, and so on.
    return dates.map((date, index) => ({
      order_date: days[index],
      hour: null,
      total_amount: sum(groups.get(date) ?? [], (order) => order.total_amount),
    }));
  };
  // Orders of different days that fall in the same hour are added together, and hours without
  // orders are left out.
  const byHour = (orders: Row[]) => {
    const groups = groupBy(orders, (order) => hourOf(order.order_date));
    return [...groups.keys()].sort().map((hour) => ({
      order_date: start_date,
      hour,
      total_amount: sum(groups.get(hour)!, (order) => order.total_amount),
    }));
  };
  // Any filter_type other than "D" gives the hourly series, including the default "H".
  const detail = (orders: Row[], dates: string[]) => ({
    detail: filter_type === 'D' ? byDay(orders, dates) : byHour(orders),
  });
  return ok({ summary, sales: detail(now, days), sales_previous: detail(then, before) });
}

const SOURCES: Record<string, [string, string]> = {
  P: ['Kasir', 'Cashier'],
  H: ['Shopee', 'Shopee'],
  K: ['Tokopedia', 'Tokopedia'],
  L: ['Lazada', 'Lazada'],
};

/**
 * Totals sold quantities twice, by product group and by item within the group. Lines whose product
 * is not found or has no group name are gathered under "Paket".
 */
function soldByGroup(call: Call, orders: Row[]) {
  const lines: Row[] = orders.flatMap((order) => order.orderitems);
  const products = grouped(call, 'product', 'id');
  const groups = groupBy(
    lines,
    (line): string => products.get(line.product_id)?.[0]?.product_group_name ?? 'Paket',
  );
  // Colours are dealt out after sorting, so the best-selling group gets the first one. There are 8
  // colours, so the ninth group starts again at the first.
  return [...groups]
    .map(([name, sold]) => {
      const items = groupBy(sold, (line): string => lineNames(call, line).product_name || 'Paket');
      return {
        name,
        total: sum(sold, (line) => line.qty),
        data: [...items].map(([item, rows]) => ({ name: item, total_qty: sum(rows, (line) => line.qty) })),
      };
    })
    .sort((a, b) => b.total - a.total)
    .map((group, index) => ({ ...group, colors: COLORS[index % COLORS.length]! }));
}

/**
 * Gives one entry for each listed day, with 0 where no row falls on it, so that series built from
 * the same days line up.
 */
const byDate = (days: string[], rows: Row[], date: string, amount: string) => {
  const groups = groupBy(rows, (row) => String(row[date]).slice(0, 10));
  return days.map((day) => ({ date: day, total: sum(groups.get(day) ?? [], (row) => row[amount]) }));
};

/**
 * Lists just the hours that occur. They have two digits, so a plain text sort puts them in the
 * order of the day.
 */
const byHour = (rows: Row[], date: string, amount: string) => {
  const groups = groupBy(rows, (row) => hourOf(String(row[date])));
  return [...groups.keys()]
    .sort()
    .map((hour) => ({ hour, total: sum(groups.get(hour)!, (row) => row[amount]) }));
};

function dashboard(call: Call) {
  const { type = 'C', from = call.db.today(), to = call.db.today() } = call.query;
  const days = daysBetween(from, to);
  const orders = completedOrders(call, from, to);
  // The end is compared without the time, as otherwise rows from the last day would sort after it
  // and be lost.
  const inPeriod = (date: string) => (row: Row) =>
    String(row[date]) >= from && String(row[date]).slice(0, 10) <= to;
  const expenses = call
    .rows('inextrans')
    .filter((row) => row.type === 'E')
    .filter(inPeriod('trans_date'));
  if (type === 'H')
    return ok({
      revenues: byDate(days, orders, 'order_date', 'total_amount'),
      expenses: byDate(days, expenses, 'trans_date', 'amount'),
    });
  if (type === 'F') {
    // Takes orders of any status, unlike the sums. The filter has already made a new array, so
    // sorting here leaves the stored order of the rows alone.
    const recent = call
      .rows('order')
      .filter(inPeriod('order_date'))
      .sort((a, b) => b.order_date.localeCompare(a.order_date))
      .slice(0, 10);
    // Each status an order can have needs a pair here, because spreading a missing pair throws.
    const words: Record<string, [string, string]> = {
      P: ['Menunggu', 'Pending'],
      A: ['Dikonfirmasi', 'Confirmed'],
      S: ['Pengiriman', 'Shipping'],
      T: ['Terkirim', 'Shipped'],
      Z: ['Selesai', 'Completed'],
      X: ['Dibatalkan', 'Canceled'],
    };
    const shown = recent.map(({ id, order_no, order_date, total_amount, status, orderitems }) =>
      withTexts(
        {
          id,
          order_no,
          order_date: showDate(order_date.slice(0, 16), call.language),
          total_amount,
          status,
          status_desc: call.say(...words[status]!),
          items_qty: sum(orderitems, (line: Row) => line.qty),
        },
        call.language,
      ),
    );
    return ok({ recent_orders: { data: shown } });
  }
  // Orders from a source that is not in the table count as cashier sales. Grouping by the
  // translated label merges them with the real cashier orders.
  const sources = [...groupBy(orders, (order) => call.say(...(SOURCES[order.order_source] ?? SOURCES.P!)))]
    .map(([label, rows]) => ({ label, value: sum(rows, (order) => order.total_amount) }))
    .sort((a, b) => b.value - a.value);
  const groups = soldByGroup(call, orders);
  const returns = call
    .rows('salesreturn')
    .filter((row) => row.status !== 'X')
    .filter(inPeriod('return_date'))
    .map((row) => ({
      return_date: row.return_date,
      total: sum(row.returnitems, (line: Row) => line.qty * line.price),
    }));
  // Without returns the list is empty rather than a row of zeros.
  return ok({
    revenues_hourly: byHour(orders, 'order_date', 'total_amount'),
    expenses_hourly: byHour(expenses, 'trans_date', 'amount'),
    returns: returns.length ? byDate(days, returns, 'return_date', 'total') : [],
    revenue_groupings: {
      data: sources,
      colors: sources.map((_, index) => COLORS[index % COLORS.length]),
    },
    sales_item_groupings: {
      data: groups.map(({ name, total, colors }) => ({ label: name, value: total, colors })),
      total_sales_items_groupings: sum(groups, (group) => group.total),
    },
    sales_items_pergroup: groups.map(({ name, total, data, colors }) => ({
      name,
      total_sales_items_pergroup: total,
      data,
      colors,
    })),
  });
}

export const dashboards = [
  special('GET /dashboard', dashboard),
  special('GET /dashboard/comparesales', compareSales),
];
