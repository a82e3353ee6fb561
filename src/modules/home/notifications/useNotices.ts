import { createContext } from 'react';
import { GET_NOTIFICATIONS_ACTION } from '@/actions/ServiceFacade';
import { useSingleFlight, useRecord } from '@/components/SharedComponents';
import { mergeNotices } from './notices';

/** All tabs filter the same list. */
export const SharedNotices = createContext<ReturnType<typeof useNotices> | undefined>(undefined);

/** A failed request clears the list, like the bell's badge, so that nobody acts on stale notices. */
async function read() {
  const { status, data } = await GET_NOTIFICATIONS_ACTION();
  return { status: true, data: { notices: status ? mergeNotices(data ?? []) : [], hasFailed: !status } };
}

export function useNotices() {
  const { data, reload } = useRecord(read, { onFocus: true });
  const [refresh, isRefreshing] = useSingleFlight(reload);
  return {
    notices: data?.notices ?? [],
    isLoading: !data,
    hasFailed: Boolean(data?.hasFailed),
    isRefreshing,
    refresh,
  };
}
