import { useEffect, useState, useSyncExternalStore } from 'react';
import { useOnBackground } from '@/components/SharedComponents';
import { pinStore, type InStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import { readNumber } from '@/utils';
import { createState } from '@/utils/createState';

type Save = (line: Id, qty: number) => Promise<{ status: boolean }>;

type Pending = {
  qty: number;
  inStore: InStore;
  timer: ReturnType<typeof setTimeout>;
  /** An earlier quantity of this line has been sent. */
  isLate: boolean;
  result?: Promise<{ status: boolean }>;
};

const DEBOUNCE = 1000;

/** Kept outside React state, so that a press renders its own row and not the whole list. */
function createQuantities(firstSave: Save) {
  const pending = new Map<Id, Pending>();
  const changes = createState({});
  let save = firstSave;

  function update(line: Id, next?: Pending) {
    clearTimeout(pending.get(line)?.timer);
    if (next) pending.set(line, next);
    else pending.delete(line);
    changes.set({});
  }

  async function send(line: Id) {
    const entry = pending.get(line);
    if (!entry) return true;
    clearTimeout(entry.timer);
    entry.result ??= entry.inStore(() => save(line, entry.qty));
    const { status } = await entry.result;
    if (pending.get(line) === entry) update(line);
    return status;
  }

  return {
    subscribe: changes.subscribe,
    saveWith: (next: Save) => void (save = next),
    get: (line: Id) => pending.get(line)?.qty,
    /** Nothing is sent for a line that is back at its `stored` quantity. */
    set(line: Id, qty: number, stored: unknown) {
      const before = pending.get(line);
      const isLate = Boolean(before?.isLate || before?.result);
      if (qty === readNumber(stored) && !isLate) return update(line);
      const timer = setTimeout(() => void send(line), DEBOUNCE);
      update(line, { qty, inStore: pinStore(), timer, isLate });
    },
    /** Sends all debounced changes now; resolves to true if all were accepted. */
    flush: async () => (await Promise.all([...pending.keys()].map(send))).every(Boolean),
  };
}

export type Quantities = ReturnType<typeof createQuantities>;

/** Quantity steppers of a list of lines. Saves are debounced, and a rejected one is rolled back. */
export function useQuantities(save: Save) {
  const [quantities] = useState(() => createQuantities(save));
  useEffect(() => quantities.saveWith(save), [quantities, save]);
  useEffect(() => () => void quantities.flush(), [quantities]);
  useOnBackground(quantities.flush);
  return quantities;
}

export const useQuantity = (quantities: Quantities, line: Id, stored: unknown) =>
  useSyncExternalStore(quantities.subscribe, () => quantities.get(line)) ?? (Number(stored) || 0);
