import { queryString, type ListQuery, pathOf } from '@/services/endpoint';
import { read, readList, readOne, write, type ErrorRecord } from '@/services/factories';
import { isQuiet } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import type { Flag, Id } from '@/state/records';
import { DOWNLOAD_ACTION } from './files';

/** The payout for one kind of sales. Fields that begin with `f` are formatted by the service. */
export type SettlementDetailLine = {
  id: Id;
  /** 0 when the amounts have no individual sales behind them. */
  trans_type_id: number;
  description?: string | null;
  gross_amount?: number | string;
  fgross_amount?: string;
  trans_fee?: number | string;
  ftrans_fee?: string;
  nett_amount?: number | string;
  fnett_amount?: string;
  settlement_amount?: number | string;
  fsettlement_amount?: string;
};

/** One payout to the store, for a period's online payments. */
export type SettlementRecord = {
  id: Id;
  start_date: string;
  end_date: string;
  fsettlement_amount?: string;
  /** 0 while the payout is pending. */
  settled_status: Flag;
  settled_status_desc?: string | null;
  settlement_date?: string | null;
  details?: SettlementDetailLine[] | null;
};

export type SettlementSaleRow = {
  sales_order_id: Id;
  order_no: string;
  ftotal_amount?: string;
  trans_type_id?: number;
  is_settled?: Flag;
};

export type OnlineSettlementRecord = {
  sales_order_id: Id;
  order_no: string;
  order_date?: string | null;
  payment_mode_name?: string | null;
  ftotal_amount?: string;
  ftrans_fee?: string;
  fmdr_amount?: string;
  fnett_amount?: string;
  fsettlement_amount?: string;
  is_settled?: Flag;
  settlement_date?: string | null;
  fsettlement_date?: string | null;
};

/** The store's payout account; empty until the owner sets one. */
export type SettlementAccount = {
  bank_name?: string | null;
  bank_account_branch?: string;
  bank_account_name?: string | null;
  bank_account_no?: string;
};
export type NewSettlementAccount = {
  bank_swift_id: Id;
  bank_account_name: string;
  bank_account_no: string;
  bank_account_branch: string;
  password: string;
};
export type SettlementBankRecord = { id: Id; name: string };

const readSettlements = readList<SettlementRecord>('SETTLEMENT', { name: 'GET_SETTLEMENTS_ACTION' });
/** Some refusals come with a message for the merchant. */
export async function GET_SETTLEMENTS_ACTION(query?: ListQuery) {
  const mayTell = !isQuiet();
  const result = await readSettlements(query);
  const { message } = (result.body?.error as ErrorRecord | undefined) ?? {};
  if (!result.status && message && mayTell) toast.error(message);
  return result;
}
export const GET_SETTLEMENT_DETAIL_ACTION = readOne<SettlementRecord>('SETTLEMENT');
export const GET_SETTLEMENT_PAYMENT_DETAIL_ACTION = (id: Id, query?: ListQuery) => readSales(query, id);
const readSales = readList<SettlementSaleRow>('SETTLEMENT_PAYMENT_DETAIL', {
  name: 'GET_SETTLEMENT_PAYMENT_DETAIL_ACTION',
});
export const GET_SETTLEMENT_ONLINE_ACTION = readList<OnlineSettlementRecord>('SETTLEMENT_ONLINE');

export const GET_SETTLEMENT_ACCOUNT_ACTION = read<SettlementAccount | null>('SETTLEMENT_ACCOUNT', {
  ifMissing: null,
});
export const CREATE_BANK_ACTION = write<SettlementAccount, NewSettlementAccount>(
  'POST',
  'SETTLEMENT_ACCOUNT',
  { done: 'success' },
);

const readBanks = readList<SettlementBankRecord>('SETTLEMENT_BANK', {
  name: 'GET_BANK_ACTION',
  fail: 'toast',
});
export const GET_BANK_ACTION = (
  sort_column = 'name',
  sort_type = 'asc',
  page = 1,
  per_page = 1000,
  search = '',
) => readBanks({ sort_column, sort_type, page, per_page, search });

/** Exports all payouts, those of one status, or a single one by id. */
export function EXPORT_SETTLEMENT_ACTION(query: ListQuery, status: Flag | undefined, name: string, id?: Id) {
  const path = pathOf('SETTLEMENT_EXPORT', { query, id });
  // These query keys repeat, so they can't share one object.
  const condition = {
    'search_column[]': 'settled_status',
    'search_text[]': status,
    'search_operator[]': '=',
  };
  return DOWNLOAD_ACTION(status === undefined ? path : path + queryString(condition).replace('?', '&'), name);
}

export const EXPORT_SETTLEMENT_ONLINE_ACTION = (query: ListQuery, name: string) =>
  DOWNLOAD_ACTION(pathOf('SETTLEMENT_ONLINE', { query }), name);

/** The form letter for changing the bank account. */
export const DOWNLOAD_ADENDUM_ACTION = () =>
  DOWNLOAD_ACTION(pathOf('SETTLEMENT_DOWNLOAD_ADENDUM'), 'Addendum Merchant POS - Perubahan Rekening.docx');
export const GET_EXAMPLE_ADENDUM_ACTION = read<{ image_lg: string }>('SETTLEMENT_EXAMPLE_ADENDUM', {
  fail: 'toast',
});
