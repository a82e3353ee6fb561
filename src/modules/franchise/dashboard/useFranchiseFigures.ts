import { useState } from 'react';
import {
  GET_DASHBOARD_CHART_FRANCHISOR_ACTION,
  GET_DASHBOARD_PACKAGE_PRODUCT_FRANCHISOR_ACTION,
  GET_DASHBOARD_PAYMENT_METHOD_FRANCHISOR_ACTION,
  GET_DASHBOARD_SUMMARY_FRANCHISOR_ACTION,
} from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';

type Query = { [field: string]: string | number | undefined };

/** The figures of all outlets, asked for one after the other; without the summary there is nothing to add to. */
export function useFranchiseFigures(query: Query) {
  const [isRefreshing, setRefreshing] = useState(false);
  const key = query;
  const summary = useRecord(() => GET_DASHBOARD_SUMMARY_FRANCHISOR_ACTION(query), { key });
  const payments = useRecord(() => GET_DASHBOARD_PAYMENT_METHOD_FRANCHISOR_ACTION(query), {
    key,
    enabled: summary.phase === 'ready',
  });
  const packages = useRecord(() => GET_DASHBOARD_PACKAGE_PRODUCT_FRANCHISOR_ACTION(query), {
    key,
    enabled: payments.phase !== 'loading',
  });
  const chart = useRecord(() => GET_DASHBOARD_CHART_FRANCHISOR_ACTION(query), {
    key,
    enabled: packages.phase !== 'loading',
  });

  async function refresh() {
    if (isRefreshing) return;
    setRefreshing(true);
    for (const { reload } of [summary, payments, packages, chart]) await reload();
    setRefreshing(false);
  }

  return { summary, payments, packages, chart, isRefreshing, refresh };
}
