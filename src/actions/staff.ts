import type { RoleId } from '@/constants/people';
import { readList, removeByPost, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';

/** An account with an e-mail address, or a POS-only one. */
export type StaffAccountRecord = {
  id: Id;
  name: string;
  email?: string | null;
  photo?: string | null;
  /** Identifies the user at the POS. */
  code?: string | null;
  is_server?: Flag;
};

export type StaffRoleGroup = { id: RoleId; name: string; users: StaffAccountRecord[] };

type AccountBody = { code: string; is_server: Flag; role_id: Id; password?: string };
type NewAccountBody = AccountBody & { name: string; email: string; mobile: string };

export const GET_STAFFS_ACTION = readList<StaffRoleGroup>('STAFFS');
export const ADD_STAFF_ACTION = write<StaffAccountRecord, NewAccountBody>('POST', 'CREATE_STAFF', {
  done: 'staff_added',
});
export const UPDATE_STAFF_ACTION = write<unknown, AccountBody>('PUT', 'STAFF_ATTR', {
  overlay: false,
  done: 'successfully_updated',
});
export const DELETE_STAFF_ACTION = removeByPost('STAFF_DELETE');
