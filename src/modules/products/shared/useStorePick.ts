import { useState } from 'react';
import { useAppSelector } from '@/state/hooks';
import type { StoreRecord } from '@/state/records';
import { storeScope } from './storeScope';

/** The stores that a save applies to; `checklist` holds the props of its `ModalChecklistStore`. */
export function useStorePick() {
  const { stores, ...auth } = useAppSelector((state) => state.auth);
  const store = auth.store as StoreRecord;
  const [picked, setPicked] = useState([store]);
  return {
    checklist: { value: picked, onChange: setPicked },
    scope: storeScope(picked, stores, store),
    reset: () => setPicked([store]),
  };
}
