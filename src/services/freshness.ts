export type Freshness = {
  /** A write has ended since the data was read, and no read has succeeded since. Nothing is written from it. */
  isStale: boolean;
  /** The latest reload failed; the data is that of an earlier read. */
  hasReloadFailed: boolean;
};

export const FRESH: Freshness = { isStale: false, hasReloadFailed: false };

let writeCount = 0;

/** Failed writes count too: after a gateway time-out the service may have stored the change. */
export function countWrite() {
  writeCount += 1;
}

const writesAtReadOf = new WeakMap<object, number>();

/** Call when a write has ended. The returned check is true for a record whose read had started by then. */
export function rememberWrite() {
  const writes = writeCount;
  return (record: object) => (writesAtReadOf.get(record) ?? writes) < writes;
}

/**
 * Tracks whether some data can be trusted. A reload makes it stale only when a write has ended since it was read,
 * so callers need not tell a reload after a save from a pull to refresh.
 */
export function createFreshness() {
  let state = FRESH;
  let writesAtRead = writeCount;
  let writesAtRequest = writeCount;
  const listeners = new Set<() => void>();

  function set(next: Freshness) {
    if (next.isStale === state.isStale && next.hasReloadFailed === state.hasReloadFailed) return;
    state = next;
    listeners.forEach((listener) => listener());
  }

  return {
    get: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** A write has ended since the latest read started. */
    isBehind: () => writeCount > writesAtRequest,

    /** Call when a read starts, and the returned function with its outcome unless it was superseded. */
    startRead({ marksStale = true } = {}) {
      const writesAtStart = writeCount;
      writesAtRequest = writeCount;
      set({ isStale: state.isStale || (marksStale && writesAtStart > writesAtRead), hasReloadFailed: false });
      return (hasSucceeded: boolean, record?: unknown) => {
        if (record && typeof record === 'object') writesAtReadOf.set(record, writesAtStart);
        if (hasSucceeded) writesAtRead = writesAtStart;
        set(hasSucceeded ? FRESH : { ...state, hasReloadFailed: true });
      };
    },
  };
}
