import { attempt } from '@/services/factories';
import { pinStore, type InStore } from '@/services/pinStore';

/** Sends what was changed. */
export type SaveSettings<Values> = (change: Partial<Values>) => Promise<{ status: boolean }>;

type Overlays<Values> = {
  /** Changed here and accepted by the service since the settings were last read. */
  saved: Partial<Values>;
  /** Changed here and still waiting for the service. */
  pending: Partial<Values>;
};

/** The values that haven't been changed again since. */
const without = <Values extends object>(from: Partial<Values>, change: Partial<Values>) =>
  Object.fromEntries(
    Object.entries(from).filter(([name, value]) => change[name as keyof Values] !== value),
  ) as Partial<Values>;

/** The state behind `useSavedSettings`: changes show at once, and roll back if their save fails. */
export function createSavedSettings<Values extends object>(delay = 0) {
  let overlays: Overlays<Values> = { saved: {}, pending: {} };
  let isLoaded = false;
  /** Counts the settings that were opened: another store's show nothing of what was changed in the last one. */
  let opened = 0;
  let unsent: { change: Partial<Values>; save: SaveSettings<Values>; inStore: InStore } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latest: Promise<unknown> = Promise.resolve();
  const listeners = new Set<() => void>();

  function set(next: Overlays<Values>) {
    overlays = next;
    listeners.forEach((listener) => listener());
  }

  /** One after another: an older save that arrives late would take the newer one back. */
  function send() {
    clearTimeout(timer);
    const next = unsent;
    unsent = undefined;
    const sentFrom = opened;
    if (next)
      latest = latest.then(async () => {
        const { change, save, inStore } = next;
        const result = await attempt(() => inStore(() => save(change)));
        if (sentFrom !== opened) return;
        const saved = result?.status ? { ...overlays.saved, ...change } : overlays.saved;
        set({ saved, pending: without(overlays.pending, change) });
      });
    return latest;
  }

  return {
    get: () => overlays,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Call with each newly fetched version of the settings. */
    follow(read: Values | undefined) {
      isLoaded = read !== undefined;
      if (!isLoaded) {
        void send();
        opened += 1;
      }
      set({ saved: {}, pending: isLoaded ? overlays.pending : {} });
    },
    /** Ignored until the settings have loaded. Leaving the screen doesn't cancel a change. */
    change(change: Partial<Values>, save: SaveSettings<Values>, isConfirmed = false) {
      if (!isLoaded) return;
      set({ ...overlays, pending: { ...overlays.pending, ...change } });
      unsent = { change: { ...unsent?.change, ...change }, save, inStore: pinStore() };
      clearTimeout(timer);
      if (delay && !isConfirmed) timer = setTimeout(send, delay);
      else void send();
    },
    /** Sends debounced changes now. Resolves when no save is running any more. */
    flush: send,
  };
}
