import { useRef } from 'react';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import {
  acceptAfterAll,
  hasChanged,
  queueId,
  submitTo,
  type DocumentKey,
  type WriteResult,
} from './documentQueue';
import { reloadPages, snapshotOf } from './openPages';

const NOT_SENT = { status: false } as const;

/**
 * `submitTo` for a write that must not be booked twice: a payment, a refund, a receipt. After a time-out or a 5xx
 * the form sends again only once a fresh read has shown the document unchanged. If it has changed, the write counts
 * as accepted.
 */
export function useBooking(key: DocumentKey) {
  const inDoubt = useRef<{ before?: string; result: WriteResult }>(undefined);

  return async function book<Result extends WriteResult>(send: () => Promise<Result>) {
    const inStore = pinStore();
    const id = queueId(key);
    const doubt = inDoubt.current;
    if (doubt || snapshotOf(id) === undefined) {
      await reloadPages(id);
      if (snapshotOf(id) === undefined) {
        toast.error(language.reloadFailed);
        return NOT_SENT;
      }
    }
    if (doubt && hasChanged(id, doubt.before)) {
      inDoubt.current = undefined;
      return acceptAfterAll(doubt.result as Result);
    }
    const before = snapshotOf(id);
    const result = await inStore(() => submitTo(key, send));
    inDoubt.current = result.isUncertain && !result.status ? { before, result } : undefined;
    return result;
  };
}
