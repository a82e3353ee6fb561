import { later } from '../screen';
import { makeStack } from '../table';
import type { Titled } from './params';

/** The answers gathered so far, which each form passes on to the next. */
type Application = {
  ever_registered?: unknown;
  selectedEwalletEver?: unknown;
  re_registration?: boolean;
  reason?: string;
};

export type DigitalPaymentRoutes = {
  QRIS_SUBMISSION_FORM_SCREEN: Titled;
  EWALLET_EVER_REGISTER_FORM_SCREEN: Titled & { ever_registered?: unknown };
  EWALLET_SPLASH_SUBMISSION_FORM_SCREEN: Titled & Application;
  EWALLET_SUBMISSION_FORM_SCREEN: Titled & Application & { submitAsPersonal: boolean };
};

/** The applications for QRIS and e-wallets. */
export const DigitalPaymentNavigator = makeStack<DigitalPaymentRoutes>({
  QRIS_SUBMISSION_FORM_SCREEN: { screen: later, header: 'detail' },
  EWALLET_EVER_REGISTER_FORM_SCREEN: { screen: later, header: 'detail' },
  EWALLET_SPLASH_SUBMISSION_FORM_SCREEN: { screen: later, header: 'form' },
  EWALLET_SUBMISSION_FORM_SCREEN: { screen: later, header: 'detail' },
});
