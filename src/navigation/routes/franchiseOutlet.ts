import type { MarketingMaterialRecord } from '@/actions/materials';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Media } from './params';

export type FranchiseOutletRoutes = {
  FRANCHISE_PREVIEW_MEDIA_SCREEN: { item: Media };
  FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN: { item: MarketingMaterialRecord };
};

export const FranchiseOutletNavigator = makeStack<FranchiseOutletRoutes>({
  FRANCHISE_PREVIEW_MEDIA_SCREEN: {
    screen: screen(() => import('@/modules/franchise/PreviewMedia'), 'PreviewMedia'),
    header: 'detail',
    title: 'preview',
  },
  FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/myfranchise/MarketingDetail'),
      'FranchiseDetailMaterialMarketingScreen',
    ),
    header: 'detail',
    title: 'details',
  },
});
