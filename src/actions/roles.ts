import { language } from '@/languages';
import { readList, trigger, write, type Prepared } from '@/services/factories';
import { markRequests, rememberStore } from '@/services/pinStore';
import { dispatch, store } from '@/state';
import type { Flag, Id, PermissionNode } from '@/state/records';
import { setUserPermission } from '@/state/setters';

export type RoleOption = { id: string; name: string };

/** One of a feature's five rights: list, view, create, update, delete. */
export type Access = { name: string; can_access: Flag; lock: Flag; is_hidden: Flag };

export type RightsNode = Omit<PermissionNode, 'accesses' | 'child'> & {
  id_key: Id;
  accesses: Access[];
  child: RightsNode[];
};

/** `access` is the full, comma-separated list of granted rights. */
export type PermissionChange = Pick<RightsNode, 'id_key' | 'key'> & { access: string };

export const GET_STAFF_ROLES_ACTION = readList<RoleOption>('STAFF_ROLES');
export const GET_STAFF_ROLES_V2_ACTION = readList<RoleOption>('STAFF_ROLES');

export const GET_LIST_ROLES_ACTION = readList<PermissionNode>('ROLE_LIST');
export const UPDATE_LIST_ROLES_ACTION = write('PUT', 'ROLE_UPDATE', { done: 'successfully_updated' });

export const GET_LIST_ROLES_V2_ACTION = readList<RightsNode>('ROLE_LIST_V2');

let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Loads the user's rights in the selected store, retrying with backoff until it succeeds. */
export async function loadRights(retryAfter = 3000) {
  clearTimeout(nextTry);
  const isCurrent = rememberStore();
  const { role_id } = store.getState().auth.store;
  const rights = await markRequests({ isQuiet: true })(() => GET_LIST_ROLES_V2_ACTION({ role_id }));
  if (!isCurrent()) return;
  // An empty tree grants everything, so accept it only if the response really contains one.
  const isRead = rights.status && Array.isArray(rights.body?.data);
  dispatch(setUserPermission(isRead ? rights.data : null));
  if (!isRead)
    nextTry = setTimeout(() => isCurrent() && void loadRights(Math.min(retryAfter * 2, 60_000)), retryAfter);
}

export const UPDATE_LIST_ROLES_V2_ACTION = write<RightsNode[], Prepared<PermissionChange[]>>(
  'POST',
  'ROLE_UPDATE_V2',
  {
    done: 'successfully_updated',
    // The edited role may be the user's own.
    after: () => void loadRights(),
  },
);

const resetRights = trigger<RightsNode[]>('POST', 'ROLE_RESET_DEFAULT_V2', {
  name: 'POST_RESET_DEFAULT_ROLE_V2_ACTION',
});

/** Resets a role to its default rights. */
export const POST_RESET_DEFAULT_ROLE_V2_ACTION = (query: { role_id: string }, name = '') =>
  resetRights(query, undefined, { done: () => `${name} ${language.modSetting.successDefault}` });
