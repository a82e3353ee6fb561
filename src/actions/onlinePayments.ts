import { byBodyStatus, read, readList, removeByPost, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import type { PaymentMethodBody } from './bodies/payments';
import type { Sorting } from './sharedLists';

/** A payment method of the web shop or the shop app; only the fields of its type are filled. */
export type OnlinePaymentMethod = {
  id: Id;
  /** BT, CO, PP, SN or VT. */
  payment_type_id: string;
  payment_type: string;
  name?: string | null;
  bank_name?: string | null;
  bt_bank_id?: Id | null;
  bt_branch_code?: string | null;
  bt_account_no?: string | null;
  bt_account_name?: string | null;
  activate_unique_code?: Flag | boolean | null;
  /** The shop app names the id `city_id`. */
  cities?: { id?: Id; city_id?: Id; city: string }[] | null;
  pp_user_name?: string | null;
  pp_password?: string | null;
  pp_signature?: string | null;
  pp_currency_id?: string | null;
  vt_server_key?: string | null;
  vt_client_key?: string | null;
  vt_production_mode?: Flag | boolean | null;
  instructions?: string | null;
};

export const GET_ONLINE_PAYMENT_MODE_ACTION = readList<OnlinePaymentMethod>('ONLINE_PAYMENT_MODE');
export const GET_ONLINE_PAYMENT_MODE_DETAIL_ACTION = read<OnlinePaymentMethod>('ONLINE_PAYMENT_MODE');
export const ADD_ONLINE_PAYMENT_MODE_ACTION = write<OnlinePaymentMethod, PaymentMethodBody>(
  'POST',
  'ONLINE_PAYMENT_MODE',
  { done: 'successfully_added' },
);
export const UPDATE_ONLINE_PAYMENT_MODE_ACTION = write<OnlinePaymentMethod, PaymentMethodBody>(
  'PUT',
  'ONLINE_PAYMENT_MODE',
  { done: 'successfully_updated', overlay: false },
);
export const DELETE_ONLINE_PAYMENT_MODE_ACTION = removeByPost('ONLINE_PAYMENT_MODE', { overlay: false });
export const SORT_ONLINE_PAYMENT_MODE_ACTION = write<unknown, Sorting>('POST', 'ONLINE_PAYMENT_MODE_SORT', {
  done: 'successfully_updated',
  judge: byBodyStatus,
});
