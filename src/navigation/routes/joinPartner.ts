import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields, Item } from './params';

export type JoinPartnerRoutes = {
  JOIN_PARTNER_DETAIL_SCREEN: { title: string; data: Item };
  JOIN_PARTNER_BANK_SCREEN: { title: string; isNew?: boolean; data?: Fields };
};

/** The partner programme. */
export const JoinPartnerNavigator = makeStack<JoinPartnerRoutes>({
  JOIN_PARTNER_DETAIL_SCREEN: { screen: later, header: 'detail' },
  JOIN_PARTNER_BANK_SCREEN: { screen: later, header: 'detail' },
});
