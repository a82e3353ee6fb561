import { screen } from '../screen';
import { makeStack } from '../table';

export type StoreRoutes = {
  EDIT_STORE_SCREEN: undefined;
  ADD_STORE_SCREEN: { addStore: true };
};

export const StoreNavigator = makeStack<StoreRoutes>({
  EDIT_STORE_SCREEN: {
    screen: screen(() => import('@/modules/store/EditStore'), 'EditStore'),
    header: 'detail',
    title: 'editStore',
  },
  ADD_STORE_SCREEN: {
    screen: screen(() => import('@/modules/authentication/signUp/store/RegisterStore'), 'RegisterStore'),
    header: 'form',
    title: 'addStore',
  },
});
