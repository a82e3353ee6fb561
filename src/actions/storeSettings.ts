import { read, readList, remove, upload, write, type Prepared } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { store } from '@/state';
import type { Flag, Id } from '@/state/records';
import { GET_STORE_ACTION } from './stores';

export type Currency = { id: string; name: string };
export type StoreCurrencyRecord = {
  id: Id;
  currency_id: string;
  currency_name: string;
  base_currency_name: string;
  exchange_rate: number | string;
};

export type KioskSteps = {
  on_start_select_dine_in: Flag;
  on_start_select_table: Flag;
  on_start_input_total_guest: Flag;
  on_start_input_customer: Flag;
  on_start_input_initial: Flag;
};
export type KioskSetting = KioskSteps & { id: Id; logo?: string | null; banner?: string | null };

export type TaxSetting = {
  tax_name: string | null;
  tax_percent: number | string;
  tax_optional: Flag;
  price_tax_included: Flag;
  shipping_taxable: Flag;
  service_charge_percent: number | string;
  service_charge_optional: Flag;
  service_charge_non_taxable: Flag;
  price_service_charge_included: Flag;
  pos_tax_before_discount: Flag;
  pos_take_away_no_tax: Flag;
  pos_take_away_with_service_charge: Flag;
  pos_food_delivery_with_rounding: Flag;
  pos_food_delivery_with_service_charge: Flag;
  pos_food_delivery_with_tax: Flag;
};

export type RoundingSetting = {
  enable: Flag;
  /** 0 means not set. */
  rounding_mode: number | string;
  amount_divider: number | string;
  amount_breakpoint: number | string;
};

export const GET_CURRENCIES_ACTION = readList<Currency>('CURRENCIES');
export const GET_CURRENCY_ACTION = readList<StoreCurrencyRecord>('CURRENCY');

const setBaseCurrency = write<unknown, { currency_id: string }>('POST', 'BASE_CURRENCY', {
  name: 'BASE_CURRENCY_ACTION',
  isAboutAll: true,
  done: 'currency_changed',
});
/** Sets the store's currency, then reloads the store in the background, also if the answer was lost. */
export async function BASE_CURRENCY_ACTION(currency: { currency_id: string }) {
  const inStore = pinStore();
  const { store_id } = store.getState().auth.store;
  const result = await setBaseCurrency(currency);
  if (result.status || result.isUncertain) void inStore(() => GET_STORE_ACTION(store_id));
  return result;
}

type Rate = Pick<StoreCurrencyRecord, 'currency_id' | 'exchange_rate'>;
export const CREATE_STORE_CURRENCY_ACTION = write<unknown, Rate>('POST', 'CREATE_CURRENCY');
export const UPDATE_STORE_CURRENCY_ACTION = write<unknown, Rate>('PUT', 'STORE_CURRENCY');
export const DELETE_STORE_CURRENCY_ACTION = remove('DELETE_CURRENCY', { done: 'delete_success' });

export const GET_KIOSK_ACTION = read<KioskSetting>('KIOSK');
export const UPDATE_KIOSK_ACTION = write<KioskSetting, Prepared<KioskSteps>>('POST', 'KIOSK_UPDATE', {
  overlay: false,
});
export const UPLOAD_KIOSK_LOGO_ACTION = upload<KioskSetting>('KIOSK_UPLOAD_LOGO', { overlay: true });
export const UPLOAD_KIOSK_BANNER_ACTION = upload<KioskSetting>('KIOSK_UPLOAD_BANNER', { overlay: true });

export const GET_TAXES_ACTION = read<TaxSetting>('TAX');
export const UPDATE_TAXES_ACTION = write<TaxSetting, Prepared<TaxSetting>>('POST', 'TAX_UPDATE', {
  done: 'taxes_update',
});

export const GET_ROUNDING_ACTION = read<Partial<RoundingSetting>>('ROUNDING', {
  fail: 'both',
  ifMissing: {},
});
export const UPDATE_ROUNDING_ACTION = write<RoundingSetting | null, RoundingSetting>('PUT', 'ROUNDING', {
  overlay: false,
  done: 'modSetting.successUpdateRound',
});
