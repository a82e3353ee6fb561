import { useSelector } from 'react-redux';
import { judgeRule, type FeatureRule } from '@/services/rights';
import type { RootState } from '@/state';

/** Says what the signed-in user sees in the selected store; follows when either changes. */
export function useRights() {
  const auth = useSelector((state: RootState) => state.auth);
  return (rule: FeatureRule) => judgeRule(auth, rule).show;
}
