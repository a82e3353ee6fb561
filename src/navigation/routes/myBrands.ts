import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields, Item, Returns } from './params';

export type MyBrandsRoutes = {
  BRAND_SETTINGS_SCREEN: { title: string; data?: Fields } & Returns;
  BRAND_DETAILS_SCREEN: { title: string; detail: Item[]; data: Fields };
  BRAND_ADDRESS_SCREEN: { data?: Fields } & Returns;
};

/** The brand of a franchisor. */
export const MyBrandsNavigator = makeStack<MyBrandsRoutes>({
  BRAND_SETTINGS_SCREEN: { screen: later, header: 'detail' },
  BRAND_DETAILS_SCREEN: { screen: later, header: 'detail' },
  BRAND_ADDRESS_SCREEN: { screen: later, header: 'detail', title: 'address' },
});
