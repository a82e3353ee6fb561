import { store } from '@/state';

export type SaveSettings<Values> = (all: Values, change: Partial<Values>) => Promise<{ status: boolean }>;

type Overlays<Values> = {
  /** Changed here and accepted by the service since the settings were last read. */
  saved: Partial<Values>;
  /** Changed here and still waiting for the service. */
  pending: Partial<Values>;
};

const without = <Values extends object>(from: Partial<Values>, change: Partial<Values>) =>
  Object.fromEntries(
    Object.entries(from).filter(([name, value]) => change[name as keyof Values] !== value),
  ) as Partial<Values>;

const differs = <Values extends object>(change: Partial<Values>, from: Partial<Values>) =>
  Object.entries(change).some(([name, value]) => from[name as keyof Values] !== value);

const openShop = () => store.getState().auth.store.url_id;

/** Settings that save themselves; a change that the service refuses is taken back. */
export function createSavedSettings<Values extends object>(delay = 0) {
  let overlays: Overlays<Values> = { saved: {}, pending: {} };
  let stored: Values | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isSending = false;
  /** How the latest change is saved, and the store that it was made in. */
  let latest: { save: SaveSettings<Values>; shop: unknown };
  const listeners = new Set<() => void>();

  function set(next: Overlays<Values>) {
    overlays = next;
    listeners.forEach((listener) => listener());
  }

  /** One after another: an older save that arrives late would take the newer one back. */
  async function send() {
    if (isSending) return;
    const change = overlays.pending;
    const confirmed = { ...stored, ...overlays.saved };
    // Switched and back again before it went out: there is nothing to save. Another store has settings of its own.
    if (!differs(change, confirmed) || latest.shop !== openShop()) return set({ ...overlays, pending: {} });
    isSending = true;
    const { status } = await latest.save({ ...confirmed, ...change } as Values, change);
    isSending = false;
    const saved = status ? { ...overlays.saved, ...change } : overlays.saved;
    set({ saved, pending: without(overlays.pending, change) });
    if (Object.keys(overlays.pending).length) void send();
  }

  return {
    get: () => overlays,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** The settings have been read again. */
    follow(read: Values | undefined) {
      stored = read;
      if (Object.keys(overlays.saved).length) set({ ...overlays, saved: {} });
    },
    /** Nothing is saved before the settings have been read. Leaving the screen takes no change back. */
    change(change: Partial<Values>, save: SaveSettings<Values>) {
      if (!stored) return;
      set({ ...overlays, pending: { ...overlays.pending, ...change } });
      latest = { save, shop: openShop() };
      clearTimeout(timer);
      if (delay) timer = setTimeout(() => void send(), delay);
      else void send();
    },
    /** What waits for further changes goes out now. */
    flush() {
      clearTimeout(timer);
      void send();
    },
  };
}
