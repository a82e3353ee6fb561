import {
  GET_DASHBOARD_CHART_FRANCHISOR_ACTION,
  GET_DASHBOARD_OUTLET_TRANSACTION_ACTION,
  GET_DASHBOARD_PACKAGE_PRODUCT_FRANCHISOR_ACTION,
  GET_DASHBOARD_PAYMENT_METHOD_FRANCHISOR_ACTION,
  GET_DASHBOARD_SUMMARY_FRANCHISOR_ACTION,
  type DashboardPeriod,
} from '@/actions/ServiceFacade';
import { useRecord, useSingleFlight } from '@/components/SharedComponents';

type Query = { [field: string]: string | number | undefined };

/** Leaves out the link to the next page, or `useRecord` would read every outlet. */
async function readOutlets(query: Query, order_transaction: 'highest' | 'lowest') {
  const { status, data } = await GET_DASHBOARD_OUTLET_TRANSACTION_ACTION({
    per_page: 5,
    order_transaction_by: 'nominal',
    order_transaction,
    ...query,
  });
  return { status, data };
}

/**
 * Requests the dashboard's figures one after another; a failed summary stops the chain. The query names a preset
 * without its dates, so a new day shows only in the period.
 */
export function useFranchiseFigures(query: Query, period: DashboardPeriod) {
  const key = [query, period];
  const summary = useRecord(() => GET_DASHBOARD_SUMMARY_FRANCHISOR_ACTION(query), { key });
  const afterSummary = { key, enabled: summary.phase === 'ready' };
  const highest = useRecord(() => readOutlets(query, 'highest'), afterSummary);
  const lowest = useRecord(() => readOutlets(query, 'lowest'), afterSummary);
  const payments = useRecord(() => GET_DASHBOARD_PAYMENT_METHOD_FRANCHISOR_ACTION(query), afterSummary);
  const packages = useRecord(() => GET_DASHBOARD_PACKAGE_PRODUCT_FRANCHISOR_ACTION(query), {
    key,
    enabled: payments.phase !== 'loading',
  });
  const chart = useRecord(() => GET_DASHBOARD_CHART_FRANCHISOR_ACTION(query), {
    key,
    enabled: packages.phase !== 'loading',
  });

  const others = [highest, lowest, payments, packages, chart];
  const hasReloadFailed = [summary, ...others].some((record) => record.hasReloadFailed);

  const [refresh] = useSingleFlight(() =>
    summary.reloadThen(async () => {
      for (const { reload } of others) await reload();
    }),
  );

  return { summary, highest, lowest, payments, packages, chart, hasReloadFailed, refresh };
}
