import { language } from '@/languages';

/** Asks whether an add-on or a group shall be made unavailable. */
export function offQuestion(kind: 'group' | 'item', name: string) {
  const { itemAddonUnavail, groupAddonUnavail } = language.modMarketplace;
  const [before, after] = kind === 'group' ? groupAddonUnavail : itemAddonUnavail;
  return `${before} ${name} ${after}`;
}
