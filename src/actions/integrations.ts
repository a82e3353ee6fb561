import { readList, write } from '@/services/factories';
import { dispatch } from '@/state';
import type { Flag, Id } from '@/state/records';
import { setInfoInset } from '@/state/setters';

/** The store's application to an external channel. */
export type Activation = {
  id: Id;
  store_id: Id;
  status: number | string;
  status_label?: string | null;
  activation_status: number | string;
  requested_date?: string | null;
  approved_date?: string | null;
  rejected_date?: string | null;
  is_notif?: Flag;
  jumlah_product?: number;
};
export type Channel = {
  id: Id;
  alias_name: string;
  photo?: string | null;
  photo_circle_color?: string | null;
  main_store: Activation[] | null;
};
export type ThirdPartyGroup = { id: Id; name: string; thirdparty_items: Channel[] };

export const GET_THIRD_PARTY_ACTION = readList<ThirdPartyGroup>('THIRD_PARTY_BY_STORE');

export type GeocodedPlace = {
  types: string[];
  formatted_address: string;
  address_components: { types: string[]; long_name: string; short_name: string }[];
};
type Position = { lat?: number; lon?: number };

const findPlaces = write<{ results?: GeocodedPlace[] }, Position>('POST', 'GEO_LOCATION', {
  name: 'GET_GEO_ACTION',
  fail: 'log',
  storesNothing: true,
  pick: (body) => body as { results?: GeocodedPlace[] },
});
/** Reverse geocoding. */
export const GET_GEO_ACTION = (position: Position = {}) => findPlaces(position);

export const SET_INFO_INSETS = (insets: Parameters<typeof setInfoInset>[0]) => dispatch(setInfoInset(insets));
