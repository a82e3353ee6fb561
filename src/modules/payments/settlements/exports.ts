import {
  EXPORT_SETTLEMENT_ACTION,
  EXPORT_SETTLEMENT_ONLINE_ACTION,
  type ListQuery,
} from '@/actions/ServiceFacade';
import type { DateRangeValue } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Flag, Id } from '@/state/records';

export const exportTitle = () => `Export ${language.settlement.toLowerCase()}`;

/** Exports the payouts of a period, optionally narrowed to a status or a single payout. */
export const exportFunds = ({ startDate, endDate }: DateRangeValue, status?: Flag, id?: Id) =>
  EXPORT_SETTLEMENT_ACTION(
    {
      type: 'xlsx',
      'search_column[]': 'start_date',
      'search_text[]': `${startDate},${endDate}`,
      'search_operator[]': 'range',
    },
    status,
    `Settlement_${startDate}_${endDate}.xlsx`,
    id,
  );

export const exportOnline = ({ startDate, endDate }: DateRangeValue, payment: ListQuery) =>
  EXPORT_SETTLEMENT_ONLINE_ACTION(
    { type: 'xlsx', start_date: startDate, end_date: endDate, ...payment },
    `Settlement_Online${startDate}_${endDate}.xlsx`,
  );
