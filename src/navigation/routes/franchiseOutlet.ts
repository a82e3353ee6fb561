import { later } from '../screen';
import { makeStack } from '../table';
import type { Item, Media } from './params';

export type FranchiseOutletRoutes = {
  FRANCHISE_PREVIEW_MEDIA_SCREEN: { item: Media };
  FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN: { item: Item };
};

/** What a franchisee sees of the franchisor's materials. */
export const FranchiseOutletNavigator = makeStack<FranchiseOutletRoutes>({
  FRANCHISE_PREVIEW_MEDIA_SCREEN: { screen: later, header: 'detail', title: 'preview' },
  FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN: { screen: later, header: 'detail', title: 'details' },
});
