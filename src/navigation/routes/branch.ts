import type { BranchRecord } from '@/actions/branches';
import { later } from '../screen';
import { makeStack } from '../table';

export type BranchRoutes = {
  BRANCH_FORM_SCREEN: undefined;
  BRANCH_DETAIL_SCREEN: { branch: BranchRecord };
};

/** A branch of the store, new or opened. */
export const BranchNavigator = makeStack<BranchRoutes>({
  BRANCH_FORM_SCREEN: { screen: later, header: 'form', title: 'addBranch' },
  BRANCH_DETAIL_SCREEN: { screen: later, header: 'detail', title: 'detailBranch' },
});
