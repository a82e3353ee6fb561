import { later } from '../screen';
import { makeStack } from '../table';

export type StoreRoutes = {
  EDIT_STORE_SCREEN: undefined;
  ADD_STORE_SCREEN: { addStore: true };
};

/** The forms of the merchant's own stores. */
export const StoreNavigator = makeStack<StoreRoutes>({
  EDIT_STORE_SCREEN: { screen: later, header: 'detail', title: 'editStore' },
  ADD_STORE_SCREEN: { screen: later, header: 'form', title: 'addStore' },
});
