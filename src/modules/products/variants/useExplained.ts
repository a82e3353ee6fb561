import { useState } from 'react';

/** Which one of several blocks shows its explanation. */
export function useExplained() {
  const [explained, setExplained] = useState<unknown>();
  return (block: unknown) => ({
    isExplained: explained === block,
    onExplain: () => setExplained(explained === block ? undefined : block),
  });
}
