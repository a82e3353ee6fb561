import { createContext } from 'react';
import { GET_NOTIFICATIONS_ACTION } from '@/actions/ServiceFacade';
import { useSingleFlight, useRecord } from '@/components/SharedComponents';
import { mergeNotices, type Notice } from './notices';

type Notices = {
  notices: Notice[];
  isLoading: boolean;
  hasFailed: boolean;
  isRefreshing: boolean;
  refresh: () => void;
};

/** Every tab shows a part of the same notices. */
export const SharedNotices = createContext<Notices>({
  notices: [],
  isLoading: true,
  hasFailed: false,
  isRefreshing: false,
  refresh: () => undefined,
});

/** A failed read empties the list as it empties the bell, so that nothing outdated is acted on. */
async function read() {
  const { status, data } = await GET_NOTIFICATIONS_ACTION();
  return { status: true, data: { notices: status ? mergeNotices(data ?? []) : [], hasFailed: !status } };
}

export function useNotices(): Notices {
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
