import { useEffect, useEffectEvent, useState } from 'react';
import { useFront } from './useFront';

/** What the whole app keeps, such as the profile, for a page that is about it: read here only where it is missing. */
export function useKeptRecord(kept: object, read: () => Promise<{ status: boolean }>) {
  const isMissing = Object.keys(kept).length === 0;
  const isFront = useFront();
  const [hasFailed, setFailed] = useState(false);

  const load = () => read().then(({ status }) => setFailed(!status));
  const loadIt = useEffectEvent(load);
  useEffect(() => {
    if (isMissing && isFront) void loadIt();
  }, [isMissing, isFront]);

  function reload() {
    setFailed(false);
    return load();
  }

  return { phase: isMissing ? (hasFailed ? 'failed' : 'loading') : 'ready', reload } as const;
}
