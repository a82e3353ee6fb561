import type {
  OnlineSettlementRecord,
  SettlementAccount,
  SettlementDetailLine,
  SettlementRecord,
} from '@/actions/settlements';
import { screen } from '../screen';
import { makeStack } from '../table';

export type SettlementRoutes = {
  ADD_BANK_ACCOUNT_SETTLEMENT_SCREEN: undefined;
  DETAIL_SETTLEMENT_SCREEN: SettlementRecord;
  DETAIL_SETTLEMENT_SALES_SCREEN: OnlineSettlementRecord;
  DETAIL_SETTLEMENT_PAYMENT_SCREEN: SettlementDetailLine & { settlement: SettlementRecord };
  DETAIL_SETTLEMENT_BANK_ACCOUNT_SCREEN: { settlementAccount: SettlementAccount };
  CHANGE_BANK_PROCEDURE_SCREEN: undefined;
  ADENDUM_PREVIEW_SETTLEMENT_SCREEN: { image: string };
};

export const SettlementNavigator = makeStack<SettlementRoutes>({
  ADD_BANK_ACCOUNT_SETTLEMENT_SCREEN: {
    screen: screen(() => import('@/modules/payments/settlements/account/AddBankAccount'), 'AddBankAccount'),
    header: 'form',
    title: 'modGlobal.addBankAcc',
  },
  DETAIL_SETTLEMENT_SCREEN: {
    screen: screen(
      () => import('@/modules/payments/settlements/detail/DetailSettlement'),
      'DetailSettlement',
    ),
    header: 'detail',
    title: 'detailSettlement',
  },
  DETAIL_SETTLEMENT_SALES_SCREEN: {
    screen: screen(
      () => import('@/modules/payments/settlements/detail/DetailSettlementSales'),
      'DetailSettlementSales',
    ),
    header: 'detail',
    title: 'detailSales',
  },
  DETAIL_SETTLEMENT_PAYMENT_SCREEN: {
    screen: screen(
      () => import('@/modules/payments/settlements/detail/DetailSettlementPayment'),
      'DetailSettlementPayment',
    ),
    header: 'detail',
    title: 'detailPayment',
  },
  DETAIL_SETTLEMENT_BANK_ACCOUNT_SCREEN: {
    screen: screen(
      () => import('@/modules/payments/settlements/account/DetailSettlementBankAccount'),
      'DetailSettlementBankAccount',
    ),
    header: 'detail',
    title: 'modGlobal.editBankAcc',
  },
  CHANGE_BANK_PROCEDURE_SCREEN: {
    screen: screen(
      () => import('@/modules/payments/settlements/account/ChangeBankProcedure'),
      'ChangeBankProcedure',
    ),
    header: 'detail',
    title: 'modSettlement.bankRepProcedure',
  },
  ADENDUM_PREVIEW_SETTLEMENT_SCREEN: {
    screen: screen(() => import('@/modules/payments/settlements/account/AdendumPreview'), 'AdendumPreview'),
    header: 'form',
    title: { text: 'Contoh adendum' },
  },
});
