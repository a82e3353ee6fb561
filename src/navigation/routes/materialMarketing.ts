import { later } from '../screen';
import { makeStack } from '../table';
import type { Item, Media } from './params';

export type MaterialMarketingRoutes = {
  ADD_MATERIAL_MARKETING_SCREEN: undefined;
  EDIT_MATERIAL_MARKETING_SCREEN: { item: Item };
  PREVIEW_MEDIA_MATERIAL_MARKETING_SCREEN: { item: Media };
};

/** The marketing materials of a franchisor. */
export const MaterialMarketingNavigator = makeStack<MaterialMarketingRoutes>({
  ADD_MATERIAL_MARKETING_SCREEN: { screen: later, header: 'detail', title: 'addMaterialMarketing' },
  EDIT_MATERIAL_MARKETING_SCREEN: { screen: later, header: 'detail', title: 'editMaterialMarketing' },
  PREVIEW_MEDIA_MATERIAL_MARKETING_SCREEN: { screen: later, header: 'detail', title: 'preview' },
});
