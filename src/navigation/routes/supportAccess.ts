import type { SupportAccessGrant } from '@/actions/supportAccess';
import { screen } from '../screen';
import { makeStack } from '../table';

export type SupportAccessRoutes = {
  SUPPORT_ACCESS_DETAIL: { item: SupportAccessGrant };
};

export const SupportAccessNavigator = makeStack<SupportAccessRoutes>({
  SUPPORT_ACCESS_DETAIL: {
    screen: screen(() => import('@/modules/settings/support/SupportAccessDetail'), 'SupportAccessDetail'),
    header: 'form',
    title: 'modSetting.historyDetail',
  },
});
