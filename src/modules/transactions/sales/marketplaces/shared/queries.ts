/*
 * Limits a column to a period, both ends included. Unless both dates are set, the query is empty
 * and filters nothing.
 */
import { searchCondition, type ListQuery } from '@/actions/ServiceFacade';
import type { Period } from '@/components/SharedComponents';

export const boughtWithin = (period: Period, column: string): ListQuery =>
  period?.startDate && period.endDate
    ? {
        ...searchCondition(0, column, period.startDate, '>='),
        ...searchCondition(1, column, period.endDate, '<='),
      }
    : {};
