import { evaluateRule, type Feature, type FeatureRule } from '@/services/rights';
import { useAppSelector } from '@/state/hooks';

/** Says what the signed-in user sees in the selected store; follows when either changes. */
export function useRights() {
  const auth = useAppSelector((state) => state.auth);
  return (rule: FeatureRule) => evaluateRule(auth, rule).show;
}

/** The same for one part of the app: `may('update')`. */
export function useMay(module: string) {
  const can = useRights();
  return (feature: Feature) => can({ permission: { module, feature } });
}
