import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { PATIENCE } from '@/services/saves';
import { useAppSelector } from '@/state/hooks';
import type { ReadRecord } from '../hooks/recordLoader';
import { useRecord } from '../hooks/useRecord';
import {
  enqueue,
  pendingJobs,
  queueId,
  sendAndCheck,
  subscribeToQueues,
  type DocumentKey,
  type WriteResult,
} from './documentQueue';
import { registerPage, reloadPages } from './openPages';

type ChangeOptions = {
  /** Identifies a control that stays enabled, so that a repeat is dropped while its write is pending. */
  press?: string;
  /** When to refetch the document. Defaults to after a success. */
  refetch?: 'always' | 'never';
};

/** What a document's screen passes to its child components. */
export type DocumentHost = {
  /** Reloads the document and the list that opened it. */
  reload: () => unknown;
  /** Queues a write, reloads after it, and resolves with whether it was accepted. */
  change: (send: () => Promise<WriteResult>, options?: ChangeOptions) => Promise<boolean>;
  /** A write is pending; whatever is computed from the document's figures waits. */
  isBusy: boolean;
};

type Options = {
  key: DocumentKey;
  /** Refetches when it changes, for a document whose source can change. */
  source?: unknown;
  /** Reloads the list that opened the document. */
  reload?: () => void;
};

/**
 * Whether writes to a document are pending, whichever screen sent them. `isSubmitting` leaves out those of a form that
 * had been waiting for long when the shown document was read.
 */
export function usePendingWrites(key: DocumentKey, readAt = 0) {
  const id = useAppSelector((state) => queueId(key, state.auth.store.url_id));
  const isBusy = useSyncExternalStore(subscribeToQueues, () => pendingJobs(id).length > 0);
  const isSubmitting = useSyncExternalStore(subscribeToQueues, () =>
    pendingJobs(id).some((job) => job.isForm && readAt < job.startedAt + PATIENCE),
  );
  return { id, isBusy, isSubmitting };
}

/** Loads a document that is edited through many small writes, and sends those one at a time. */
export function useDocument<Data>(read: ReadRecord<Data>, { key, source, reload: reloadList }: Options) {
  const snapshot = useRef<string>(undefined);
  async function readWithSnapshot() {
    const result = await read();
    snapshot.current = result.status ? JSON.stringify(result.data) : undefined;
    return result;
  }
  const record = useRecord(readWithSnapshot, { key: [key, source] });
  const { id, isBusy, isSubmitting } = usePendingWrites(key, record.readAt);

  const reloadRecord = useEffectEvent(record.reload);
  useEffect(() => registerPage({ id, reload: () => reloadRecord(), snapshot: () => snapshot.current }), [id]);

  async function reload() {
    reloadList?.();
    await reloadPages(id);
  }

  const change: DocumentHost['change'] = async (send, options) => {
    const { press, refetch } = options ?? {};
    if (press && pendingJobs(id).some((job) => job.press === press)) return false;
    return enqueue(id, { isForm: false, press }, async () => {
      const { status, isUncertain } = await sendAndCheck(id, send);
      if (status) reloadList?.();
      const wantsReload = refetch === 'always' || (status && refetch !== 'never');
      if (wantsReload && !isUncertain) await reloadPages(id);
      return status;
    });
  };

  return {
    ...record,
    isStale: record.isStale || isSubmitting,
    isSaving: record.isSaving || isBusy,
    isBusy,
    reload,
    change,
  };
}

export type OpenDocument<Data> = ReturnType<typeof useDocument<Data>>;
