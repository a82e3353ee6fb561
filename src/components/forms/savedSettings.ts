import { rememberWrite } from '@/services/freshness';
import { pinStore, rememberStore, type InStore } from '@/services/pinStore';

/** `accepted` holds values from the response, which override those that were sent. */
export type SaveSettings<Values> = (
  all: Values,
  change: Partial<Values>,
) => Promise<{ status: boolean; accepted?: Partial<Values> }>;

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

/** The state behind `useSavedSettings`: optimistic changes that roll back if their save fails. */
export function createSavedSettings<Values extends object>(delay = 0) {
  let overlays: Overlays<Values> = { saved: {}, pending: {} };
  let stored: Values | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let sending: ReturnType<SaveSettings<Values>> | undefined;
  let latest: { save: SaveSettings<Values>; inStore: InStore; isStoreSelected: () => boolean };
  let predatesSave: ((read: Values) => boolean) | undefined;
  const listeners = new Set<() => void>();

  const hasPending = () => Object.keys(overlays.pending).length > 0;

  function set(next: Overlays<Values>) {
    overlays = next;
    listeners.forEach((listener) => listener());
  }

  /** One after another: an older save that arrives late would take the newer one back. */
  async function send(isConfirmed = false): Promise<void> {
    if (sending || !(hasPending() || isConfirmed)) return;
    const change = overlays.pending;
    const confirmed = { ...stored, ...overlays.saved };
    // Toggled back before it was sent, so there is nothing to save.
    if (!isConfirmed && !differs(change, confirmed)) return set({ ...overlays, pending: {} });
    sending = latest.inStore(() => latest.save({ ...confirmed, ...change } as Values, change));
    const { status, accepted } = await sending;
    sending = undefined;
    if (status) predatesSave = rememberWrite();
    const saved = status ? { ...overlays.saved, ...change, ...accepted } : overlays.saved;
    set({ saved, pending: without(overlays.pending, change) });
    return send();
  }

  return {
    get: () => overlays,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Call with each newly fetched version of the settings. */
    follow(read: Values | undefined) {
      // Pending changes are merged into the settings of their own store.
      if (hasPending() && (!read || !latest.isStoreSelected())) return;
      stored = read;
      // A slow read that a save has overtaken still holds the old values.
      if (read && predatesSave?.(read) && latest.isStoreSelected()) return;
      if (Object.keys(overlays.saved).length) set({ ...overlays, saved: {} });
    },
    /**
     * Ignored until the settings have loaded. Leaving the screen doesn't cancel a change. One that the user has
     * confirmed is sent at once, even if it makes no difference.
     */
    change(change: Partial<Values>, save: SaveSettings<Values>, isConfirmed = false) {
      if (!stored) return;
      set({ ...overlays, pending: { ...overlays.pending, ...change } });
      latest = { save, inStore: pinStore(), isStoreSelected: rememberStore() };
      clearTimeout(timer);
      if (delay && !isConfirmed) timer = setTimeout(() => void send(), delay);
      else void send(isConfirmed);
    },
    /** Sends debounced changes now. Resolves when no save is running any more. */
    async flush() {
      clearTimeout(timer);
      while (sending) await sending;
      await send();
    },
  };
}
