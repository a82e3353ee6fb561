import { language } from '@/languages';
import { readList, trigger, write } from '@/services/factories';
import { rememberStore } from '@/services/storeScope';
import { dispatch, store } from '@/state';
import type { Flag, Id, PermissionNode } from '@/state/records';
import { setUserPermission } from '@/state/setters';

/** A role that an account of the store can have. */
export type RoleOption = { id: string; name: string };

/** One of the five rights of a feature: to see the list, see a record, add, change and delete. */
export type Access = { name: string; can_access: Flag; lock: Flag; is_hidden: Flag };

/** A feature in the tree of rights, with those below it. */
export type RightsNode = Omit<PermissionNode, 'accesses' | 'child'> & {
  id_key: Id;
  accesses: Access[];
  child: RightsNode[];
};

/** What a role may do in one feature from now on: the names of its rights, joined by commas. */
export type PermissionChange = Pick<RightsNode, 'id_key' | 'key'> & { access: string };

export const GET_STAFF_ROLES_ACTION = readList<RoleOption>('STAFF_ROLES');
export const GET_STAFF_ROLES_V2_ACTION = readList<RoleOption>('STAFF_ROLES');

export const GET_LIST_ROLES_ACTION = readList<PermissionNode>('ROLE_LIST');
export const UPDATE_LIST_ROLES_ACTION = write('PUT', 'ROLE_UPDATE', { done: 'successfully_updated' });

/** The access rights of a role, as a tree. */
export const GET_LIST_ROLES_V2_ACTION = readList<RightsNode>('ROLE_LIST_V2');

/** Reads the user's rights in the selected store, again and again until the service has told them. */
export async function loadRights(retryAfter = 3000) {
  const isCurrent = rememberStore();
  const rights = await GET_LIST_ROLES_V2_ACTION({ role_id: store.getState().auth.store.role_id });
  if (!isCurrent()) return;
  // Only a tree that really came counts: an empty one grants everything.
  if (rights.status && Array.isArray(rights.body?.data)) dispatch(setUserPermission(rights.data));
  else setTimeout(() => isCurrent() && void loadRights(Math.min(retryAfter * 2, 60_000)), retryAfter);
}

export const UPDATE_LIST_ROLES_V2_ACTION = write<RightsNode[], PermissionChange[]>('POST', 'ROLE_UPDATE_V2', {
  done: 'successfully_updated',
  // The user may have the role whose rights were changed: what the app shows follows them.
  after: () => void loadRights(),
});

const resetRights = trigger<RightsNode[]>('POST', 'ROLE_RESET_DEFAULT_V2', {
  name: 'POST_RESET_DEFAULT_ROLE_V2_ACTION',
});

/** Gives a role the rights back that it had at first. */
export const POST_RESET_DEFAULT_ROLE_V2_ACTION = (query: { role_id: string }, name = '') =>
  resetRights(query, undefined, { done: () => `${name} ${language.modSetting.successDefault}` });
