import { later } from '../screen';
import { makeStack } from '../table';
import type { Item } from './params';

export type SupportAccessRoutes = {
  SUPPORT_ACCESS_DETAIL: { item: Item };
};

/** The access that support was once given. */
export const SupportAccessNavigator = makeStack<SupportAccessRoutes>({
  SUPPORT_ACCESS_DETAIL: { screen: later, header: 'form', title: 'modSetting.historyDetail' },
});
