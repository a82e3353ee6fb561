import { Linking } from 'react-native';
import type { Settings } from '@/platform/settingsTypes';
import { system } from '@/platform/system';
import { config } from './config';

export type ExternalPage = {
  [Name in keyof Settings]: Settings[Name] extends string ? Name : never;
}[keyof Settings];

/** Links come from other users and web pages; any other scheme could start an app or read a file. */
const ALLOWED_SCHEME = /^(https?|mailto|tel|telprompt|sms|whatsapp):/i;
/** The colon before a port does not end a scheme. */
const ANY_SCHEME = /^[a-z][a-z\d+.-]*:(?!\d+([/?#]|$))/i;

function safeUrl(link: string) {
  // Android matches schemes by case, and phone keyboards capitalise the first letter.
  if (ALLOWED_SCHEME.test(link)) return link.replace(ALLOWED_SCHEME, (scheme) => scheme.toLowerCase());
  return link && !ANY_SCHEME.test(link) ? `https://${link.replace(/^\/+/, '')}` : undefined;
}

/** Every external link is opened here. A link without a scheme gets https. */
export function openUrl(link: string | null | undefined) {
  const url = safeUrl(link?.trim() ?? '');
  if (url) Linking.openURL(url).catch(() => undefined);
}

/** Opens http(s) only. For links entered by another store. */
export function openWebUrl(link: string | null | undefined) {
  if (safeUrl(link?.trim() ?? '')?.startsWith('http')) openUrl(link);
}

/** Opens the dialler; the user still has to confirm the call. */
export const dial = (phone: string) => openUrl(`${system === 'ios' ? 'telprompt' : 'tel'}:${phone}`);

/** Opens a page whose URL is a setting, such as the support chat. */
export const openPage = (name: ExternalPage) => openUrl(config.settings[name]);
