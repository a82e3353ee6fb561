import type { ShopAppSettings } from '@/actions/ServiceFacade';
import type { SwitchRow } from '@/components/SharedComponents';
import { toFlag } from '@/utils';

/** Shared by both versions of the shop app. */
export const APP_SWITCHES: SwitchRow<keyof ShopAppSettings>[] = [
  { field: 'signin_required', label: 'modMobileStore.reqLoginMobile' },
  { field: 'blocked_customer_registration', label: 'modMobileStore.notAllowRegister' },
  { field: 'allow_customer_view_stock', label: 'modMobileStore.allowStockAvail' },
];

/** Every update of the settings carries all three flags, whatever else it changes. */
export const switchesOf = (record: Partial<ShopAppSettings>) =>
  Object.fromEntries(APP_SWITCHES.map(({ field }) => [field, toFlag(record[field])])) as ShopAppSettings;
