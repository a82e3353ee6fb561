import { StyleSheet } from 'react-native';
import { InputDateRange, LAST_7_DAYS, periodText, usePeriod } from '@/components/SharedComponents';

/** Props for a `FilteredList` of closed documents, with the date range above it. */
export function usePeriodBar(empty: string) {
  const { range, field } = usePeriod(LAST_7_DAYS);
  return {
    query: { start_date: range.startDate, end_date: range.endDate },
    top: <InputDateRange type={1} {...field} container={styles.bar} />,
    empty: `${empty}\n${periodText(range)}`,
  };
}

const styles = StyleSheet.create({ bar: { marginBottom: 12 } });
