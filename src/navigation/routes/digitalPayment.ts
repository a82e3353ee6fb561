import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Titled } from './params';

/** The values entered so far, which each form passes on to the next. */
type Application = Titled & {
  ever_registered?: 0 | 1;
  /** The e-wallets to apply for. */
  selectedEwalletEver?: { id: Id; value?: string }[] | null;
  re_registration?: 0 | 1;
  reason?: string;
};

export type DigitalPaymentRoutes = {
  QRIS_SUBMISSION_FORM_SCREEN: Titled;
  EWALLET_EVER_REGISTER_FORM_SCREEN: Titled & { ever_registered?: 0 | 1 };
  EWALLET_SPLASH_SUBMISSION_FORM_SCREEN: Application;
  EWALLET_SUBMISSION_FORM_SCREEN: Application & { submitAsPersonal: boolean };
};

export const DigitalPaymentNavigator = makeStack<DigitalPaymentRoutes>({
  QRIS_SUBMISSION_FORM_SCREEN: {
    screen: screen(() => import('@/modules/payments/digital/QrisForm'), 'QrisSubmissionForm'),
    header: 'detail',
  },
  EWALLET_EVER_REGISTER_FORM_SCREEN: {
    screen: screen(() => import('@/modules/payments/digital/WalletHistory'), 'EwalletEverRegisterForm'),
    header: 'detail',
  },
  EWALLET_SPLASH_SUBMISSION_FORM_SCREEN: {
    screen: screen(() => import('@/modules/payments/digital/WalletStart'), 'EwalletSplashSubmissionForm'),
    header: 'form',
  },
  EWALLET_SUBMISSION_FORM_SCREEN: {
    screen: screen(() => import('@/modules/payments/digital/WalletForm'), 'EwalletSubmissionForm'),
    header: 'detail',
  },
});
