import { readList, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';

/** Time-limited access to the store's data for support staff. */
export type SupportAccessGrant = {
  id: Id;
  /** Who granted it. */
  user?: string;
  start_date: string;
  end_date?: string | null;
  /** Duration in days. */
  access_day: number;
  /** With `access_title`, the duration as the service displays it. */
  access_number?: number | string;
  access_title?: string;
  note?: string | null;
  /** 1 while active. */
  status: Flag;
};
type GrantBody = Pick<SupportAccessGrant, 'access_day' | 'note' | 'start_date'> &
  Partial<Pick<SupportAccessGrant, 'end_date' | 'status'>>;

export const GET_SUPPORT_ACCESS_ACTION = readList<SupportAccessGrant>('SUPPORT_ACCESS');
export const ADD_SUPPORT_ACCESS_ACTION = write<SupportAccessGrant, GrantBody>('POST', 'SUPPORT_ACCESS', {
  done: 'success',
});
export const UPDATE_SUPPORT_ACCESS_ACTION = write<SupportAccessGrant, GrantBody>('PUT', 'SUPPORT_ACCESS', {
  overlay: false,
  done: 'successfully_updated',
});
