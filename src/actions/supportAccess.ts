import { readList, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';

/** The support staff's access to the store's data, for a limited time. */
export type SupportAccessGrant = {
  id: Id;
  /** Who has given it. */
  user?: string;
  start_date: string;
  end_date?: string | null;
  /** How long it lasts, in days … */
  access_day: number;
  /** … and in the words of the service. */
  access_number?: number | string;
  access_title?: string;
  note?: string | null;
  /** 1 while it runs. */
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
