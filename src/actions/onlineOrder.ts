import { pathOf, type Endpoint, type Ids, type ListQuery } from '@/services/endpoint';
import { perform, read, readList, removeByPost, write, type Prepared } from '@/services/factories';
import { loading } from '@/state/overlays';
import type { Flag, Id } from '@/state/records';
import { saveFile } from './files';
import type { CityRecord, RegionRecord } from './lookups';

export type OnlineCourier = {
  courier_online_name: string;
  photo?: string | null;
  is_active: Flag;
  is_accept_tnc: Flag;
  /** Terms and conditions as HTML; empty if the courier has none. */
  tnc?: string | null;
  detail?: { courier_online_detail_name: string; is_active: Flag }[] | null;
};

export type TimeZoneRecord = { id: Id; gmt_offset: string; timezone: string };
/** `color` holds comma-separated colours of the ordering page. */
export type OnlineColor = { id: Id; name: string; color: string };

/** A save sends only the changed fields; the response is the whole record. */
export type OnlineOrderSettingRecord = {
  whatsapp?: string | null;
  link_order?: string | null;
  ext_domain?: string | null;
  timezone?: TimeZoneRecord | null;
  /** "HH:MM:SS" */
  cancel_automatically?: string | null;
  use_cancel_automatically?: Flag;
  online_color_id?: Id | null;
  online_color_name?: string | null;
  online_color?: string | null;
  use_pay_on_the_spot?: Flag;
  use_payment_va?: Flag;
  disable_ewallet?: Flag;
  disable_qris?: Flag;
  active_minimum_payment_amount_va?: Flag;
  minimum_payment_amount_va?: string | number | null;
  pos_dynamic_price_can_order?: Flag;
  no_auth_dinein?: Flag;
  use_radius_checking_dinein?: Flag;
  unique_code_checking_dinein?: string | null;
  active_book_menu?: Flag;
  show_price_book_menu?: Flag;
  courier?: OnlineCourier[] | null;
  pick_up_address?: string | null;
  pick_up_lat?: string | number | null;
  pick_up_lon?: string | number | null;
  enable_tnc_store?: Flag;
  tnc_store_content?: string | null;
  tnc_store_default?: { content?: string | null } | null;
};

export type OnlineOrderSettingChange = Partial<OnlineOrderSettingRecord> & {
  timezone_id?: Id;
  use_unique_code_checking_dinein?: 0 | 1;
};

export type OnlineOrderServiceRecord = {
  use_delivery: Flag;
  use_dinein: Flag;
  use_reservation: Flag;
  use_takeaway: Flag;
};

export type OnlineOrderDeliveryRecord = {
  enabled: Flag;
  radius_free_delivery: number | string;
  cost_outside_radius?: number | string | null;
  minimum_order?: number | string | null;
  duration_order_process: number | string;
  maximum_items_order: number | string;
  unlimited_items_order: Flag;
  max_radius_delivery: number | string;
  turn_off_private_courier?: Flag;
};

export type DeliveryTime = { time: string; ftime: string };
export type TimeWindow = { start_time: string; end_time: string; fstart_time: string; fend_time: string };

export type OnlineOrderDayRecord<Time = DeliveryTime | TimeWindow> = {
  day_id: Id;
  day_name: string;
  enabled: Flag;
  times?: Time[];
};

export type OnlineOrderCloseDateRecord = {
  id: Id;
  start_date: string;
  end_date: string;
  notes?: string | null;
  fstart_date?: string;
  fend_date?: string;
};

export type OnlineOrderReservationRecord = {
  minimum_order_amount: number | string;
  max_visitors: number | string;
  type_time_reservation: Id;
  maximum_time_for_reservation: number | string;
  /** 1 for minutes, anything else for days. */
  maximum_time_for_reservation_type: Flag | 2;
  expected_duration_reservation: number | string;
  reservation_payment_terms: Id;
  reservation_payment_terms_amount?: number | string | null;
  /** "0" for an amount of money, "1" for a percentage. */
  reservation_payment_terms_amount_type: string | number;
};

export type RestaurantLayout = { id: Id; name: string };
export type LayoutTable = {
  id: Id;
  name: string;
  url_sample_banner: { potrait: string; landscape: string; square: string; qrcode: string } | null;
};

const loud = { fail: 'both' } as const;
const saved = { done: 'success' } as const;

export const GET_ONLINE_STORE_COUNTRY_ACTION = readList<RegionRecord>('COUNTRY_ONLINE_STORE', loud);
export const GET_ONLINE_STORE_STATE_ACTION = readList<RegionRecord>('STATE_ONLINE_STORE', loud);
export const GET_ONLINE_STORE_CITY_ACTION = readList<CityRecord>('CITY_ONLINE_STORE', loud);
export const GET_ONLINE_STORE_DISTRICT_ACTION = readList<RegionRecord>('DISTRICT_ONLINE_STORE', loud);
export const GET_ONLINE_STORE_TIMEZONE_ACTION = readList<TimeZoneRecord>('TIMEZONE_ONLINE_STORE', loud);
export const GET_ONLINE_STORE_COLOR_ACTION = readList<OnlineColor>('COLOR_ONLINE_STORE', loud);

const readServices = read<OnlineOrderServiceRecord>('SERVICES_ONLINE_STORE', {
  ...loud,
  name: 'GET_ONLINE_STORE_SERVICES_ACTION',
});
/** Can end the overlay that the step before has left up. */
export async function GET_ONLINE_STORE_SERVICES_ACTION(hideOverlay = false) {
  const result = await readServices();
  if (hideOverlay) loading.hide();
  return result;
}
const saveServices = write<OnlineOrderServiceRecord, Partial<OnlineOrderServiceRecord>>(
  'PUT',
  'SERVICES_ONLINE_STORE',
  { ...saved, name: 'UPDATE_ONLINE_STORE_SERVICE_ACTION', onlyChanges: true },
);
/** When silent, it leaves the toast and the overlay to the next request. */
export const UPDATE_ONLINE_STORE_SERVICE_ACTION = (body: Partial<OnlineOrderServiceRecord>, silent = false) =>
  saveServices(body, undefined, silent ? { overlay: 'keep', done: undefined } : {});

export const GET_ONLINE_STORE_SETTING_ACTION = read<OnlineOrderSettingRecord>('SETTING_ONLINE_STORE', loud);
const saveSettings = write<OnlineOrderSettingRecord, OnlineOrderSettingChange>(
  'PUT',
  'SETTING_ONLINE_STORE',
  { ...saved, name: 'UPDATE_ONLINE_STORE_SETTING_ACTION', onlyChanges: true },
);
export const UPDATE_ONLINE_STORE_SETTING_ACTION = (
  body: OnlineOrderSettingChange | Prepared<OnlineOrderSettingChange>,
  keepOverlay = false,
) => saveSettings(body, undefined, keepOverlay ? { overlay: 'keep' } : {});

export const GET_ONLINE_STORE_WORK_HOUR_ACTION = readList<OnlineOrderDayRecord<TimeWindow>>(
  'WORK_HOUR_ONLINE_STORE',
  loud,
);

export type DayBody = {
  day_id: Id;
  enabled: number;
  times: ({ time: string } | { start_time: string; end_time: string })[];
};
export const UPDATE_ONLINE_STORE_WORK_HOUR_ACTION = write<unknown, { workinghours: DayBody[] }>(
  'PUT',
  'WORK_HOUR_ONLINE_STORE',
  saved,
);

export const GET_ONLINE_STORE_CLOSING_DATE_ACTION =
  readList<OnlineOrderCloseDateRecord>('CLOSING_DATE_ONLINE_STORE');

type CloseDateBody = { start_date: string; end_date: string; notes: string };
export const ADD_ONLINE_STORE_CLOSE_DATE_ACTION = write<unknown, CloseDateBody>(
  'POST',
  'CLOSING_DATE_ONLINE_STORE',
  saved,
);
export const UPDATE_ONLINE_STORE_CLOSE_DATE_ACTION = write<unknown, CloseDateBody>(
  'PUT',
  'CLOSING_DATE_ONLINE_STORE',
  saved,
);
export const DELETE_ONLINE_STORE_CLOSE_DATE_ACTION = removeByPost('CLOSING_DATE_ONLINE_STORE', saved);

export const GET_ONLINE_STORE_DELIVERY_ACTION = read<OnlineOrderDeliveryRecord>(
  'DELIVERY_ONLINE_STORE',
  loud,
);
export const UPDATE_ONLINE_STORE_DELIVERY_ACTION = write<
  OnlineOrderDeliveryRecord,
  OnlineOrderDeliveryRecord
>('PUT', 'DELIVERY_ONLINE_STORE', saved);
export const GET_ONLINE_STORE_DELIVERY_TIMES_ACTION = readList<OnlineOrderDayRecord<DeliveryTime>>(
  'DELIVERY_TIMES_ONLINE_STORE',
  loud,
);
export const UPDATE_ONLINE_STORE_DELIVERY_HOURS_ACTION = write<unknown, { delivery: DayBody[] }>(
  'PUT',
  'DELIVERY_TIMES_ONLINE_STORE',
  saved,
);

export const GET_ONLINE_STORE_RESERVATION_ACTION = read<OnlineOrderReservationRecord>(
  'RESERVATION_ONLINE_STORE',
  loud,
);
export const UPDATE_ONLINE_STORE_RESERVATION_ACTION = write<
  OnlineOrderReservationRecord,
  OnlineOrderReservationRecord
>('PUT', 'RESERVATION_ONLINE_STORE', saved);
export const GET_ONLINE_STORE_RESERVATION_TIMES_ACTION = readList<OnlineOrderDayRecord<TimeWindow>>(
  'RESERVATION_TIMES_ONLINE_STORE',
  loud,
);
export const UPDATE_ONLINE_STORE_RESERVATION_TIMES_ACTION = write<unknown, { reservation: DayBody[] }>(
  'PUT',
  'RESERVATION_TIMES_ONLINE_STORE',
  saved,
);

export const GET_ONLINE_STORE_LAYOUT_ACTION = readList<RestaurantLayout>('LAYOUT_ONLINE_STORE', loud);
export const GET_ONLINE_STORE_LAYOUT_ITEMS_ACTION = readList<LayoutTable>('LAYOUT_ITEMS_ONLINE_STORE');

export type Preview = { base64?: string };
export const GET_ONLINE_STORE_BANNER_ACTION = read<Preview>('BANNER_ONLINE_STORE', loud);

type QrCodeBody = { is_preview: 1; custom_text: string; custom_size: number };
/** Generates a QR code for a text, or for the order link if the text is empty. */
export const POST_ONLINE_STORE_QR_CODE_ACTION = (body: QrCodeBody, withOverlay = false) =>
  perform<Preview>({
    name: 'POST_ONLINE_STORE_QR_CODE_ACTION',
    method: 'POST',
    endpoint: 'QR_CODE_ONLINE_STORE',
    body,
    overlay: withOverlay,
    storesNothing: true,
    ifMissing: {},
  });

export const GET_ONLINE_STORE_TNC_ACTION = read('TNC_ONLINE_STORE', { ...loud, ifMissing: {} });
/** When silent, it leaves the toast and the overlay to the next request. */
export const GET_ONLINE_STORE_ACCEPT_TNC_ACTION = (silent = false) =>
  read('TNC_ACCEPT_ONLINE_STORE', {
    ...loud,
    name: 'GET_ONLINE_STORE_ACCEPT_TNC_ACTION',
    overlay: silent ? 'keep' : true,
    isCommand: true,
    ifMissing: {},
    done: silent ? undefined : ({ message }) => message as string | undefined,
  })();

/** Saves without a permission prompt, since the pictures are the merchant's own. */
const savePicture =
  (endpoint: Endpoint, method?: 'GET' | 'POST') => (query: ListQuery, name: string, id?: Ids) =>
    saveFile(pathOf(endpoint, { query, id }), name, { method });

export const DOWNLOAD_ONLINE_STORE_MENU_BOOK_ACTION = savePicture('DOWNLOAD_MENU_BOOK_ONLINE_STORE');
export const DOWNLOAD_ONLINE_STORE_QR_CODE_ACTION = savePicture('QR_CODE_ONLINE_STORE');
export const DOWNLOAD_ONLINE_STORE_BANNER_ACTION = savePicture('BANNER_ONLINE_STORE');
const saveTableBanner = savePicture('DOWNLOAD_MENU_BOOK_ITEMS_ONLINE_STORE', 'POST');
export const DOWNLOAD_ONLINE_STORE_MENU_BOOK_ITEMS_ACTION = (itemId: Id, query: ListQuery, name: string) =>
  saveTableBanner(query, name, itemId);
