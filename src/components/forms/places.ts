import {
  GET_CITY_ACTION,
  GET_COUNTRY_ACTION,
  GET_DISTRICT_ACTION,
  GET_PROVINCE_ACTION,
} from '@/actions/lookups';
import type { ListQuery } from '@/services/endpoint';
import type { Id } from '@/state/records';

/** How the places of each level are asked for: those that lie in the one above. */
export const readPlaces = {
  country: (query: ListQuery = { per_page: 200 }) => GET_COUNTRY_ACTION(query),
  province: () => GET_PROVINCE_ACTION({ per_page: 500, sort_column: 'id', sort_type: 'asc' }),
  city: (province: Id) =>
    GET_CITY_ACTION({
      per_page: 500,
      sort_column: 'id',
      sort_type: 'desc',
      search_column: 'state_id',
      search_operator: '=',
      search_text: province,
    }),
  district: (city: Id) => GET_DISTRICT_ACTION({ search_column: 'city_id', search_text: city }),
};
