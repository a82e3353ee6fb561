import { useEffect, useEffectEvent, useState } from 'react';

/** What the whole app keeps, such as the profile, for a page that is about it: read here only where it is missing. */
export function useKeptRecord(kept: object, read: () => Promise<{ status: boolean }>) {
  const isMissing = Object.keys(kept).length === 0;
  const [hasFailed, setFailed] = useState(false);

  async function reload() {
    setFailed(false);
    setFailed(!(await read()).status);
  }

  const load = useEffectEvent(reload);
  useEffect(() => {
    if (isMissing) void load();
  }, [isMissing]);

  return { phase: isMissing ? (hasFailed ? 'failed' : 'loading') : 'ready', reload } as const;
}
