import { later } from '../screen';
import { makeStack } from '../table';
import type { Item, Titled } from './params';

export type OutletsFranchisorRoutes = {
  ADD_OUTLETS_FRANCHISOR_SCREEN: Titled;
  EDIT_OUTLETS_FRANCHISOR_SCREEN: Titled & { dataOutlet: Item };
};

/** The outlets of a franchisor. */
export const OutletsFranchisorNavigator = makeStack<OutletsFranchisorRoutes>({
  ADD_OUTLETS_FRANCHISOR_SCREEN: { screen: later, header: 'form' },
  EDIT_OUTLETS_FRANCHISOR_SCREEN: { screen: later, header: 'detail' },
});
