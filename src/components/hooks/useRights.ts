import { screenAccess } from '@/services/menu';
import { evaluateRule, type Feature, type FeatureRule } from '@/services/rights';
import type { ScreenName } from '@/services/NavigationService';
import { useAppSelector } from '@/state/hooks';

/** Returns a permission check for the signed-in user in the selected store. */
export function useRights() {
  const auth = useAppSelector((state) => state.auth);
  return (rule: FeatureRule) => evaluateRule(auth, rule).show;
}

/** `useRights` for one module: `may('update')`. */
export function useMay(module: string) {
  const can = useRights();
  return (feature: Feature) => can({ permission: { module, feature } });
}

/** Whether the user may open a drawer screen: `mayOpen('REPORT_SCREEN')`. */
export function useMayOpen() {
  const auth = useAppSelector((state) => state.auth);
  return (screen: ScreenName<'DASHBOARD_NAVIGATOR'>) => screenAccess(auth, screen).show;
}
