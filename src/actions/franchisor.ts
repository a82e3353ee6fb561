import type { ResponseBody } from '@/services/http';
import { read, readList } from '@/services/factories';
import type { Id } from '@/state/records';
import { saveDocument } from './files';
import type { FranchiseOutletRecord } from './outlets';

/** `dateId` is a preset's number, or "" for a picked month. */
export type DashboardPeriod = { dateId: number | ''; dateStart: string; dateEnd: string };

type Named = { id: number; name: string };
type Amount = number | string;

export type TrendFigure = { total?: Amount; ftotal?: string; status_rate?: string; frate?: string };

export type OutletSales = {
  id: Id;
  name?: string;
  logo_xs?: string | null;
  city_name?: string | null;
  ftransaction_nominal?: string;
  ftransaction_nominal_rate?: string;
  nominal_rate_status?: string;
  transaction_count?: Amount;
};
export type PackageSales = {
  package_name?: string | null;
  store_name?: string | null;
  transaction_amount?: Amount;
};
export type PaymentSales = { name?: string; store_name?: string | null; count?: Amount };

export type FranchiseSummary = {
  summary_transaction?: TrendFigure | null;
  total_transaction?: TrendFigure | null;
  cancelled_transaction?: TrendFigure | null;
};

export type FranchiseChart = {
  current_period: string[];
  prev_period: string[];
  current_period_count: number[];
  prev_period_count: number[];
  fcurrent_period_nominal: string[];
  fprev_period_nominal: string[];
};

const rowsOf = <Row>(field: string) => ({
  pick: ({ data }: ResponseBody) => (data as { [field: string]: Row[] } | undefined)?.[field] ?? [],
});

export const GET_DASHBOARD_CITY_FRANCHISOR_ACTION = readList<Named>('DASHBOARD_CITY_FRANCHISOR');
export const GET_DASHBOARD_CATEGORY_FRANCHISOR_ACTION = readList<Named>('DASHBOARD_CATEGORY_FRANCHISOR');
export const GET_DASHBOARD_OUTLET_FRANCHISOR_ACTION = readList<Named & { logo_xs?: string | null }>(
  'DASHBOARD_OUTLET_FRANCHISOR',
);
export const GET_DASHBOARD_SUMMARY_FRANCHISOR_ACTION = read<FranchiseSummary>('DASHBOARD_SUMMARY_FRANCHISOR');
export const GET_DASHBOARD_PAYMENT_METHOD_FRANCHISOR_ACTION = read<{
  payment_method?: PaymentSales[] | null;
}>('DASHBOARD_PAYMENT_METHOD_FRANCHISOR');
export const GET_DASHBOARD_PACKAGE_PRODUCT_FRANCHISOR_ACTION = read<{ product_package?: PackageSales[] }>(
  'DASHBOARD_PACKAGE_PRODUCT_FRANCHISOR',
);
export const GET_DASHBOARD_CHART_FRANCHISOR_ACTION = read<{ dataset?: Partial<FranchiseChart> | null }>(
  'DASHBOARD_CHART_FRANCHISOR',
);

export const GET_DASHBOARD_OUTLET_TRANSACTION_ACTION = readList<OutletSales>(
  'DASHBOARD_SUMMARY_FRANCHISEE',
  rowsOf('franchise'),
);
export const GET_DASHBOARD_SUMMARY_PACKAGE_TRANSACTION_ACTION = readList<PackageSales>(
  'DASHBOARD_SUMMARY_PACKAGE_DETAIL',
  rowsOf('product_package'),
);
export const GET_DASHBOARD_SUMMARY_PAYMENT_METHOD_ACTION = readList<PaymentSales>(
  'DASHBOARD_SUMMARY_PAYMENT_DETAIL',
  rowsOf('payment_method'),
);

export const EXPORT_DASHBOARD_SUMMARY_BY_OUTLET_ACTION = saveDocument('DASHBOARD_SUMMARY_DOWNLOAD_BY_OUTLET');
export const EXPORT_DASHBOARD_SUMMARY_BY_DATE_ACTION = saveDocument('DASHBOARD_SUMMARY_DOWNLOAD_BY_DATE');
export const EXPORT_DASHBOARD_SUMMARY_BY_PAYMENT_ACTION = saveDocument(
  'DASHBOARD_SUMMARY_DOWNLOAD_BY_PAYMENT',
);
export const EXPORT_DASHBOARD_SUMMARY_BY_STOCK_ACTION = saveDocument('DASHBOARD_SUMMARY_DOWNLOAD_BY_STOCK');

export type BudgetSummary = {
  ftotal_royalty?: string;
  ftotal_retained_funds?: string;
  ftotal_amount_omset?: string;
};

export type BudgetRow = {
  budgeting_type_name?: string | null;
  fbudgeting_amount?: string;
  ftransaction_amount?: string;
  fpercentage?: string;
  fbalance_budgeting_amount?: string;
};

/** An outlet's turnover split for a period. */
export type Budgeting = {
  summary?: (BudgetSummary & { performance_description?: string | null }) | null;
  detail?: BudgetRow[] | null;
};

export type OutletReportRow = FranchiseOutletRecord & {
  state_name?: string | null;
  category?: string;
  budgeting?: Budgeting | null;
};

export const GET_REPORT_FRANCHISOR_ACTION = readList<OutletReportRow, BudgetSummary>('GET_OUTLET_REPORT');
