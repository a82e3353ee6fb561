/*
 * Turns the query of a franchise report into two periods, the requested one and the one to compare
 * it with, and supplies the outlets and orders that fall into them. Periods are pairs of dates
 * with both ends included. A report takes `periods` and `chosenOutlets`, passes both to `sales`,
 * and feeds the totals of the two periods to `trend`.
 */
import { addDays, toDate } from '../engine/dates';
import { showNumber } from '../engine/display';
import { sum } from '../engine/lists';
import { callIn } from '../engine/scope';
import type { Call, Row } from '../engine/types';
import { completedOrders } from './dashboard';
import { outletsOf } from './franchiseOutlets';

export type Period = { start: string; end: string };

/**
 * Day 0 of the following month is the last day of the wanted one, so the length of the month needs
 * no table. Going back across January works too, as `Date` carries a negative month into the
 * previous year.
 */
export const month = (day: Date, back = 0): Period => ({
  start: toDate(new Date(day.getFullYear(), day.getMonth() - back, 1, 12)),
  end: toDate(new Date(day.getFullYear(), day.getMonth() - back + 1, 0, 12)),
});

/** The requested period and the previous one. */
export function periods({ query, db }: Call): [Period, Period] {
  const today = db.clock();
  // Counts days back from today, both ends included: `days(6, 0)` is seven days and `days(13, 7)`
  // the seven before them.
  const days = (from: number, to: number): Period => ({
    start: toDate(addDays(today, -from)),
    end: toDate(addDays(today, -to)),
  });
  switch (query.period_format) {
    case 'yesterday':
      return [days(1, 1), days(2, 2)];
    case 'this_week':
      return [days(6, 0), days(13, 7)];
    case 'last_thirty_days':
      return [days(29, 0), days(59, 30)];
    case 'this_month':
      return [month(today), month(today, 1)];
    case 'last_month':
      return [month(today, 1), month(today, 2)];
    case 'monthly': {
      // The middle of the month stands for the whole month; `month` uses only its year and month.
      const day = new Date(`${query.current_month ?? toDate(today).slice(0, 7)}-15T12:00:00`);
      return [month(day), month(day, 1)];
    }
    // Any other format, or none, compares today with yesterday.
    default:
      return [days(0, 0), days(1, 1)];
  }
}

/** The outlets that match the query's city and category. */
export const chosenOutlets = (call: Call): Row[] => {
  // Query values are text, so the ids are converted before comparing. The category is stored in
  // the terms and not on the store, hence the second lookup.
  const { city_id, category_id } = call.query;
  const terms = call.rows('franchiseoutlet');
  return outletsOf(call).filter(
    (store) =>
      (!city_id || String(call.db.settings(store).city_id) === city_id) &&
      (!category_id || String(terms.find((row) => row.id === store.id)?.category_id) === category_id),
  );
};

/**
 * Keeps the order of `stores`, so the results for two periods can be matched by index.
 */
export const sales = (call: Call, stores: Row[], { start, end }: Period) =>
  stores.map((store) => ({ store, orders: completedOrders(callIn(store, call), start, end) }));

/** A total with its change from the previous period. */
export function trend(now: number, before: number): Row {
  // From 80 to 100 is a rise of 25 percent. Growth from zero has no ratio and counts as 100, while
  // zero to zero counts as 0 and is neutral.
  const rate = before ? ((now - before) / before) * 100 : now ? 100 : 0;
  return {
    total: now,
    ftotal: showNumber(now),
    status_rate: rate > 0 ? 'up' : rate < 0 ? 'down' : 'neutral',
    frate: `${showNumber(Math.abs(Math.round(rate * 10) / 10))}%`,
  };
}

export const turnover = (orders: Row[]) => sum(orders, (order) => order.total_amount);
