import type { CollectionNode } from '@/actions/collections';
import type { LookBookGroupRecord } from '@/actions/lookbooks';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Add } from './params';

export type SpecialTypeRoutes = {
  FORM_FEATURED_SPECIAL_SCREEN: undefined;
  FORM_NEW_RELEASE_SPECIAL_SCREEN: undefined;
  FORM_SALE_SPECIAL_SCREEN: undefined;
  FORM_POPULAR_SPECIAL_SCREEN: undefined;
  FORM_OUT_STOCK_SPECIAL_SCREEN: undefined;
  FORM_PRE_ORDER_SPECIAL_SCREEN: undefined;
  FORM_RAW_SPECIAL_SCREEN: undefined;
  FORM_COLLECTION_SPECIAL_SCREEN: { collections: CollectionNode[] };
  EDIT_COLLECTION_SPECIAL_SCREEN: CollectionNode & { collections: CollectionNode[] };
  FORM_GROUP_LOOKBOOK_SPECIAL_SCREEN: Add;
  EDIT_GROUP_LOOKBOOK_SPECIAL_SCREEN: LookBookGroupRecord;
  FORM_LOOKBOOK_SPECIAL_SCREEN: Add;
  EDIT_LOOKBOOK_SPECIAL_SCREEN: { id: Id };
};

const special = () => import('@/modules/specials/products/SpecialForm');
const collection = () => import('@/modules/specials/collections/CollectionForm');
const lookBookGroup = () => import('@/modules/specials/lookbooks/GroupForm');

export const SpecialTypeNavigator = makeStack<SpecialTypeRoutes>({
  FORM_FEATURED_SPECIAL_SCREEN: {
    screen: screen(special, 'FeaturedForm'),
    header: 'form',
    title: 'modSpecialType.addFeatured',
  },
  FORM_NEW_RELEASE_SPECIAL_SCREEN: {
    screen: screen(special, 'LatestReleaseForm'),
    header: 'form',
    title: 'modSpecialType.addNewRelease',
  },
  FORM_SALE_SPECIAL_SCREEN: {
    screen: screen(special, 'SaleForm'),
    header: 'form',
    title: 'modSpecialType.addSale',
  },
  FORM_POPULAR_SPECIAL_SCREEN: {
    screen: screen(special, 'PopularForm'),
    header: 'form',
    title: 'modSpecialType.addPopular',
  },
  FORM_OUT_STOCK_SPECIAL_SCREEN: {
    screen: screen(special, 'EmptyStockForm'),
    header: 'form',
    title: 'modSpecialType.addOutOfStock',
  },
  FORM_PRE_ORDER_SPECIAL_SCREEN: {
    screen: screen(special, 'PreOrderForm'),
    header: 'form',
    title: 'modSpecialType.addPreOrder',
  },
  FORM_RAW_SPECIAL_SCREEN: {
    screen: screen(special, 'RawMaterialForm'),
    header: 'form',
    title: 'modSpecialType.addRawMaterial',
  },
  FORM_COLLECTION_SPECIAL_SCREEN: {
    screen: screen(collection, 'FormCollectionSpecial'),
    header: 'form',
    title: 'modProduct.addCollection',
  },
  EDIT_COLLECTION_SPECIAL_SCREEN: {
    screen: screen(collection, 'EditCollectionSpecial'),
    header: 'detail',
    title: 'modProduct.changeCollection',
  },
  FORM_GROUP_LOOKBOOK_SPECIAL_SCREEN: {
    screen: screen(lookBookGroup, 'FormGroupLookBookSpecial'),
    header: 'form',
    title: 'modProduct.addGroupLookBook',
  },
  EDIT_GROUP_LOOKBOOK_SPECIAL_SCREEN: {
    screen: screen(lookBookGroup, 'EditGroupLookBookSpecial'),
    header: 'detail',
    title: 'modProduct.updateGroupLookBook',
  },
  FORM_LOOKBOOK_SPECIAL_SCREEN: {
    screen: screen(() => import('@/modules/specials/lookbooks/FormLookBookSpecial'), 'FormLookBookSpecial'),
    header: 'form',
    title: 'modProduct.addLookBook',
  },
  EDIT_LOOKBOOK_SPECIAL_SCREEN: {
    screen: screen(() => import('@/modules/specials/lookbooks/EditLookBookSpecial'), 'EditLookBookSpecial'),
    header: 'detail',
    title: 'modProduct.updateLookBook',
  },
});
