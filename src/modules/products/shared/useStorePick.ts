import { useState } from 'react';
import { useAppSelector } from '@/state/hooks';
import type { StoreRecord } from '@/state/records';
import { storeScope } from './storeScope';

/** The stores that a save applies to. Use with `<ModalChecklistStore onChange={setPicked} />`. */
export function useStorePick() {
  const { stores, ...auth } = useAppSelector((state) => state.auth);
  const store = auth.store as StoreRecord;
  const [picked, setPicked] = useState([store]);
  return { setPicked, scope: storeScope(picked, stores, store) };
}
