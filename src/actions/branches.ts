/*
 * Lists a store's branches and the stores that could become one, and adds, updates or removes a
 * branch. A branch is a store plus two sharing settings, which are also what gets saved.
 */
import { readList, remove, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';

type Shared = { centralized_crm: Flag | null; centralized_product_price: Flag | null };
type OtherStore = { id: Id; name: string; url_id: string; logo?: string | null };
export type BranchRecord = OtherStore & Shared;

export const GET_BRANCHS_ACTION = readList<BranchRecord>('BRANCHS');
/** Stores that are not branches yet. */
export const GET_BRANCH_STORES_ACTION = readList<OtherStore>('BRANCH_STORES');

export const CREATE_BRANCH_ACTION = write<unknown, Shared & { branch_id: Id }>('POST', 'BRANCH_CREATE', {
  done: 'branch_added',
});
/**
 * The body holds only the two settings, so the branch has to be identified outside it.
 */
export const UPDATE_BRANCH_ACTION = write<unknown, Shared>('PUT', 'BRANCH_UPDATE', {
  overlay: false,
  done: 'branch_updated',
});
export const BRANCH_DELETE_ACTION = remove('BRANCH_DELETE');
