import { useState } from 'react';

/** State of a reusable dialog; `key` changes with each opening, so that it remounts. */
export function useRecordDialog<About>() {
  const [state, setState] = useState({ key: 0, isVisible: false, record: undefined as About | undefined });
  const { key, ...dialog } = state;
  return {
    key,
    dialog: { ...dialog, onClose: () => setState((before) => ({ ...before, isVisible: false })) },
    /** Does nothing while it is open. */
    open: (record?: About) =>
      setState((before) => (before.isVisible ? before : { key: before.key + 1, isVisible: true, record })),
  };
}

export type OpeningProps<About> = { record?: About; isVisible: boolean; onClose: () => void };
