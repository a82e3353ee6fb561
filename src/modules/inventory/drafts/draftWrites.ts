import { useEffect, useEffectEvent, useState } from 'react';
import type { InventoryDocument } from '@/actions/ServiceFacade';
import { enqueue, queueId, sendAndCheck, usePendingWrites } from '@/components/SharedComponents';
import type { WriteOutcome } from '@/services/factories';
import type { Id } from '@/state/records';
import type { StockDocumentKind } from '../kinds';

type Listener = (queue: string, saved?: InventoryDocument) => void;

const listeners = new Set<Listener>();

export const draftKey = (kind: StockDocumentKind, id: Id) => ['stockDraft', kind, id];

/**
 * The one way to change a draft, from its page, a line editor or the scanner. Writes go out in order, and each
 * response reaches the draft's page before the next `send` builds its body.
 */
export function writeDraft(
  kind: StockDocumentKind,
  id: Id,
  send: () => Promise<WriteOutcome<InventoryDocument>>,
  { isForm = false, isStored }: { isForm?: boolean; isStored?: () => boolean } = {},
) {
  const queue = queueId(draftKey(kind, id));
  return enqueue(queue, { isForm }, async () => {
    const result = await sendAndCheck(queue, send, isStored);
    // The check has read the document by itself.
    if (result.status && !result.isUncertain) listeners.forEach((listener) => listener(queue, result.data));
    return result;
  });
}

/**
 * Calls `onSaved` for each accepted write, including one sent by a screen that has since closed, and without a
 * document if the response had none. `isStale` is true while writes are pending whose values
 * this page can't show: those of a form, or of an earlier visit.
 */
export function useDraftWrites(
  kind: StockDocumentKind,
  id: Id,
  onSaved: (saved?: InventoryDocument) => void,
) {
  const pending = usePendingWrites(draftKey(kind, id));
  const [hasEarlierWrites, setEarlierWrites] = useState(pending.isBusy);
  if (hasEarlierWrites && !pending.isBusy) setEarlierWrites(false);
  const onResponse = useEffectEvent<Listener>((queue, saved) => {
    if (queue === pending.id) onSaved(saved);
  });
  useEffect(() => {
    const listener: Listener = (queue, saved) => onResponse(queue, saved);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);
  return { isStale: pending.isSubmitting || hasEarlierWrites };
}
