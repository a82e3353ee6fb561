import { useState } from 'react';

/**
 * Whether these records have loaded, or failed: what comes late pushes away all that is below it, under the finger. Once
 * true, it stays so, as a retry hides nothing that is in use.
 */
export function useHasLoaded(records: readonly { phase: string }[]) {
  const isSettled = records.every(({ phase }) => phase !== 'loading');
  const [hasLoaded, setLoaded] = useState(isSettled);
  if (isSettled && !hasLoaded) setLoaded(true);
  return isSettled || hasLoaded;
}
