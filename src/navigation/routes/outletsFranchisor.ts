/*
 * Defines the stack for adding and editing a franchisor's outlets; both routes require a title
 * from the caller, because neither table entry has one.
 */
import type { FranchiseOutletRecord } from '@/actions/outlets';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Titled } from './params';

export type OutletsFranchisorRoutes = {
  ADD_OUTLETS_FRANCHISOR_SCREEN: Titled;
  /**
   * The outlet stays under dataOutlet instead of being spread, so its fields can't clash with
   * title.
   */
  EDIT_OUTLETS_FRANCHISOR_SCREEN: Titled & { dataOutlet: FranchiseOutletRecord };
};

export const OutletsFranchisorNavigator = makeStack<OutletsFranchisorRoutes>({
  ADD_OUTLETS_FRANCHISOR_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/outlets/OutletsFranchisorForm'),
      'OutletsFranchisorForm',
    ),
    header: 'form',
  },
  EDIT_OUTLETS_FRANCHISOR_SCREEN: {
    screen: screen(() => import('@/modules/franchise/outlets/OutletTerms'), 'OutletsFranchisorDetail'),
    header: 'detail',
  },
});
