import { write } from '@/services/makers';
import type { Id } from '@/state/records';

/** An application for e-wallets. What each outlet has of its own stands in lists, in the order of `store_id`. */
export type EwalletSubmission = {
  ever_registered: 0 | 1;
  thirdparty_service_item_id: Id[];
  re_registration: 0 | 1;
  reason: string;
  /** 1 a person, 2 a business entity. */
  submit_as: 1 | 2;
  store_id: Id[];
  [field: string]: unknown;
};

export type QrisSubmission = {
  store_id?: Id;
  phone_number: string;
  bank_id?: Id;
  bank_branch_name: string;
  bank_account_name: string;
  bank_account_number: string;
  branchs: { store_id: Id }[];
  documents: { thumbnail_ktp: string | null };
};

export const ADD_EWALLET_SUBMISSION = write<unknown, EwalletSubmission>('POST', 'EWALLET_SUBMISSION', {
  done: 'modDigitalPay.successSumbitEwallet',
  fail: 'both',
});
export const ADD_QRIS_SUBMISSION = write<unknown, QrisSubmission>('POST', 'QRIS_SUBMISSION', {
  done: 'modDigitalPay.successSumbitQris',
  fail: 'both',
});
