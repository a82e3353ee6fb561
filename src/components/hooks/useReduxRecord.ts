import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { createFreshness, FRESH } from '@/services/freshness';
import { useBackgroundSave } from './pendingSaves';
import { attempt } from './recordLoader';
import { useIsScreenFocused } from './useIsScreenFocused';

type Read = (() => Promise<{ status: boolean }>) & {
  /** Tracked by the action, because writes refetch it without going through this hook. */
  freshness?: ReturnType<typeof createFreshness>;
};

/** Load state for a record in the Redux store, such as the profile. Fetches it only while it is missing. */
export function useReduxRecord(record: object, read: Read) {
  const isMissing = Object.keys(record).length === 0;
  const isFocused = useIsScreenFocused();
  const [hasFailed, setFailed] = useState(false);
  const { subscribe, get, isBehind } = read.freshness ?? UNTRACKED;
  const freshness = useSyncExternalStore(subscribe, get);

  const load = () => attempt(read).then((result) => setFailed(!result?.status));
  const loadMissing = useEffectEvent(load);
  useEffect(() => {
    if (isMissing && isFocused) void loadMissing();
  }, [isMissing, isFocused]);

  function reload() {
    setFailed(false);
    return load();
  }
  const awaitsSave = useBackgroundSave(() => isBehind() && reload());

  if (isMissing) return { ...FRESH, phase: hasFailed ? 'failed' : 'loading', reload } as const;
  return { ...freshness, isStale: freshness.isStale || awaitsSave, phase: 'ready', reload } as const;
}

const UNTRACKED = createFreshness();
