import { GET_DASHBOARD, GET_DASHBOARD_COMPARE } from '@/actions/ServiceFacade';
import { useRecord, useSingleFlight, type DateRangeValue } from '@/components/SharedComponents';

/** Requests the comparisons one after the other, then the rest in parallel. */
export function useFigures({ startDate, endDate }: DateRangeValue) {
  const key = [startDate, endDate];
  const compareHour = useRecord(() => GET_DASHBOARD_COMPARE('H', startDate, endDate), { key });
  const compareDate = useRecord(() => GET_DASHBOARD_COMPARE('D', startDate, endDate), {
    key,
    enabled: compareHour.phase !== 'loading',
  });
  const isCompared = compareHour.phase !== 'loading' && compareDate.phase !== 'loading';
  const rest = { key, enabled: isCompared };
  const dataH = useRecord(() => GET_DASHBOARD('H', startDate, endDate), rest);
  const dataC = useRecord(() => GET_DASHBOARD('C', startDate, endDate), rest);
  const dataF = useRecord(() => GET_DASHBOARD('F', startDate, endDate), rest);
  const hasReloadFailed = [compareHour, compareDate, dataH, dataC, dataF].some(
    (record) => record.hasReloadFailed,
  );

  const [refresh, isRefreshing] = useSingleFlight(async () => {
    await compareHour.reload();
    await compareDate.reload();
    for (const { reload } of [dataH, dataC, dataF]) void reload();
  });

  const isLoading = !isCompared || isRefreshing;
  return { compareHour, compareDate, dataH, dataC, dataF, isLoading, isRefreshing, hasReloadFailed, refresh };
}
