import type { SwitchRow } from '@/components/SharedComponents';

/** What customers may do in the shop app, whichever generation it is of. */
export const APP_SWITCHES: SwitchRow<
  'signin_required' | 'blocked_customer_registration' | 'allow_customer_view_stock'
>[] = [
  { field: 'signin_required', label: 'modMobileStore.reqLoginMobile' },
  { field: 'blocked_customer_registration', label: 'modMobileStore.notAllowRegister' },
  { field: 'allow_customer_view_stock', label: 'modMobileStore.allowStockAvail' },
];
