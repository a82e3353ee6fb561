import { write } from '@/services/factories';
import type { Id } from '@/state/records';
import type { EwalletSubmission } from './bodies/payments';

type QrisSubmission = {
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
