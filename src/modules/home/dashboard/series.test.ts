import type { DashboardData, SalesCompareData } from '@/actions/ServiceFacade';
import { client } from '../../../../local-service/testing/client';
import { byDay, byHour, alignPeriods, isEmpty, percentShares } from './series';

/** The fixtures end on 18 March. */
const DAYS = ['11', '12', '13', '14', '15', '16', '17'].map((day) => `2026-03-${day}`);
const DAYS_BEFORE = ['04', '05', '06', '07', '08', '09', '10'].map((day) => `2026-03-${day}`);

type Row = Record<string, any>;
const sum = (rows: Row[], field: string) => rows.reduce((total, row) => total + row[field], 0);

test('every chart can be recomputed from the orders, expenses and returns of its period', () => {
  const { ask, data } = client();
  const shop = data.rows('store').find(({ url_id }) => url_id === 'kopi-senja')!;
  const orders = data.rows('order', shop).filter(({ status }) => status === 'Z');
  const expenses = data.rows('inextrans', shop).filter(({ type }) => type === 'E');
  const soldOn = (day: string) =>
    sum(
      orders.filter(({ order_date }) => order_date.startsWith(day)),
      'total_amount',
    );
  const labels = DAYS.map((day) => `${day.slice(8)}/03`);

  const period = 'start_date=2026-03-11&end_date=2026-03-17';
  const figures = (type: string): DashboardData =>
    ask('GET', `/dashboard?type=${type}&from=2026-03-11&to=2026-03-17`);
  const byDate: SalesCompareData = ask('GET', `/dashboard/comparesales?filter_type=D&${period}`);
  expect(alignPeriods(byDate, 'day')).toEqual({
    labels,
    values: DAYS.map(soldOn),
    earlier: DAYS_BEFORE.map(soldOn),
  });
  expect(byDay(figures('H').revenues)).toEqual({ labels, values: DAYS.map(soldOn) });
  expect(byDay(figures('H').expenses).values).toEqual(
    DAYS.map((day) =>
      sum(
        expenses.filter(({ trans_date }) => trans_date.startsWith(day)),
        'amount',
      ),
    ),
  );

  const returns = data.rows('salesreturn', shop).filter(({ status }) => status !== 'X');
  const returnedOn = (day: string) =>
    returns
      .filter(({ return_date }) => return_date.startsWith(day))
      .flatMap(({ returnitems }): Row[] => returnitems)
      .reduce((total, { qty, price }) => total + qty * price, 0);
  expect(byDay(figures('C').returns)).toEqual({ labels, values: DAYS.map(returnedOn) });

  const hours = byHour(figures('C').revenues_hourly);
  const soldAt = (days: string[], hour: string) =>
    sum(
      orders.filter(({ order_date: at }) => days.includes(at.slice(0, 10)) && at.slice(11, 13) === hour),
      'total_amount',
    );
  expect(hours.labels.length).toBeGreaterThan(5);
  expect(hours.values).toEqual(hours.labels.map((hour) => soldAt(DAYS, hour)));
  const byTime: SalesCompareData = ask('GET', `/dashboard/comparesales?filter_type=H&${period}`);
  expect(alignPeriods(byTime, 'hour')).toEqual({
    ...hours,
    earlier: hours.labels.map((hour) => soldAt(DAYS_BEFORE, hour)),
  });
});

test('a single zero point is an empty chart, two are a flat line', () => {
  const day = (date: string, total: number) => ({ date, total });
  expect(isEmpty(byDay())).toBe(true);
  expect(isEmpty(byDay([day('2026-03-01', 0)]))).toBe(true);
  expect(isEmpty(byDay([day('2026-03-01', 0), day('2026-03-02', 0)]))).toBe(false);
  expect(isEmpty({ labels: ['01/03'], values: [0], earlier: [5] })).toBe(false);
});

test('shares are percentages of the total, and 0 when the total is 0', () => {
  expect(percentShares([50, 30, 20])).toEqual([50, 30, 20]);
  expect(percentShares([0, 0])).toEqual([0, 0]);
});
