import type { OnlineOrderSettingRecord } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { isOn } from '@/utils';

/** How dine-in guests are verified. */
export type Check = 'radius' | 'code';

/** Undefined until the store has chosen one. */
export function checkOf(settings: OnlineOrderSettingRecord): Check | undefined {
  if (isOn(settings.use_radius_checking_dinein)) return 'radius';
  return settings.unique_code_checking_dinein ? 'code' : undefined;
}

export const checkNames = (): Record<Check, string> => ({
  radius: language.modOnlineOrder.useRadius100,
  code: language.modOnlineOrder.use6Digits,
});
