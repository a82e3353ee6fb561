import type { Id } from '@/state/records';
import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields, Item } from './params';

export type SettlementRoutes = {
  ADD_BANK_ACCOUNT_SETTLEMENT_SCREEN: undefined;
  DETAIL_SETTLEMENT_SCREEN: Item;
  DETAIL_SETTLEMENT_SALES_SCREEN: Fields & { sales_order_id: Id };
  DETAIL_SETTLEMENT_PAYMENT_SCREEN: Item & { settlement: Item };
  DETAIL_SETTLEMENT_BANK_ACCOUNT_SCREEN: { settlementAccount: Fields };
  CHANGE_BANK_PROCEDURE_SCREEN: { settlementAccount: Fields };
  ADENDUM_PREVIEW_SETTLEMENT_SCREEN: { image: string };
};

/** The payouts of online payments and the account that they go to. */
export const SettlementNavigator = makeStack<SettlementRoutes>({
  ADD_BANK_ACCOUNT_SETTLEMENT_SCREEN: { screen: later, header: 'form', title: 'modGlobal.addBankAcc' },
  DETAIL_SETTLEMENT_SCREEN: { screen: later, header: 'detail', title: 'detailSettlement' },
  DETAIL_SETTLEMENT_SALES_SCREEN: { screen: later, header: 'detail', title: 'detailSales' },
  DETAIL_SETTLEMENT_PAYMENT_SCREEN: { screen: later, header: 'detail', title: 'detailPayment' },
  DETAIL_SETTLEMENT_BANK_ACCOUNT_SCREEN: { screen: later, header: 'detail', title: 'modGlobal.editBankAcc' },
  CHANGE_BANK_PROCEDURE_SCREEN: { screen: later, header: 'detail', title: 'modSettlement.bankRepProcedure' },
  ADENDUM_PREVIEW_SETTLEMENT_SCREEN: { screen: later, header: 'form', title: { text: 'Contoh adendum' } },
});
