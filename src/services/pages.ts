import { Linking } from 'react-native';
import type { Settings } from '@/platform/settingsShape';
import { system } from '@/platform/system';
import { config } from './config';

export type ExternalPage = {
  [Name in keyof Settings]: Settings[Name] extends string ? Name : never;
}[keyof Settings];

/** Links come from other users and from web pages; any further scheme could start another app or read a file. */
const ALLOWED_SCHEME = /^(https?|mailto|tel|telprompt|sms|whatsapp):/i;
/** The colon before a port does not end a scheme. */
const ANY_SCHEME = /^[a-z][a-z\d+.-]*:(?!\d+([/?#]|$))/i;

function safeUrl(link: string) {
  // Android matches schemes by case, and phone keyboards capitalise the first letter.
  if (ALLOWED_SCHEME.test(link)) return link.replace(ALLOWED_SCHEME, (scheme) => scheme.toLowerCase());
  return link && !ANY_SCHEME.test(link) ? `https://${link.replace(/^\/+/, '')}` : undefined;
}

/** The one way to open a link outside the app. A link without a scheme is a web address. */
export function openUrl(link: string | null | undefined) {
  const url = safeUrl(link?.trim() ?? '');
  if (url) Linking.openURL(url).catch(() => undefined);
}

/** For links that another store has typed and that can only mean a web page. */
export function openWebUrl(link: string | null | undefined) {
  if (safeUrl(link?.trim() ?? '')?.startsWith('http')) openUrl(link);
}

/** Hands a number to the phone's dialler, which asks before it calls. */
export const dial = (phone: string) => openUrl(`${system === 'ios' ? 'telprompt' : 'tel'}:${phone}`);

/** Opens a page whose address is a setting, such as the support's chat. */
export const openPage = (name: ExternalPage) => openUrl(config.settings[name]);
