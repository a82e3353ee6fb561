import { readList, readOne, remove, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import { setAttachment } from '@/state/setters';
import { isOn } from '@/utils/values';

/** "I" is income. Any other value is read as an expense; new expenses are sent as "E". */
export type CashKind = 'I' | 'E';

/** Has no `id` until its entry is saved. */
export type InexAttachment = {
  id?: Id;
  /** The service's key for the uploaded file. */
  file?: string;
  file_name?: string | null;
  name?: string | null;
  is_image?: Flag;
  width?: number | null;
  height?: number | null;
  photo_lg?: string | null;
  pdf_document?: string | null;
};

/** Income or an expense other than sales and purchases. */
export type IncomeExpenseRecord = {
  id: Id;
  trans_no?: string | null;
  trans_date?: string | null;
  ftrans_date?: string | null;
  trans_time_only?: string | null;
  type: string;
  trans_type_name?: string | null;
  user_name?: string | null;
  franchisor_budgeting_type_name?: string | null;
  amount: number | string;
  famount?: string | null;
  notes?: string | null;
  attachment?: InexAttachment[];
};

export type TransactionTypeRecord = { id: Id; name: string | null; type: string };

type EntryChange = { amount: number | string; notes: string };

export const GET_TRANSACTIONS_ACTION = readList<IncomeExpenseRecord>('TRANSACTION');
export const GET_TRANSACTION_ACTION = readOne<IncomeExpenseRecord>('TRANSACTION');
export const ADD_TRANSACTION_ACTION = write<IncomeExpenseRecord, FormData>('POST', 'TRANSACTION', {
  done: 'success',
});
export const UPDATE_TRANSACTION_ACTION = write<IncomeExpenseRecord, EntryChange>('PUT', 'TRANSACTION', {
  overlay: false,
  done: 'successfully_updated',
});
export const DELETE_TRANSACTION_ACTION = remove('TRANSACTION', { done: 'delete_success' });

export const GET_TRANSACTION_TYPES_ACTION = readList<TransactionTypeRecord>('TRANSACTION_TYPE');
export const GET_TRANSACTION_TYPE_ACTION = readOne<TransactionTypeRecord>('TRANSACTION_TYPE');
export const ADD_TRANSACTION_TYPE_ACTION = write<TransactionTypeRecord, { name: string; type: CashKind }>(
  'POST',
  'TRANSACTION_TYPE',
  { done: 'success' },
);
export const UPDATE_TRANSACTION_TYPE_ACTION = write<TransactionTypeRecord, { name: string }>(
  'PUT',
  'TRANSACTION_TYPE',
  { overlay: false, done: 'successfully_updated' },
);
export const DELETE_TRANSACTION_TYPE_ACTION = remove('TRANSACTION_TYPE', { done: 'delete_success' });

/** Uploads a file for an entry that is not saved yet. */
export const UPLOAD_ATTACHMENT_ACTION = write<InexAttachment[], FormData>('POST', 'UPLOAD_ATTACHMENT', {
  overlay: false,
  storesNothing: true,
  done: 'success',
});
export const ADD_ATTACHMENT_ACTION = write<InexAttachment, FormData>('POST', 'ATTACHMENT', {
  done: 'success',
  judge: ({ data }) => isOn(data.succed),
});
export const UPDATE_ATTACHMENT_ACTION = write<InexAttachment, FormData>('POST', 'UPDATE_ATTACHMENT', {
  done: 'success',
});
export const DELETE_ATTACHMENT_ACTION = remove('ATTACHMENT', { done: 'delete_success' });

/** Redux action: sets the attachments of the entry being edited. */
export const SET_ATTACHMENT_ACTION = (files: InexAttachment[]) => setAttachment(files);
