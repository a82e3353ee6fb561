import { useRef, useState } from 'react';
import type { ReadRecord } from '../hooks/recordLoader';
import { useRecord } from '../hooks/useRecord';

/** How the parts of a document's screen change it: what the screen hands to each of them. */
export type DocumentHost = {
  /** Reads the document again. */
  reload: () => unknown;
  /** Told that a change is on its way, and that it has ended. */
  update?: (isBusy: boolean) => void;
};

/**
 * Runs a change of a document, reads it again after a success, and tells whether it was one. While a change is on
 * its way, another one is not begun.
 */
export function useChange({ reload, update }: DocumentHost) {
  const isRunning = useRef(false);
  return async (send: () => Promise<{ status: boolean }>) => {
    if (isRunning.current) return false;
    isRunning.current = true;
    update?.(true);
    try {
      const { status } = await send();
      if (status) await reload();
      return status;
    } finally {
      isRunning.current = false;
      update?.(false);
    }
  };
}

/** The document that a screen is about. A change also brings the list up to date from which it was opened. */
export function useDocument<Data>(
  read: ReadRecord<Data>,
  { key, reload }: { key: unknown; reload?: () => void },
) {
  const record = useRecord<Data>(read, { key });
  const [isBusy, update] = useState(false);
  async function refresh() {
    reload?.();
    await record.reload();
  }
  const change = useChange({ reload: refresh, update });
  return { ...record, reload: refresh, isBusy, update, change };
}

export type OpenDocument<Data> = ReturnType<typeof useDocument<Data>>;
