/*
 * Builds the same four actions, list, search, add and remove, for seven special product lists.
 * `special` derives the endpoint paths and action names from one endpoint key, and only the path
 * of the candidate search is given separately. `SPECIALS` serves code that works with any of the
 * lists, and the exports below it give the same functions individual names.
 */
import type { EndpointKey } from '@/services/endpoints';
import { readList, removeByPost, write } from '@/services/factories';
import type { Id } from '@/state/records';

export type SpecialListRow = {
  id: Id;
  name: string;
  photo_md?: string | null;
  product_group_name?: string | null;
};
/**
 * Search results identify a product by `product_id`, while rows already in a list carry `id`, so
 * the two row types aren't interchangeable.
 */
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

/** The actions of each special list; each also has a name of its own below. */
export const SPECIALS = {
  featured: special('FEATURED_SPECIAL', 'searchnonfeatured'),
  latestRelease: special('NEW_RELEASE_SPECIAL', 'searchnonnewrelease'),
  sale: special('SALE_SPECIAL', 'searchnonsale'),
  popular: special('POPULAR_SPECIAL', 'searchnonpopular'),
  emptyStock: special('OUT_STOCK_SPECIAL', 'getproduct'),
  preOrder: special('PRE_ORDER_SPECIAL', 'searchnonpreorder'),
  rawMaterial: special('RAW_SPECIAL', 'searchnonrawmaterial'),
};

/**
 * These names must match those built in `special`: the key `FEATURED_SPECIAL` gives
 * `GET_FEATURED_SPECIAL_ACTION`, and its add action posts to `FEATURED_SPECIAL/add`.
 */
export const {
  list: GET_FEATURED_SPECIAL_ACTION,
  search: GET_SEARCH_FEATURED_SPECIAL_ACTION,
  add: ADD_FEATURED_SPECIAL_ACTION,
  remove: DELETE_FEATURED_SPECIAL_ACTION,
} = SPECIALS.featured;

/**
 * The property is called `latestRelease`, but the action names follow the key
 * `NEW_RELEASE_SPECIAL`.
 */
export const {
  list: GET_NEW_RELEASE_SPECIAL_ACTION,
  search: GET_SEARCH_NEW_RELEASE_SPECIAL_ACTION,
  add: ADD_NEW_RELEASE_SPECIAL_ACTION,
  remove: DELETE_NEW_RELEASE_SPECIAL_ACTION,
} = SPECIALS.latestRelease;

export const {
  list: GET_SALE_SPECIAL_ACTION,
  search: GET_SEARCH_SALE_SPECIAL_ACTION,
  add: ADD_SALE_SPECIAL_ACTION,
  remove: DELETE_SALE_SPECIAL_ACTION,
} = SPECIALS.sale;

export const {
  list: GET_POPULAR_SPECIAL_ACTION,
  search: GET_SEARCH_POPULAR_SPECIAL_ACTION,
  add: ADD_POPULAR_SPECIAL_ACTION,
  remove: DELETE_POPULAR_SPECIAL_ACTION,
} = SPECIALS.popular;

/**
 * Named after the key `OUT_STOCK_SPECIAL`, not the property. Its candidates come from
 * `getproduct`, which breaks the pattern of the other lists and shows why that path is passed in.
 */
export const {
  list: GET_OUT_STOCK_SPECIAL_ACTION,
  search: GET_SEARCH_OUT_STOCK_SPECIAL_ACTION,
  add: ADD_OUT_STOCK_SPECIAL_ACTION,
  remove: DELETE_OUT_STOCK_SPECIAL_ACTION,
} = SPECIALS.emptyStock;

export const {
  list: GET_PRE_ORDER_SPECIAL_ACTION,
  search: GET_SEARCH_PRE_ORDER_SPECIAL_ACTION,
  add: ADD_PRE_ORDER_SPECIAL_ACTION,
  remove: DELETE_PRE_ORDER_SPECIAL_ACTION,
} = SPECIALS.preOrder;

/**
 * The key says `RAW` while the search path says `rawmaterial`, so one can't be derived from the
 * other.
 */
export const {
  list: GET_RAW_SPECIAL_ACTION,
  search: GET_SEARCH_RAW_SPECIAL_ACTION,
  add: ADD_RAW_SPECIAL_ACTION,
  remove: DELETE_RAW_SPECIAL_ACTION,
} = SPECIALS.rawMaterial;
