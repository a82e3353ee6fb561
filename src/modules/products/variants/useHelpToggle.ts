import { useState } from 'react';

/** Only one block shows its help text at a time. */
export function useHelpToggle() {
  const [explained, setExplained] = useState<unknown>();
  return (block: unknown) => ({
    isExplained: explained === block,
    onExplain: () => setExplained(explained === block ? undefined : block),
  });
}
