import { useState } from 'react';
import { useTargetStores } from '@/components/SharedComponents';
import { ROLES } from '@/constants/people';
import { useAppSelector } from '@/state/hooks';
import type { StoreRecord } from '@/state/records';
import { targetStores } from './targetStores';

/** The stores that a save applies to; `checklist` holds the props of its `ModalChecklistStore`. */
export function useStorePick() {
  const auth = useAppSelector((state) => state.auth);
  const store = auth.store as StoreRecord;
  const stores = useTargetStores(ROLES.SS.id);
  const [picked, setPicked] = useState([store]);
  return {
    checklist: { stores, value: picked, onChange: setPicked },
    ...targetStores(picked, stores, auth.stores, store),
    reset: () => setPicked([store]),
  };
}
