import type { DepositProgrammeRecord } from '@/actions/deposits';
import { screen } from '../screen';
import { makeStack } from '../table';

export type DepositRoutes = {
  DEPOSIT_FORM_SCREEN: undefined;
  DEPOSIT_DETAIL_SCREEN: { deposit: DepositProgrammeRecord };
  DEPOSIT_SETTING_SCREEN: undefined;
};

export const DepositNavigator = makeStack<DepositRoutes>({
  DEPOSIT_FORM_SCREEN: {
    screen: screen(() => import('@/modules/deposits/DepositForm'), 'DepositForm'),
    header: 'form',
    title: 'modDeposit.addDepo',
  },
  DEPOSIT_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/deposits/DepositDetail'), 'DepositDetail'),
    header: 'detail',
    title: 'modDeposit.changeDepo',
  },
  DEPOSIT_SETTING_SCREEN: {
    screen: screen(() => import('@/modules/deposits/DepositSetting'), 'DepositSetting'),
    header: 'form',
    title: 'modGlobal.setting',
  },
});
