import { StyleSheet } from 'react-native';
import {
  InputDateRange,
  LAST_7_DAYS,
  periodText,
  SideButton,
  usePeriod,
} from '@/components/SharedComponents';
import { language } from '@/languages';

/** Props for a `FilteredList` of closed documents, with the date range above it. */
export function usePeriodBar(empty: string) {
  const { range, field, showToday } = usePeriod(LAST_7_DAYS);
  return {
    query: { start_date: range.startDate, end_date: range.endDate },
    top: <InputDateRange type={1} {...field} container={styles.bar} />,
    empty: `${empty}\n${periodText(range)}`,
    emptyHint: showToday && <SideButton title={language.today} onPress={showToday} />,
  };
}

const styles = StyleSheet.create({ bar: { marginBottom: 12 } });
