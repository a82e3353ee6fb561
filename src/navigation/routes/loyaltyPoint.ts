/*
 * Builds the loyalty point stack from a form and a detail page, both loaded on demand and both
 * taking their header title from the caller's params.
 */
import type { LoyaltyRewardRecord } from '@/actions/loyalty';
import { screen } from '../screen';
import { makeStack } from '../table';

export type LoyaltyPointRoutes = {
  /**
   * The literal union makes the compiler reject codes other than 'D' and 'P', so a caller holding
   * a plain string must narrow it first.
   */
  LOYALTY_POINT_FORM_SCREEN: { title: string; type: 'D' | 'P' };
  LOYALTY_POINT_DETAIL_SCREEN: { title: string; data: LoyaltyRewardRecord };
};

export const LoyaltyPointNavigator = makeStack<LoyaltyPointRoutes>({
  LOYALTY_POINT_FORM_SCREEN: {
    screen: screen(() => import('@/modules/loyalty/LoyaltyPointForm'), 'LoyaltyPointForm'),
    header: 'detail',
  },
  LOYALTY_POINT_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/loyalty/LoyaltyPointDetail'), 'LoyaltyPointDetail'),
    header: 'detail',
  },
});
