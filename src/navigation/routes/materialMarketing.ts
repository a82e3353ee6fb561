/*
 * Builds the marketing material stack, with add and edit forms that come from one module and a
 * media preview. Titles are fixed in the table, so params carry only the record or media to show.
 */
import type { MarketingMaterialRecord } from '@/actions/materials';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Media } from './params';

export type MaterialMarketingRoutes = {
  ADD_MATERIAL_MARKETING_SCREEN: undefined;
  /**
   * Editing needs the full existing record, while the add route takes nothing and starts without
   * one.
   */
  EDIT_MATERIAL_MARKETING_SCREEN: { item: MarketingMaterialRecord };
  /**
   * Takes a Media value, not the material record, so the caller picks out what to preview first.
   */
  PREVIEW_MEDIA_MATERIAL_MARKETING_SCREEN: { item: Media };
};

export const MaterialMarketingNavigator = makeStack<MaterialMarketingRoutes>({
  ADD_MATERIAL_MARKETING_SCREEN: {
    screen: screen(() => import('@/modules/franchise/materials/MarketingForm'), 'AddMaterialMarketingScreen'),
    header: 'detail',
    title: 'addMaterialMarketing',
  },
  EDIT_MATERIAL_MARKETING_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/materials/MarketingForm'),
      'EditMaterialMarketingScreen',
    ),
    header: 'detail',
    title: 'editMaterialMarketing',
  },
  PREVIEW_MEDIA_MATERIAL_MARKETING_SCREEN: {
    screen: screen(() => import('@/modules/franchise/PreviewMedia'), 'PreviewMedia'),
    header: 'detail',
    title: 'preview',
  },
});
