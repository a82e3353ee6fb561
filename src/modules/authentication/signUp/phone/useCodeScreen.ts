import { CHANNEL, useStack, type Channel } from '@/components/SharedComponents';

/** The account data of a sign-up, handed on from screen to screen. */
export type PhoneVerificationParams = { phone: string; token?: string; [form: string]: unknown };

const screens = {
  [CHANNEL.sms]: 'VERIFICATION_SMS_SCREEN',
  [CHANNEL.call]: 'VERIFICATION_CALL_SCREEN',
  [CHANNEL.whatsapp]: 'VERIFICATION_WHATSAPP_SCREEN',
} as const;

/** Opens the screen that takes the code which a channel has brought. */
export function useCodeScreen(account: PhoneVerificationParams) {
  const { push } = useStack('AUTHENTICATION_NAVIGATOR');
  return (channel: Channel, token?: unknown) =>
    push(screens[channel], channel === CHANNEL.call ? { ...account, token: token as string } : account);
}
