import { isRefused, type Feature } from '@/services/rights';
import { useAppSelector } from '@/state/hooks';

/** For the screens that decide what others may do: `isRefused('update')`. */
export function useIsRefused(module: 'staff' | 'staff_privilage') {
  const permissions = useAppSelector((state) => state.auth.user.permissions);
  return (feature: Feature) => isRefused(permissions, module, feature);
}
