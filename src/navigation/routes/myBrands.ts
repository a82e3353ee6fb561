/*
 * Builds the brand stack with settings, details and address screens, each imported from its own
 * module when needed. Settings and details take their title from the params, while address has a
 * fixed one.
 */
import type { FranchiseBrandRecord, FranchiseOutletRecord } from '@/actions/outlets';
import type { StoreInfo } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';

export type MyBrandsRoutes = {
  BRAND_SETTINGS_SCREEN: { title: string; data: FranchiseBrandRecord };
  /**
   * The details route takes an array of outlet records, not the brand, so an empty list is a valid
   * param.
   */
  BRAND_DETAILS_SCREEN: { title: string; detail: FranchiseOutletRecord[] };
  /**
   * Has no title param because the table supplies 'address'.
   */
  BRAND_ADDRESS_SCREEN: { data: StoreInfo };
};

export const MyBrandsNavigator = makeStack<MyBrandsRoutes>({
  BRAND_SETTINGS_SCREEN: {
    screen: screen(() => import('@/modules/franchise/brands/BrandSettingsScreen'), 'BrandSettingsScreen'),
    header: 'detail',
  },
  BRAND_DETAILS_SCREEN: {
    screen: screen(() => import('@/modules/franchise/brands/BrandDetailsScreen'), 'BrandDetailsScreen'),
    header: 'detail',
  },
  BRAND_ADDRESS_SCREEN: {
    screen: screen(() => import('@/modules/franchise/brands/BrandAddressScreen'), 'BrandAddressScreen'),
    header: 'detail',
    title: 'address',
  },
});
