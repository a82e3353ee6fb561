import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { pinStore, type InStore } from '@/services/storeScope';
import type { Id } from '@/state/records';

type Typed = {
  qty: number;
  inStore: InStore;
  timer: ReturnType<typeof setTimeout>;
  result?: Promise<boolean>;
};

const PAUSE = 1000;

/**
 * Quantities of lines that are changed on the spot: each is sent once it has been left alone for a second, and goes
 * back to the stored one when the service refuses it.
 */
export function useQuantities(save: (line: Id, qty: number) => Promise<boolean>) {
  const [shown, setShown] = useState<Record<string, number>>({});
  const waiting = useRef(new Map<Id, Typed>());

  function send(line: Id): Promise<boolean> {
    const typed = waiting.current.get(line);
    if (!typed) return Promise.resolve(true);
    clearTimeout(typed.timer);
    typed.result ??= typed
      .inStore(() => save(line, typed.qty))
      .then((isSaved) => {
        // Meanwhile another one may have been typed.
        if (waiting.current.get(line) !== typed) return isSaved;
        waiting.current.delete(line);
        setShown(({ [line]: _stored, ...others }) => others);
        return isSaved;
      });
    return typed.result;
  }

  /** Sends what still waits, for a step that builds on it; tells whether the service has taken all of it. */
  const flush = async () => (await Promise.all([...waiting.current.keys()].map(send))).every(Boolean);

  const leave = useEffectEvent(flush);
  useEffect(() => () => void leave(), []);

  return {
    flush,
    of: (line: Id, stored: unknown) => shown[line] ?? (Number(stored) || 0),
    set(line: Id, qty: number) {
      clearTimeout(waiting.current.get(line)?.timer);
      waiting.current.set(line, {
        qty,
        inStore: pinStore(),
        timer: setTimeout(() => void send(line), PAUSE),
      });
      setShown((before) => ({ ...before, [line]: qty }));
    },
  };
}
