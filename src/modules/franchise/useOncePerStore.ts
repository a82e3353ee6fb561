/*
 * Tracks in device storage for which stores something was dismissed, one list of store ids per
 * key.
 */
import { useEffect, useState } from 'react';
import { storage } from '@/platform/storage';
import { useSelectedStore } from '@/state/hooks';
import { sameId } from '@/utils/values';

type Id = string | number;

async function readStores(key: string): Promise<Id[]> {
  try {
    const stores: unknown = JSON.parse((await storage.get(key)) ?? '[]');
    return Array.isArray(stores) ? stores : [];
  } catch {
    // Unreadable content counts as an empty list, so the item is shown again.
    return [];
  }
}

/** Shows something until it is dismissed; remembered per store on this device. */
export function useOncePerStore(key: string, wait = 0) {
  const store = useSelectedStore().store_id as Id;
  const [shownFor, setShownFor] = useState<Id>();
  useEffect(() => {
    // `clearTimeout` can't stop a read that has already begun; this flag keeps its late result
    // from being applied.
    let isWanted = true;
    const timer = setTimeout(async () => {
      const isClosed = (await readStores(key)).some((id) => sameId(id, store));
      if (isWanted) setShownFor(isClosed ? undefined : store);
    }, wait);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [key, store, wait]);

  async function close() {
    setShownFor(undefined);
    await storage.set(key, JSON.stringify([...(await readStores(key)), store]));
  }
  // After a switch of store, `shownFor` still holds the old one until the new check ends, so it
  // must match.
  return { isShown: shownFor !== undefined && shownFor === store, close: () => void close() };
}
