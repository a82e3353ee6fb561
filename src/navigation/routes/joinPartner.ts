/*
 * Builds the join-partner stack, which pairs a partner store's detail page with its bank account
 * form. Both screens load through dynamic imports, and neither route sets a title in the table, so
 * callers supply it in the params.
 */
import type { PartnerBankAccount, PartnerStore } from '@/actions/partner';
import { screen } from '../screen';
import { makeStack } from '../table';

export type JoinPartnerRoutes = {
  /**
   * The whole partner store record travels in the params rather than an id to look it up by.
   */
  JOIN_PARTNER_DETAIL_SCREEN: { title: string; data: PartnerStore };
  /**
   * Both isNew and data are optional and independent in the type, so a bare title is accepted and
   * the compiler does not tie isNew to a missing account.
   */
  JOIN_PARTNER_BANK_SCREEN: { title: string; isNew?: boolean; data?: PartnerBankAccount };
};

export const JoinPartnerNavigator = makeStack<JoinPartnerRoutes>({
  JOIN_PARTNER_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/payments/partner/JoinPartnerDetail'), 'JoinPartnerDetail'),
    header: 'detail',
  },
  JOIN_PARTNER_BANK_SCREEN: {
    screen: screen(() => import('@/modules/payments/partner/BankPartnerForm'), 'BankPartnerForm'),
    header: 'detail',
  },
});
