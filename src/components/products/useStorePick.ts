import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state';
import type { StoreRecord } from '@/state/records';
import { storeScope } from './storeScope';

/** The stores that a save reaches: `<ModalChecklistStore onChange={setPicked} />` asks for them. */
export function useStorePick() {
  const { stores, ...auth } = useSelector((state: RootState) => state.auth);
  const store = auth.store as StoreRecord;
  const [picked, setPicked] = useState([store]);
  return { setPicked, scope: storeScope(picked, stores, store) };
}
