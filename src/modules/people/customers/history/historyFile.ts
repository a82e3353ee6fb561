import type { Period } from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import { formatWithLocale } from '@/utils';

/** "Customer-Orders-12-2026-03-01-2026-03-31.xlsx"; a one-day period has one date. */
export function historyFile(name: string, customer: Id, period: Period) {
  const days = period
    ? [...new Set([period.startDate, period.endDate].map((day) => formatWithLocale(day)))]
    : [];
  return `${[name, customer, ...days].join('-')}.xlsx`;
}
