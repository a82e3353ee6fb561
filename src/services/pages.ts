import { Linking } from 'react-native';
import type { Settings } from '@/platform/settingsShape';
import { system } from '@/platform/system';
import { config } from './config';

export type OutsidePage = {
  [Name in keyof Settings]: Settings[Name] extends string ? Name : never;
}[keyof Settings];

/** Opens an address outside the app; what can't be opened is left at that. */
export const openUrl = (url: string) => void Linking.openURL(url).catch(() => undefined);

/** Hands a number to the phone's dialler, which asks before it calls. */
export const dial = (phone: string) => openUrl(`${system === 'ios' ? 'telprompt' : 'tel'}:${phone}`);

/** Opens a page whose address is a setting, such as the support's chat. */
export function openPage(name: OutsidePage) {
  const url = config.settings[name];
  if (url) openUrl(url);
}
