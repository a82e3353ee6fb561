/*
 * Defines the stack for PPOB activation, top-ups, transactions, withdrawals, bank accounts and
 * product settings. The param types carry the origin of a top-up or report in a from field, so one
 * screen can serve more than one flow. Every table entry has a title, even where the caller may or
 * must send one as well.
 */
import type { PPOBBankAccount, PPOBTransactionRecord, PPOBWithdrawalRecord } from '@/actions/ppob';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';

/**
 * Shared by the two top-up routes, which both open PPOBTopUp and differ in header and in whether a
 * title is required.
 */
type TopUp = { from: 'ppob_activation' | 'PPOB' };
/**
 * These from values differ from those of TopUp, so a top-up's from can't be passed on unchanged:
 * 'PPOB' is not accepted here, but 'TopUp_PPOB' is.
 */
type Reported = { id: Id; from: 'Activation_PPOB' | 'TopUp_PPOB' };

export type PPOBRoutes = {
  PPOB_ACTIVATION: undefined;
  PPOB_TOPUP: TopUp;
  /**
   * The amount may arrive as text, so convert it before adding: '50000' + 1000 gives '500001000',
   * not 51000.
   */
  PPOB_CONFIRM: Reported & { data_topup: number | string };
  PPOB_DETAIL: Reported & { title?: string };
  PPOB_TRANSACTION_DETAIL: { data: PPOBTransactionRecord };
  PPOB_TOPUP_BALANCE: TopUp & { title: string };
  PPOB_HISTORY: undefined;
  PPOB_WITHDRAW: undefined;
  PPOB_WITHDRAW_DETAIL: { data: PPOBWithdrawalRecord };
  PPOB_ADD_BANK: undefined;
  /**
   * data itself is required, but any of its fields may be absent; an empty object is valid.
   */
  PPOB_ACCOUNT_BANK: { data: Partial<PPOBBankAccount> };
  PPOB_CHANGE_ACCOUNT_BANK: undefined;
  /**
   * items is one string, not an array, so the caller and the screen must agree on its format.
   * onSaved is optional and is a function, which JSON can't hold, so these params don't survive
   * being saved and restored that way.
   */
  PPOB_SET_STATUS: { items: string; onSaved?: () => void };
  PPOB_SET_MARKUP: { title?: string; items: string; onSaved?: () => void };
};

/** Phone credit and bills: top-ups, sales and withdrawals. */
export const PPOBNavigator = makeStack<PPOBRoutes>({
  PPOB_ACTIVATION: {
    screen: screen(() => import('@/modules/payments/ppob/PPOBActivation'), 'PPOBActivation'),
    header: 'form',
    title: 'addAccess',
  },
  PPOB_TOPUP: {
    screen: screen(() => import('@/modules/payments/ppob/PPOBTopUp'), 'PPOBTopUp'),
    header: 'form',
    title: 'ppob_activation_title',
  },
  PPOB_CONFIRM: {
    screen: screen(() => import('@/modules/payments/ppob/PPOBConfirm'), 'PPOBConfirm'),
    header: 'form',
    title: 'confirm_payment',
  },
  PPOB_DETAIL: {
    screen: screen(() => import('@/modules/payments/ppob/PPOBDetail'), 'PPOBDetail'),
    header: 'form',
    title: 'modMarketplace.transDetail',
  },
  PPOB_TRANSACTION_DETAIL: {
    screen: screen(() => import('@/modules/payments/ppob/PPOBTransactionDetail'), 'PPOBTransactionDetail'),
    header: 'form',
    title: 'modMarketplace.transDetail',
  },
  PPOB_TOPUP_BALANCE: {
    screen: screen(() => import('@/modules/payments/ppob/PPOBTopUp'), 'PPOBTopUp'),
    header: 'detail',
    title: 'ppob_activation_title',
  },
  PPOB_HISTORY: {
    screen: screen(() => import('@/modules/payments/ppob/History'), 'History'),
    header: 'detail',
    title: 'modMarketplace.history',
  },
  PPOB_WITHDRAW: {
    screen: screen(() => import('@/modules/payments/ppob/PPOBWithdraw'), 'PPOBWithdraw'),
    header: 'form',
    title: 'modMarketplace.disbursementDetail',
  },
  PPOB_WITHDRAW_DETAIL: {
    screen: screen(() => import('@/modules/payments/ppob/WithdrawDetail'), 'WithdrawDetail'),
    header: 'form',
    title: 'modMarketplace.disbursementDetail',
  },
  PPOB_ADD_BANK: {
    screen: screen(() => import('@/modules/payments/ppob/AddBank'), 'AddBank'),
    header: 'form',
    title: 'modGlobal.addBankAcc',
  },
  PPOB_ACCOUNT_BANK: {
    screen: screen(() => import('@/modules/payments/ppob/BankAccount'), 'BankAccount'),
    header: 'form',
    title: 'modGlobal.bankAcc',
  },
  PPOB_CHANGE_ACCOUNT_BANK: {
    screen: screen(() => import('@/modules/payments/ppob/ChangeBankAccount'), 'ChangeBankAccount'),
    header: 'form',
    title: 'modMarketplace.bankAccRep',
  },
  PPOB_SET_STATUS: {
    screen: screen(() => import('@/modules/payments/ppob/PPOBSetStatus'), 'PPOBSetStatus'),
    header: 'form',
    title: 'modMarketplace.setStatus',
  },
  PPOB_SET_MARKUP: {
    screen: screen(() => import('@/modules/payments/ppob/PPOBSetMarkup'), 'PPOBSetMarkup'),
    header: 'form',
    title: 'modMarketplace.setMarkup',
  },
});
