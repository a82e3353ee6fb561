import { readList } from '@/services/makers';
import type { PermissionNode } from '@/state/records';

/** The access rights of a role, as a tree. */
export const GET_LIST_ROLES_V2_ACTION = readList<PermissionNode>('ROLE_LIST_V2');
