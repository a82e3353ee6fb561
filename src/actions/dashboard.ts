import { load, mayBeEmpty } from '@/services/factories';
import { dispatch } from '@/state';
import type { Id } from '@/state/records';
import {
  setClickCsat,
  setCompareSale,
  setDashboardC,
  setDashboardF,
  setDashboardH,
  setNews,
} from '@/state/setters';
import { formatWithLocale } from '@/utils/dates';

/** The service sends numbers or numeric strings. */
type Amount = number | string;

type Total =
  | 'total_total_amount'
  | 'total_order_amount'
  | 'total_gross_profit'
  | 'total_payment_amount'
  | 'total_count_transaction'
  | 'total_count_item';
/** Each total, raw and formatted, with its difference from the previous period. */
export type SalesSummary = { [Name in Total | `${Total}_diff`]?: Amount | null } & {
  [Name in `f${Total}` | `f${Total}_diff`]?: string | null;
};
export type SalesEntry = { order_date: string; hour?: Amount | null; total_amount?: Amount };
export type SalesCompareData = {
  summary?: SalesSummary | null;
  sales?: { detail?: SalesEntry[] | null } | null;
  sales_previous?: { detail?: SalesEntry[] | null } | null;
};

export type DailyTotal = { date: string; total: Amount };
export type HourlyTotal = { hour: Amount; total: Amount };
export type GroupSales = {
  name: string;
  total_sales_items_pergroup?: Amount | null;
  colors?: string | null;
  data?: { name: string | null; total_qty: Amount }[] | null;
};
export type DashboardOrder = {
  id?: Id;
  order_no: string;
  order_date: string;
  items_qty: Amount;
  ftotal_amount: string;
  status: string;
  status_desc: string;
};
/** The fields depend on the requested type: "H" by day, "C" by kind, "F" the latest orders. */
export type DashboardData = {
  revenues?: DailyTotal[];
  expenses?: DailyTotal[];
  revenues_hourly?: HourlyTotal[];
  expenses_hourly?: HourlyTotal[];
  returns?: DailyTotal[];
  revenue_groupings?: {
    data?: { label: string | null; value: Amount }[] | null;
    colors?: string[] | null;
  } | null;
  sales_item_groupings?: {
    data?: { label?: string | null; value?: Amount | null; colors?: string | null }[] | null;
    total_sales_items_groupings?: Amount | null;
  } | null;
  sales_items_pergroup?: GroupSales[];
  recent_orders?: { data?: DashboardOrder[] | null } | null;
};

export type NewsItem = { slug: string; title: string; excerpt?: string | null; image?: string | null };

const today = () => formatWithLocale();
const options = { name: 'GET_DASHBOARD_ACTION', fail: 'both' } as const;

const figures = {
  H: load<DashboardData>('DASHBOARD', setDashboardH, options),
  C: load<DashboardData>('DASHBOARD', setDashboardC, options),
  F: load<DashboardData>('DASHBOARD', setDashboardF, options),
};

export const GET_DASHBOARD = (type: keyof typeof figures = 'C', from = today(), to = today()) =>
  figures[type]({ type, from, to });

const compareSales = load<SalesCompareData>('DASHBOARD_COMPARE_SALES', setCompareSale, {
  name: 'GET_DASHBOARD_COMPARE_ACTION',
  fail: 'both',
});

/** Sales of a period and the previous one, by day ("D") or by hour ("H"). */
export const GET_DASHBOARD_COMPARE = (
  filter_type: 'H' | 'D' = 'H',
  start_date = today(),
  end_date = today(),
) => compareSales({ filter_type, start_date, end_date });

export const GET_NEWS = load<NewsItem[]>('/whatsnewlist', setNews, mayBeEmpty);

/** Marks the satisfaction survey as seen, so that it doesn't reopen until the app restarts. */
export const HANDLE_CSAT = () => void dispatch(setClickCsat(true));
