import type { Id } from '@/state/records';
import { later } from '../screen';
import { makeStack } from '../table';
import type { Add, Item, Reload } from './params';

export type SpecialTypeRoutes = {
  FORM_FEATURED_SPECIAL_SCREEN: undefined;
  FORM_NEW_RELEASE_SPECIAL_SCREEN: undefined;
  FORM_SALE_SPECIAL_SCREEN: undefined;
  FORM_POPULAR_SPECIAL_SCREEN: undefined;
  FORM_OUT_STOCK_SPECIAL_SCREEN: undefined;
  FORM_PRE_ORDER_SPECIAL_SCREEN: undefined;
  FORM_RAW_SPECIAL_SCREEN: undefined;
  FORM_COLLECTION_SPECIAL_SCREEN: { collections: Item[] } & Reload;
  EDIT_COLLECTION_SPECIAL_SCREEN: Item & { collections: Item[] } & Reload;
  FORM_GROUP_LOOKBOOK_SPECIAL_SCREEN: Add;
  EDIT_GROUP_LOOKBOOK_SPECIAL_SCREEN: Item & Reload;
  FORM_LOOKBOOK_SPECIAL_SCREEN: Add;
  EDIT_LOOKBOOK_SPECIAL_SCREEN: { id: Id } & Reload;
};

/** Products that the shop puts forward, collections and look books. */
export const SpecialTypeNavigator = makeStack<SpecialTypeRoutes>({
  FORM_FEATURED_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modSpecialType.addFeatured' },
  FORM_NEW_RELEASE_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modSpecialType.addNewRelease' },
  FORM_SALE_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modSpecialType.addSale' },
  FORM_POPULAR_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modSpecialType.addPopular' },
  FORM_OUT_STOCK_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modSpecialType.addOutOfStock' },
  FORM_PRE_ORDER_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modSpecialType.addPreOrder' },
  FORM_RAW_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modSpecialType.addRawMaterial' },
  FORM_COLLECTION_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modProduct.addCollection' },
  EDIT_COLLECTION_SPECIAL_SCREEN: { screen: later, header: 'detail', title: 'modProduct.changeCollection' },
  FORM_GROUP_LOOKBOOK_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modProduct.addGroupLookBook' },
  EDIT_GROUP_LOOKBOOK_SPECIAL_SCREEN: {
    screen: later,
    header: 'detail',
    title: 'modProduct.updateGroupLookBook',
  },
  FORM_LOOKBOOK_SPECIAL_SCREEN: { screen: later, header: 'form', title: 'modProduct.addLookBook' },
  EDIT_LOOKBOOK_SPECIAL_SCREEN: { screen: later, header: 'detail', title: 'modProduct.updateLookBook' },
});
