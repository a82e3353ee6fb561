import { pathOf, type Endpoint } from '@/services/endpoint';
import { errorOf } from '@/services/errors';
import {
  byBodyStatus,
  byStatus,
  perform,
  read,
  readList,
  readOne,
  type ActionOptions,
  type ActionResult,
} from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import { DOWNLOAD_ACTION, sendForm, toForm } from './files';

// Fields that begin with `f` are formatted by the service. A point is worth one rupiah.

export type PPOBBalance = { total_saldo: number | string; ftotal_saldo: string };

/** A digital product: phone credit, a bill, a game, e-money. */
export type PPOBProductRecord = {
  id: Id;
  name: string;
  image?: string | null;
  harga_modal: number | string;
  harga_jual: number | string;
  /** Empty for a product without its own price; the store then earns `fkomisi`. */
  fharga_jual: string;
  fkomisi?: string;
  status_pos: Flag;
  fstatus_pos: string;
  /** Empty if the product allows no mark-up. */
  upselling: string;
};

/** A product as the price and status forms get it. */
export type PPOBServiceItem = Pick<
  PPOBProductRecord,
  'name' | 'image' | 'harga_modal' | 'harga_jual' | 'fkomisi' | 'status_pos' | 'fstatus_pos'
> & {
  id: Id;
  fharga_modal: string;
  /** Negative when the product is sold below cost. */
  markup: number | string;
  upselling_nominal?: number | string | null;
  upselling_status: Flag;
  upselling_type?: 'nominal' | 'percent';
};

export type PPOBTransactionRecord = {
  id: Id;
  trx_id: string;
  trx_date?: string | null;
  trx_detail?: { customer_number?: string | null } | null;
  product_name?: string | null;
  harga_modal: number | string;
  fharga_modal: string;
  harga_jual: number | string;
  fharga_jual: string;
  adm_rb: number | string;
  fadm_rb: string;
  profit: number | string;
  fprofit: string;
  /** 1 done, 2 in progress, anything else failed; the same for top-ups and withdrawals. */
  status: number | string;
};

export type PPOBTopUpRecord = {
  id: Id;
  trx_id: string;
  topup_date: string;
  status: number | string;
  fstatus: string;
  name?: string;
  email?: string | null;
  fnominal: string;
  fnominal_point: string;
  /** The bank transfer, once the merchant has confirmed it. */
  detail?: { tf_date?: string | null; bank_name?: string | null; sender?: string | null } | null;
};

export type PPOBWithdrawalRecord = {
  id: Id;
  trx_id: string;
  withdraw_date: string;
  fnominal: string;
  fnominal_point: string;
  status: number | string;
  /** Older records have only `bank` and `norek`. */
  wd_detail?: {
    bank_account?: { bank_name?: string | null; bank_owner_name?: string | null } | null;
    bank?: string | null;
    norek?: string | null;
  } | null;
};

/** The store's bank account for withdrawals. */
export type PPOBBankAccount = {
  bank_id: Id;
  bank_name: string;
  branch: string;
  bank_owner_name: string;
  bank_account_number: string;
};
export type PPOBBank = { id: Id; name: string };

/** The service's bank account for top-up transfers. */
export type PPOBTransferAccount = { bt_account_no: string; bt_bank_name: string; bt_account_name: string };

export const GET_TERM_CONDITION_ACTION = read<{ tnc?: string | null }>('PPOB_TNC', { fail: 'both' });
export const GET_PPOB_BANK_ACTION = readList<PPOBTransferAccount>('PPOB_PAYMENT_METHOD');
export const GET_PPOB_LIST_BANK_ACTION = readList<PPOBBank>('PPOB_LIST_BANK');
export const GET_PPOB_SALDO_ACTION = read<PPOBBalance>('PPOB_SALDO_BALANCE');
export const GET_PPOB_BANK_ACCOUNT_ACTION = read<Partial<PPOBBankAccount> | null>('PPOB_BANK_ACCOUNT', {
  ifMissing: null,
});
export const GET_PPOB_ADDENDUM_EXAMPLE_ACTION = read<{ image_lg?: string | null }>('PPOB_ADDENDUM', {
  fail: 'both',
});
export const GET_PPOB_SERVICE_ITEM_ACTION = readList<PPOBServiceItem>('PPOB_SERVICE_ITEM');
export const GET_PPOB_LIST_PRODUCT_ACTION = readList<PPOBProductRecord>('PPOB_SERVICE');
export const GET_PPOB_LIST_TRANSACTION_ACTION = readList<PPOBTransactionRecord>('PPOB_LIST_TRANSACTION');
export const GET_PPOB_LIST_TOPUP_ACTION = readList<PPOBTopUpRecord>('PPOB_TOPUP_HISTORY');
export const GET_PPOB_LIST_WITHDRAW_ACTION = readList<PPOBWithdrawalRecord>('PPOB_ALL_WITHDRAW');
export const GET_DETAIL_TRANSACTION_ACTION = readOne<PPOBTopUpRecord>('PPOB_TOPUP');

/** A multipart POST. An accepted write may come back without its record. */
function send<Data, Sent extends Parameters<typeof toForm>[0]>(
  endpoint: Endpoint,
  options: ActionOptions<Partial<Data>> = {},
) {
  const action = (fields: Sent): Promise<ActionResult<Partial<Data>>> =>
    sendForm(
      (body) =>
        perform<Partial<Data>>({
          name: action.name,
          method: 'POST',
          endpoint,
          body,
          overlay: true,
          done: 'success',
          ifMissing: {},
          ...options,
        }),
      toForm(fields),
    );
  return action;
}

type Points = { nominal: number; nominal_point: number };

/** The first top-up, which also accepts the terms. */
export const ADD_ACTIVATION_ACTION = send<{ topup_detail: { id: Id } }, Points & { 'data[tnc]': 1 }>(
  'PPOB_ACTIVATION',
);
export const PPOB_TOPUP_ACTION = send<{ id: Id }, Points>('PPOB_TOPUP');

/** Uploads the proof of a transfer; the overlay stays up for the confirmation that follows. */
export const ADD_TOPUP_ATTACHMENT_ACTION = send<
  { photo?: string },
  { pict: { uri: string; type: 'image/jpeg'; name: string } }
>('PPOB_CONFIRM_TOPUP_UPLOAD', {
  done: undefined,
  overlay: 'keep',
  judge: (response) => byStatus(response) && response.data.filename != null,
  pick: (body) => body as { photo?: string },
});

export const CONFIRM_TOPUP_ACTION = send<
  { id: Id },
  {
    id: Id;
    bank_name: string;
    tf_date: string;
    sender: string;
    nominal: number;
    /** The number on the bank's receipt. */
    resi: string;
    pict: string;
  }
>('PPOB_CONFIRM_TOPUP', { done: undefined, judge: byBodyStatus });

export const PPOB_WITHDRAW_ACTION = send<unknown, { bank_account_id: Id; wd_nominal: number }>(
  'PPOB_WITHDRAW',
  { judge: byBodyStatus },
);
export const PPOB_ADD_BANK_ACTION = send<unknown, Omit<PPOBBankAccount, 'bank_name'> & { password: string }>(
  'PPOB_ADD_BANK',
  { judge: byBodyStatus },
);
/** Checks the password and returns the account with its full number. */
export const PPOB_CHANGE_BANK_ACTION = send<PPOBBankAccount, { password: string }>('PPOB_CHANGE_BANK', {
  judge: byBodyStatus,
  storesNothing: true,
});

export const PPOB_ACTIVATION_SERVICE_ACTION = send<unknown, { items: string; status: 0 | 1 }>(
  'PPOB_ACTIVATION_SERVICE',
);

/** A mark-up or mark-down on the products' cost. */
export type PPOBMarking = {
  items: string;
  marking: 2;
  /** 1 rupiah, 2 percent. */
  marking_amount_type: 1 | 2;
  marking_status: 0 | 1;
  /** 1 above, 2 below. */
  marking_type: 1 | 2;
} & ({ marking_price: number } | { marking_percentage: number });
export const PPOB_MARKING_ACTION = send<unknown, PPOBMarking>('PPOB_MARKING');

/** The form letter for changing the bank account. */
export const DOWNLOAD_PPOB_ADDENDUM_ACTION = () =>
  DOWNLOAD_ACTION(pathOf('PPOB_ADDENDUM_DOWNLOAD'), 'Addendum PPOB - Perubahan Rekening.docx');

/** A failed write without a clear rejection may still have been carried out. */
export const mayBeBooked = (result: ActionResult<unknown>) =>
  !result.status && (result.isUncertain || !errorOf(result.body));
