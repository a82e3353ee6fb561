import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields, Item } from './params';

export type DepositRoutes = {
  DEPOSIT_FORM_SCREEN: undefined;
  DEPOSIT_DETAIL_SCREEN: { deposit: Item };
  DEPOSIT_SETTING_SCREEN: { setting: Fields };
};

/** The deposit programmes that customers can buy. */
export const DepositNavigator = makeStack<DepositRoutes>({
  DEPOSIT_FORM_SCREEN: { screen: later, header: 'form', title: 'modDeposit.addDepo' },
  DEPOSIT_DETAIL_SCREEN: { screen: later, header: 'detail', title: 'modDeposit.changeDepo' },
  DEPOSIT_SETTING_SCREEN: { screen: later, header: 'form', title: 'modGlobal.setting' },
});
