import type { Id } from '@/state/records';
import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields, Reload } from './params';

export type PPOBRoutes = {
  PPOB_ACTIVATION: undefined;
  PPOB_TOPUP: { from: 'ppob_activation' };
  PPOB_CONFIRM: { id: Id; data_topup: number | string; from: 'Activation_PPOB' | 'TopUp_PPOB' };
  PPOB_DETAIL: { id: Id; title?: string; from: 'Activation_PPOB' | 'TopUp_PPOB' };
  PPOB_TRANSACTION_DETAIL: { data: Fields };
  PPOB_TOPUP_BALANCE: { from: 'PPOB'; title: string };
  PPOB_HISTORY: undefined;
  PPOB_WITHDRAW: undefined;
  PPOB_WITHDRAW_DETAIL: { data: Fields };
  PPOB_ADD_BANK: undefined;
  PPOB_ACCOUNT_BANK: { data: Fields };
  PPOB_CHANGE_ACCOUNT_BANK: undefined;
  PPOB_SET_STATUS: { items: string } & Reload;
  PPOB_SET_MARKUP: { title?: string; items: string } & Reload;
};

/** Phone credit and bills: top-ups, sales and withdrawals. */
export const PPOBNavigator = makeStack<PPOBRoutes>({
  PPOB_ACTIVATION: { screen: later, header: 'form', title: 'addAccess' },
  PPOB_TOPUP: { screen: later, header: 'form', title: 'ppob_activation_title' },
  PPOB_CONFIRM: { screen: later, header: 'form', title: 'confirm_payment' },
  PPOB_DETAIL: { screen: later, header: 'form', title: 'modMarketplace.transDetail' },
  PPOB_TRANSACTION_DETAIL: { screen: later, header: 'form', title: 'modMarketplace.transDetail' },
  PPOB_TOPUP_BALANCE: { screen: later, header: 'detail', title: 'ppob_activation_title' },
  PPOB_HISTORY: { screen: later, header: 'detail', title: 'modMarketplace.history' },
  PPOB_WITHDRAW: { screen: later, header: 'form', title: 'modMarketplace.disbursementDetail' },
  PPOB_WITHDRAW_DETAIL: { screen: later, header: 'form', title: 'modMarketplace.disbursementDetail' },
  PPOB_ADD_BANK: { screen: later, header: 'form', title: 'modGlobal.addBankAcc' },
  PPOB_ACCOUNT_BANK: { screen: later, header: 'form', title: 'modGlobal.bankAcc' },
  PPOB_CHANGE_ACCOUNT_BANK: { screen: later, header: 'form', title: 'modMarketplace.bankAccRep' },
  PPOB_SET_STATUS: { screen: later, header: 'form', title: 'modMarketplace.setStatus' },
  PPOB_SET_MARKUP: { screen: later, header: 'form', title: 'modMarketplace.setMarkup' },
});
