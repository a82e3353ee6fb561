import { isPosOnly } from '@/actions/stores';
import type { RoleId } from '@/constants/people';
import { useAppSelector } from '@/state/hooks';

/** The stores that a save can reach: those that the user may open, unless his role there is one of `blocked`. */
export function useTargetStores(...blocked: RoleId[]) {
  const stores = useAppSelector((state) => state.auth.stores);
  return stores.filter((store) => !isPosOnly(store) && !blocked.includes(store.role_id));
}
