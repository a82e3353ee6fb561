import { CHANNEL, useStack, type OtpChannel } from '@/components/SharedComponents';

/** The sign-up form's values, passed from screen to screen. */
export type PhoneVerificationParams = { phone: string; token?: string; [form: string]: unknown };

const screens = {
  [CHANNEL.sms]: 'VERIFICATION_SMS_SCREEN',
  [CHANNEL.call]: 'VERIFICATION_CALL_SCREEN',
  [CHANNEL.whatsapp]: 'VERIFICATION_WHATSAPP_SCREEN',
} as const;

export function useCodeScreen(account: PhoneVerificationParams) {
  const { push } = useStack('AUTHENTICATION_NAVIGATOR');
  return (channel: OtpChannel, token?: unknown) =>
    push(screens[channel], channel === CHANNEL.call ? { ...account, token: token as string } : account);
}
