import {
  GET_CITY_ACTION,
  GET_COUNTRY_ACTION,
  GET_DISTRICT_ACTION,
  GET_PROVINCE_ACTION,
  type CityRecord,
  type RegionRecord,
} from '@/actions/lookups';
import {
  GET_ONLINE_STORE_CITY_ACTION,
  GET_ONLINE_STORE_COUNTRY_ACTION,
  GET_ONLINE_STORE_DISTRICT_ACTION,
  GET_ONLINE_STORE_STATE_ACTION,
} from '@/actions/onlineOrder';
import type { ListResult } from '@/services/factories';
import type { Id } from '@/state/records';

/** The requests that list the places of each level, given the id of the place above. */
export type PlaceLookups = {
  country: () => Promise<ListResult<RegionRecord>>;
  province: (country: Id) => Promise<ListResult<RegionRecord>>;
  city: (province: Id) => Promise<ListResult<CityRecord>>;
  district: (city: Id) => Promise<ListResult<RegionRecord>>;
  /** Provinces are listed for every country, not for Indonesia only. */
  isWorldwide?: boolean;
};

const sortedBy = (sort_column: string, sort_type = 'asc') => ({ sort_column, sort_type });
const within = (search_column: string, search_text: Id) => ({
  search_column,
  search_operator: '=',
  search_text,
});

export const DEFAULT_PLACES: PlaceLookups = {
  country: () => GET_COUNTRY_ACTION({ per_page: 200 }),
  province: () => GET_PROVINCE_ACTION({ per_page: 500, ...sortedBy('id') }),
  city: (id) => GET_CITY_ACTION({ per_page: 500, ...sortedBy('id', 'desc'), ...within('state_id', id) }),
  district: (id) => GET_DISTRICT_ACTION({ search_column: 'city_id', search_text: id }),
};

export const SIGN_UP_PLACES: PlaceLookups = {
  ...DEFAULT_PLACES,
  country: () => GET_COUNTRY_ACTION({ search_column: 'name', search_text: 'indonesia' }),
};

export const FOOD_DELIVERY_PLACES: PlaceLookups = {
  ...DEFAULT_PLACES,
  province: (id) => GET_PROVINCE_ACTION({ ...sortedBy('name'), per_page: 99, ...within('country_id', id) }),
  city: (id) => GET_CITY_ACTION({ ...sortedBy('city'), per_page: 99, ...within('state_id', id) }),
  district: (id) => GET_DISTRICT_ACTION({ ...sortedBy('name'), per_page: 99, ...within('city_id', id) }),
};

export const ONLINE_STORE_PLACES: PlaceLookups = {
  country: () => GET_ONLINE_STORE_COUNTRY_ACTION({ ...sortedBy('name'), per_page: 200 }),
  province: (id) =>
    GET_ONLINE_STORE_STATE_ACTION({ ...sortedBy('name'), per_page: 99, ...within('country_id', id) }),
  city: (id) =>
    GET_ONLINE_STORE_CITY_ACTION({ per_page: 99, ...sortedBy('city'), ...within('state_id', id) }),
  district: (id) => GET_ONLINE_STORE_DISTRICT_ACTION({ per_page: 100, ...within('city_id', id) }),
  isWorldwide: true,
};
