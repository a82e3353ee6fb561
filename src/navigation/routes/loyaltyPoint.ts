import { later } from '../screen';
import { makeStack } from '../table';
import type { Item } from './params';

export type LoyaltyPointRoutes = {
  LOYALTY_POINT_FORM_SCREEN: { title: string; type: 'D' | 'P' };
  LOYALTY_POINT_DETAIL_SCREEN: { title: string; data: Item };
};

/** The rewards that points buy. */
export const LoyaltyPointNavigator = makeStack<LoyaltyPointRoutes>({
  LOYALTY_POINT_FORM_SCREEN: { screen: later, header: 'detail' },
  LOYALTY_POINT_DETAIL_SCREEN: { screen: later, header: 'detail' },
});
