import { useRef } from 'react';
import { language } from '@/languages';
import { pinStore } from '@/services/storeScope';
import { toast } from '@/state/overlays';
import { queueId, submitTo, type DocumentKey, type WriteResult } from './documentQueue';
import { reloadPages, snapshotOf } from './openPages';

const NOT_SENT = { status: false } as const;

/**
 * `submitTo` for a write that must not be booked twice: a payment, a refund, a receipt. After a time-out or a 5xx
 * the form sends again only once a fresh read has shown the document unchanged. If it has changed, `onBooked` runs,
 * which should close the form.
 */
export function useBooking(key: DocumentKey, onBooked: () => void) {
  const inDoubt = useRef<{ before?: string }>(undefined);

  return async function book<Result extends WriteResult>(send: () => Promise<Result>) {
    const inStore = pinStore();
    const id = queueId(key);
    if (inDoubt.current) {
      await reloadPages(id);
      if (snapshotOf(id) === undefined) {
        toast.error(language.reloadFailed);
        return NOT_SENT;
      }
      if (hasChanged(id, inDoubt.current.before)) {
        onBooked();
        return NOT_SENT;
      }
    }
    const before = snapshotOf(id);
    const result = await inStore(() => submitTo(key, send));
    inDoubt.current = result.isUncertain ? { before } : undefined;
    if (result.isUncertain && hasChanged(id, before)) onBooked();
    return result;
  };
}

function hasChanged(id: string, before?: string) {
  const now = snapshotOf(id);
  return now !== undefined && now !== before;
}
