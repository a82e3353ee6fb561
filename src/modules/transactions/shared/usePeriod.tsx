import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { InputDateRange, presetPeriod } from '@/components/SharedComponents';
import { formatWithLocale } from '@/utils/dates';

const LAST_SEVEN_DAYS = 3;

/** The date range of a list of closed documents: its query params and the bar that changes it. */
export function usePeriod() {
  const [period, setPeriod] = useState(() => presetPeriod(LAST_SEVEN_DAYS));
  return {
    query: {
      start_date: period?.startDate ?? formatWithLocale(),
      end_date: period?.endDate ?? formatWithLocale(),
    },
    bar: (
      <InputDateRange
        type={1}
        filter={LAST_SEVEN_DAYS}
        disableAll
        range={period}
        onChange={setPeriod}
        container={styles.bar}
      />
    ),
  };
}

const styles = StyleSheet.create({ bar: { marginBottom: 12 } });
