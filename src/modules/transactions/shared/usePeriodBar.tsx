import { StyleSheet } from 'react-native';
import { InputDateRange, LAST_7_DAYS, usePeriod } from '@/components/SharedComponents';

/** The date range of a list of closed documents: its query params and the bar that changes it. */
export function usePeriodBar() {
  const { range, field } = usePeriod(LAST_7_DAYS);
  return {
    query: { start_date: range.startDate, end_date: range.endDate },
    bar: <InputDateRange type={1} {...field} container={styles.bar} />,
  };
}

const styles = StyleSheet.create({ bar: { marginBottom: 12 } });
