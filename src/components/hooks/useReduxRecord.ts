import { useEffect, useEffectEvent, useState } from 'react';
import { attempt } from '@/services/factories';
import { createFreshness, FRESH } from '@/services/freshness';
import { useFreshness } from './useFreshness';
import { useIsScreenFocused } from './useIsScreenFocused';

type Read = (() => Promise<{ status: boolean }>) & {
  /** Tracked by the action, because writes refetch it without going through this hook. */
  freshness?: ReturnType<typeof createFreshness>;
};

/** Load state for a record in the Redux store, such as the profile. Fetches it while it is missing and after a save. */
export function useReduxRecord<Data extends object>(record: Data, read: Read) {
  const isMissing = Object.keys(record).length === 0;
  const isFocused = useIsScreenFocused();
  const [hasFailed, setFailed] = useState(false);

  const load = () => attempt(read).then((result) => setFailed(!result?.status));
  const loadMissing = useEffectEvent(load);
  useEffect(() => {
    if (isMissing && isFocused) void loadMissing();
  }, [isMissing, isFocused]);

  function reload() {
    setFailed(false);
    return load();
  }
  const freshness = useFreshness(read.freshness ?? UNTRACKED, isMissing ? undefined : reload);
  if (isMissing) return { ...FRESH, phase: hasFailed ? 'failed' : 'loading', reload } as const;
  return { ...freshness, phase: 'ready', data: record, reload } as const;
}

/** Nothing tells when it was read. */
const UNTRACKED = { ...createFreshness(), isOld: () => false };
