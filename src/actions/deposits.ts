import { readList, readOne, removeByPost, write, type Prepared } from '@/services/factories';
import type { DecimalValue, Flag, Id } from '@/state/records';

/** The customer pays `payable_amount` and gets a balance of `earned_amount`. */
export type DepositProgrammeRecord = {
  id: Id;
  name: string | null;
  earned_amount: DecimalValue;
  payable_amount: DecimalValue;
  fpayable_amount?: string | null;
  no_expiry: Flag;
  /** Validity in days, unless `no_expiry` is on. */
  up_to_days: DecimalValue;
  show_in_pos: Flag;
  is_active: Flag;
};

export type DepositSettingRecord = {
  url_id: string;
  /** Selling a deposit counts as a sale. */
  is_deposit_active: Flag;
  /** The minimum that must remain in a customer's deposit. */
  on_hold_deposit_rate?: DecimalValue | null;
};

export const GET_DEPOSITS_ACTION = readList<DepositProgrammeRecord>('DEPOSITS');

type DepositBody = {
  name: string;
  earned_amount: number;
  payable_amount: number;
  up_to_days: number;
  no_expiry: string;
  show_in_pos: string;
  is_active: string;
};
export const CREATE_DEPOSIT_ACTION = write<unknown, DepositBody>('POST', 'DEPOSITS', {
  done: 'modDeposit.successAddDepo',
});
export const UPDATE_DEPOSIT_ACTION = write<unknown, DepositBody>('PUT', 'DEPOSITS', {
  overlay: false,
  done: 'modDeposit.successEditDepo',
});
export const DELETE_DEPOSIT_ACTION = removeByPost('DEPOSITS', { done: 'modDeposit.successDelDepo' });

export const GET_DEPOSITS_SETTING_ACTION = readOne<DepositSettingRecord>('SETTING_DEPOSIT');
export const UPDATE_DEPOSIT_SETTING_ACTION = write<
  unknown,
  Prepared<{ is_deposit_active: string; keyword?: string; on_hold_balance: number; type: string }>
>('POST', 'UPDATE_DEPOSIT_SETTING', {
  overlay: false,
  done: 'modDeposit.successEditSettingDepo',
});

export type DepositTransactionRecord = {
  id?: Id;
  transaction_no?: string | null;
  transaction_time?: string | null;
  transaction_date?: string | null;
  /** "D" is a deposit received, "C" one used. */
  transaction_type: 'D' | 'C' | (string & {});
  fearned_amount?: string | null;
  deposit_amount?: DecimalValue | null;
  use_deposit_amount?: DecimalValue | null;
  payable_amount?: DecimalValue | null;
  expiry_date?: string | null;
  /** "0" is active, "1" expired, anything else about to expire. */
  expired_status?: DecimalValue | null;
};

/** Both take the customer's id after the query. */
export const GET_CUSTOMER_DEPOSIT_ACTION = readList<DepositTransactionRecord>('CUSTOMER_DEPOSIT_TRANSACTION');
export const GET_CUSTOMER_DEPOSIT_EXPIRY_SOON_ACTION = readList<DepositTransactionRecord>(
  'CUSTOMER_EXPIRE_SOON_DEPOSIT_TRANSACTION',
);
