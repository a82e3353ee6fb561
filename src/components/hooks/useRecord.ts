import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import type { Freshness } from '@/services/freshness';
import { store } from '@/state';
import { useSelectedStore } from '@/state/hooks';
import { createRecordLoader, type ReadRecord } from './recordLoader';
import { useOnEarlierSave } from './reopened';
import { useIsScreenFocused } from './useIsScreenFocused';

export type LoadedRecord<Data> = Partial<Freshness> & {
  /** The record as last read; absent until then. */
  data?: Data;
  /** "failed" only while there is nothing to show: a failed reload keeps the data and sets `hasReloadFailed`. */
  phase: 'loading' | 'ready' | 'failed';
  /** Reads again and keeps the old data meanwhile; after a write that data is stale until the read succeeds. */
  reload: () => Promise<void>;
};

type Options<Data> = {
  /** Another key is another record. */
  key?: unknown;
  /** Reloads each time the screen gains focus. */
  onFocus?: boolean;
  /** The first read waits until this holds. */
  enabled?: boolean;
  /** The record as the opener has just read it; it stands in for the first read. */
  initial?: Data;
};

/** Reads what a screen is about, and again for another `key` or store. Only the latest request counts. */
export function useRecord<Data>(read: ReadRecord<Data>, options: Options<NoInfer<Data>> = {}) {
  const { key, onFocus = false, enabled = true, initial } = options;
  const shop = useSelectedStore().url_id;
  const identity = JSON.stringify([key, shop]);
  const [loader] = useState(() => createRecordLoader<Data>());
  const state = useSyncExternalStore(loader.subscribe, loader.get);
  const isFocused = useIsScreenFocused();

  const open = useEffectEvent(() => {
    const isGiven = initial !== undefined && loader.get().identity === undefined;
    return loader.open(identity, isGiven ? async () => ({ status: true, data: initial }) : read);
  });
  useEffect(() => {
    if (isFocused && enabled && (onFocus || loader.get().identity !== identity)) void open();
  }, [loader, identity, isFocused, onFocus, enabled]);

  async function reload(how?: { marksStale: boolean }) {
    // A save that outlives a store switch must not look for this record in the new store.
    if (store.getState().auth.store.url_id === shop) await loader.reload(identity, read, how);
  }
  useOnEarlierSave(reload);

  const { data, phase, isStale, hasReloadFailed } = state.identity === identity ? state : loader.initial;
  return {
    data,
    phase,
    isStale,
    hasReloadFailed,
    reload: () => reload(),
    /** Reloads, and runs `next` once a read has succeeded, which may be a later retry. */
    reloadThen: (next: () => void) => loader.reloadThen(identity, read, next),
    /** Reads again without making the data stale, for screens that already show what they saved. */
    refresh: () => reload({ marksStale: false }),
    /** Shows the record that a write responded with, in place of any read under way; reloads if there was none. */
    replace(saved: Data | null | undefined) {
      if (saved === null || saved === undefined) void reload();
      else loader.replace(identity, saved);
    },
  };
}
