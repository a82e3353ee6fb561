import { concerns, finishedWrites, PATIENCE, recentSaves, withSubjects, type Subject } from './saves';

export type Freshness = {
  /** A write has ended since the data was read, and no read has succeeded since. Nothing is written from it. */
  isStale: boolean;
  /** The latest reload failed; the data is that of an earlier read. */
  hasReloadFailed: boolean;
};

export const FRESH: Freshness = { isStale: false, hasReloadFailed: false };

const writesAtReadOf = new WeakMap<object, number>();

/** Call when a write has ended. The returned check is true for a record whose read had started by then. */
export function rememberWrite() {
  const writes = finishedWrites();
  return (record: object) => (writesAtReadOf.get(record) ?? writes) < writes;
}

type Read = { writes: number; at: number; subjects: readonly Subject[] };

/**
 * Tracks whether some data can be trusted. A reload makes it stale only when a write has ended since it was read,
 * so callers need not tell a reload after a save from a pull to refresh.
 */
export function createFreshness() {
  let state = FRESH;
  const now = (subjects: readonly Subject[] = []): Read => ({
    writes: finishedWrites(),
    at: Date.now(),
    subjects,
  });
  let shown = now();
  let latest = shown;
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
    isBehind: () => finishedWrites() > latest.writes,
    /** When the read started whose data is shown. */
    readAt: () => shown.at,

    /** The saves of this data that it doesn't show yet. Those of `screen` itself count only during its reload. */
    missingSaves: (screen?: string) =>
      recentSaves().filter((save) => {
        if (!latest.subjects.some((subject) => concerns(save, subject))) return false;
        const isOwn = save.screen === screen;
        if (save.order === undefined) return !isOwn && shown.at < save.startedAt + PATIENCE;
        return save.order > shown.writes && (!isOwn || state.isStale);
      }),

    /** Starts a read. Call `end` with its outcome unless it was superseded. */
    read<Result>(read: () => Result, { marksStale = true } = {}) {
      const started = now();
      latest = started;
      set({
        isStale: state.isStale || (marksStale && started.writes > shown.writes),
        hasReloadFailed: false,
      });
      const { result, subjects } = withSubjects(read);
      started.subjects = subjects;
      function end(hasSucceeded: boolean, record?: unknown) {
        if (record && typeof record === 'object') writesAtReadOf.set(record, started.writes);
        if (hasSucceeded) shown = started;
        set(hasSucceeded ? FRESH : { ...state, hasReloadFailed: true });
      }
      return { result, end };
    },

    /** The data was replaced by the response to a write. */
    renew() {
      shown = now(latest.subjects);
      latest = shown;
      set(FRESH);
    },
  };
}
