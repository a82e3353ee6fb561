import type { EndpointKey } from '@/services/endpoints';
import { readList, removeByPost, write } from '@/services/factories';
import type { Id } from '@/state/records';

export type SpecialListRow = {
  id: Id;
  name: string;
  photo_md?: string | null;
  product_group_name?: string | null;
};
export type SpecialCandidateRow = { product_id: Id; name: string };

/** Factory for the four actions of a special list. */
const special = (key: EndpointKey, candidates: string) => ({
  list: readList<SpecialListRow>(key, { name: `GET_${key}_ACTION` }),
  search: readList<SpecialCandidateRow>(`${key}/${candidates}`, { name: `GET_SEARCH_${key}_ACTION` }),
  /** `ids` is comma-separated. */
  add: write<unknown, { ids: string }>('POST', `${key}/add`, { name: `ADD_${key}_ACTION`, done: 'success' }),
  remove: removeByPost(`${key}/destroy`, {
    name: `DELETE_${key}_ACTION`,
    done: 'modSpecialType.removed',
  }),
});

export const {
  list: GET_FEATURED_SPECIAL_ACTION,
  search: GET_SEARCH_FEATURED_SPECIAL_ACTION,
  add: ADD_FEATURED_SPECIAL_ACTION,
  remove: DELETE_FEATURED_SPECIAL_ACTION,
} = special('FEATURED_SPECIAL', 'searchnonfeatured');

export const {
  list: GET_NEW_RELEASE_SPECIAL_ACTION,
  search: GET_SEARCH_NEW_RELEASE_SPECIAL_ACTION,
  add: ADD_NEW_RELEASE_SPECIAL_ACTION,
  remove: DELETE_NEW_RELEASE_SPECIAL_ACTION,
} = special('NEW_RELEASE_SPECIAL', 'searchnonnewrelease');

export const {
  list: GET_SALE_SPECIAL_ACTION,
  search: GET_SEARCH_SALE_SPECIAL_ACTION,
  add: ADD_SALE_SPECIAL_ACTION,
  remove: DELETE_SALE_SPECIAL_ACTION,
} = special('SALE_SPECIAL', 'searchnonsale');

export const {
  list: GET_POPULAR_SPECIAL_ACTION,
  search: GET_SEARCH_POPULAR_SPECIAL_ACTION,
  add: ADD_POPULAR_SPECIAL_ACTION,
  remove: DELETE_POPULAR_SPECIAL_ACTION,
} = special('POPULAR_SPECIAL', 'searchnonpopular');

export const {
  list: GET_OUT_STOCK_SPECIAL_ACTION,
  search: GET_SEARCH_OUT_STOCK_SPECIAL_ACTION,
  add: ADD_OUT_STOCK_SPECIAL_ACTION,
  remove: DELETE_OUT_STOCK_SPECIAL_ACTION,
} = special('OUT_STOCK_SPECIAL', 'getproduct');

export const {
  list: GET_PRE_ORDER_SPECIAL_ACTION,
  search: GET_SEARCH_PRE_ORDER_SPECIAL_ACTION,
  add: ADD_PRE_ORDER_SPECIAL_ACTION,
  remove: DELETE_PRE_ORDER_SPECIAL_ACTION,
} = special('PRE_ORDER_SPECIAL', 'searchnonpreorder');

export const {
  list: GET_RAW_SPECIAL_ACTION,
  search: GET_SEARCH_RAW_SPECIAL_ACTION,
  add: ADD_RAW_SPECIAL_ACTION,
  remove: DELETE_RAW_SPECIAL_ACTION,
} = special('RAW_SPECIAL', 'searchnonrawmaterial');
