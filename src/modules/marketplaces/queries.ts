import type { ListQuery } from '@/actions/ServiceFacade';
import type { Period } from '@/components/SharedComponents';

/** Orders that were bought within a period, by the column that tells it. */
export const boughtWithin = (period: Period, column: string): ListQuery =>
  period?.startDate && period.endDate
    ? {
        'search_column[0]': column,
        'search_operator[0]': '>=',
        'search_text[0]': period.startDate,
        'search_column[1]': column,
        'search_operator[1]': '<=',
        'search_text[1]': period.endDate,
      }
    : {};
