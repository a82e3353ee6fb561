import { useState } from 'react';
import { useOnce } from '../hooks/useOnce';
import { useRecord } from '../hooks/useRecord';

type Outcome = { status: boolean };

/** How the parts of a document's screen change it: what the screen hands to each of them. */
export type DocumentHost = {
  /** Reads the document again. */
  reload: () => unknown;
  /** Told that a change is on its way, and that it has ended. */
  update?: (isBusy: boolean) => void;
};

/** Runs a change of a document and reads it again after a success. Further presses wait for the answer. */
export function useChange({ reload, update }: DocumentHost) {
  const [change] = useOnce(async (send: () => Promise<Outcome>, onDone?: () => void) => {
    update?.(true);
    try {
      const { status } = await send();
      if (!status) return;
      await reload();
      onDone?.();
    } finally {
      update?.(false);
    }
  });
  return change;
}

/** The document that a screen is about. A change also brings the list up to date from which it was opened. */
export function useDocument<Data>(
  read: () => Promise<{ status: boolean; data: unknown }>,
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
