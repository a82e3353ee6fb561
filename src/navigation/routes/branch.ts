import type { BranchRecord } from '@/actions/branches';
import { screen } from '../screen';
import { makeStack } from '../table';

export type BranchRoutes = {
  BRANCH_FORM_SCREEN: undefined;
  BRANCH_DETAIL_SCREEN: { branch: BranchRecord };
};

export const BranchNavigator = makeStack<BranchRoutes>({
  BRANCH_FORM_SCREEN: {
    screen: screen(() => import('@/modules/store/branches/BranchForm'), 'BranchForm'),
    header: 'form',
    title: 'addBranch',
  },
  BRANCH_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/store/branches/BranchDetail'), 'BranchDetail'),
    header: 'detail',
    title: 'detailBranch',
  },
});
