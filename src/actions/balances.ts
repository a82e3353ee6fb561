/*
 * Defines the requests for the cash that cashiers open and close a shift with, and for the shift
 * balances that compare expected with actual amounts. Daily cash can be listed, added, edited and
 * deleted, each under its own endpoint key, and two further lists supply the cashiers and shifts
 * to choose from. Balances are only read or exported here.
 */
import { readList, readOne, removeByPost, write } from '@/services/factories';
import type { Id } from '@/state/records';
import { saveDocument } from './files';

/**
 * Amounts may arrive as text, so convert before adding: "100" + 50 gives "10050".
 */
type Amount = number | string;

/** A cashier's opening and closing cash for a shift. */
export type DailyCashRecord = {
  id: Id;
  user_name: string | null;
  user_email?: string | null;
  shift_name?: string | null;
  cash_date: string;
  begin_amount?: Amount | null;
  closing_amount?: Amount | null;
  fbegin_amount?: string | null;
  fclosing_amount?: string | null;
};

export type NamedOption = { id: Id; name: string };

/**
 * One request can open the same shift and amount for several cashiers, which is why the ids travel
 * together in one string.
 */
type NewCash = {
  /** Comma-separated. */
  cashier_ids: string;
  cash_date: string;
  shift_id: Id;
  begin_amount: number;
};

export const GET_DAILY_CASH_ACTION = readList<DailyCashRecord>('DAILY_CASH');
export const GET_DAILY_CASH_CASHIER_ACTION = readList<NamedOption>('DAILY_CASH_CASHIER');
export const GET_DAILY_CASH_SHIFT_ACTION = readList<NamedOption>('DAILY_CASH_SHIFT');
export const ADD_DAILY_CASH_ACTION = write<unknown, NewCash>('POST', 'CREATE_DAILY_CASH', {
  done: 'success_add_daily_cash',
});
/** An amount that nobody has counted yet is null. */
export const EDIT_DAILY_CASH_ACTION = write<
  unknown,
  { begin_amount: Amount | null; closing_amount: Amount | null }
>('PUT', 'UPDATE_DAILY_CASH', { done: 'successfully_updated' });
export const DELETE_DAILY_CASH_ACTION = removeByPost('DELETE_DAILY_CASH');

type Text = string | null;
/**
 * Expands to `ftotal_expected_amount`, `ftotal_actual_amount` and `ftotal_difference_amount`. Each
 * may be missing as well as null.
 */
type Totals = Partial<Record<`ftotal_${'expected' | 'actual' | 'difference'}_amount`, Text>>;

export type ShiftBalanceRecord = Totals & { id: Id; cashier_name?: Text | null; shift_date: string };

export type PaymentModeBalance = {
  payment_mode_name: string | null;
  fexpected_amount?: Text;
  fsales_amount?: Text;
  /**
   * The only figure of this type that may be a number; the others, `frefund_amount` included, are
   * text.
   */
  refund_amount?: Amount | null;
  frefund_amount?: Text;
  fvoid_amount?: Text;
};

/**
 * Each name here becomes a field of the detail record: 'pay_in' gives `fcash_pay_in_amount`. A new
 * name adds a field that way, without any further change to the type.
 */
type CashFigure = 'begin' | 'sales' | 'refund' | 'void' | 'pay_in' | 'pay_out' | 'actual' | 'difference';

/** All figures are preformatted strings. */
export type ShiftBalanceDetailRecord = Totals &
  Partial<Record<`fcash_${CashFigure}_amount`, Text>> & {
    cashier_name?: Text | null;
    fshift_date?: Text;
    fstart_time?: Text;
    fend_time?: Text;
    /** The other payment methods. */
    additional?: PaymentModeBalance[] | null;
  };

export const GET_SHIFT_BALANCE_ACTION = readList<ShiftBalanceRecord>('SHIFT_BALANCE');
export const GET_SHIFT_BALANCE_DETAIL_ACTION = readOne<ShiftBalanceDetailRecord>('SHIFT_BALANCE_DETAIL');
export const EXPORT_SHIFT_BALANCE_ACTION = saveDocument('SHIFT_BALANCE_EXPORT');
