/*
 * Provides the requests for the contents that home page sections can show: banner groups, product
 * highlights and look books. Products found by the picker and products stored in a highlight pass
 * through the same `toPicked` conversion, so both have equal keys and can be compared. Most writes
 * treat an `error` field in the response as a failure, while look books are sent as forms and use
 * a judge of their own. Deletions of all three kinds go through one action that takes the kind and
 * the id.
 */
import type { ListQuery } from '@/services/endpoint';
import { byBodyOrError, Prepared, readList, readOne, remove, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import { toForm } from './files';
import {
  ALL_ROWS,
  builderAdded,
  builderDeleted,
  builderList,
  builderUpdated,
  failsOnError,
} from './sharedLists';
import type { RelatedProduct } from './lookbooks';

/**
 * Combines the message with the judge, so the adds of banner groups and highlights can't show a
 * success when the response carries an error.
 */
const added = { ...builderAdded, ...failsOnError } as const;
const updated = { ...builderUpdated, ...failsOnError } as const;

// Banner groups

export type MobileBannerGroup = { id: Id; name: string; banner_count: number; photo_md?: string | null };
type BannerLink = { has_link: Flag; link_type_id?: string | null; link_url?: string | null };
/**
 * Reading and writing use different names: an image arrives with `photo_name` and `photo_url`, but
 * `BannerBody` below expects `title` and `file_name`. The link fields are the same in both.
 */
export type MobileBannerImage = BannerLink & { photo_name: string; photo_url: string };
export type MobileBannerDetail = { id: Id; name: string; banners?: MobileBannerImage[] };

/**
 * Gets no query of its own, so it uses the default of `builderList`: up to 1000 rows, highest id
 * first.
 */
export const GET_BANNER_MOBILE_STORE = builderList<MobileBannerGroup>('GET_BANNER_MOBILE_STORE');
export const GET_DETAIL_BANNER_ACTION = readOne<MobileBannerDetail>('GET_BANNER_DETAIL', { fail: 'both' });
type BannerBody = { name: string; banners: (BannerLink & { title: string; file_name: string })[] };
export const STORE_BANNER_MOBILE_STORE_ACTION = write<unknown, BannerBody>('POST', 'STORE_BANNER', added);
export const UPDATE_BANNER_MOBILE_STORE_ACTION = write<unknown, BannerBody>('PUT', 'UPDATE_BANNER', updated);

// Product picker for highlights and look books

export type PickedProduct = {
  /** Unique key within the picker. */
  id: string;
  product_id: Id;
  /**
   * Null means that the product was picked without a variant.
   */
  variant_id: Id | null;
  image?: string | null;
  title: string;
  subtitle?: string;
};
/**
 * A product as the server sends it, in the picker's search and inside a highlight. Names may be
 * null, which `toPicked` turns into empty text.
 */
type FoundProduct = {
  product_id: Id;
  variant_id?: Id | null;
  product_name: string | null;
  variant_name?: string | null;
  photo?: string | null;
};

/**
 * The key joins both ids, so variants of one product stay distinct: product 12 with variant 5
 * becomes `12-5`. Without a variant, a fixed word takes the second place. Since `??` replaces only
 * null and undefined, a variant id of 0 would be kept.
 */
const toPicked = (product: FoundProduct): PickedProduct => ({
  id: `${product.product_id}-${product.variant_id ?? 'zemtak'}`,
  product_id: product.product_id,
  variant_id: product.variant_id ?? null,
  image: product.photo,
  title: product.product_name ?? '',
  subtitle: product.variant_name ?? '',
});

const products = readList<PickedProduct>('GET_PRODUCT', {
  name: 'GET_PRODUCT_MOBILE_STORE_ACTION',
  // Null or absent data becomes an empty list, so the picker can always map over the result.
  pick: ({ data }) => ((data as FoundProduct[]) ?? []).map(toPicked),
});
/**
 * Searches by product name and sorts by it. As with the web pages, the page is sent only from 2
 * upwards, but here a search sets no page size.
 */
export const GET_PRODUCT_MOBILE_STORE_ACTION = ({ search, page }: ListQuery) =>
  products({
    ...(search ? { search_column: 'name', search_text: search } : {}),
    sort_column: 'name',
    sort_type: 'asc',
    ...(Number(page) > 1 && { page }),
  });

// Product highlights

export type MobileHighlight = { id: Id; name: string; product_count: number };
export type MobileHighlightDetail = { id: Id; name: string; products: PickedProduct[] };

export const GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION = builderList<MobileHighlight>('GET_HIGHLIGHT');
export const GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION = readOne<MobileHighlightDetail>(
  'GET_DETAIL_HIGHLIGHT',
  {
    fail: 'both',
    // Replaces the raw products with picked ones and keeps the other fields. A highlight without
    // `products` gets an empty array, as `MobileHighlightDetail` promises.
    pick: ({ data }) => {
      const record = data as Omit<MobileHighlightDetail, 'products'> & { products?: FoundProduct[] };
      return { ...record, products: (record.products ?? []).map(toPicked) };
    },
  },
);
/**
 * Only the two ids of a picked product are needed; its key, image and titles serve the picker.
 */
type HighlightBody = { name: string; products: Pick<PickedProduct, 'product_id' | 'variant_id'>[] };
export const STORE_HIGHLIGHT_MOBILE_STORE_ACTION = write<unknown, HighlightBody>(
  'POST',
  'STORE_HIGHLIGHT',
  added,
);
export const UPDATE_HIGHLIGHT_MOBILE_STORE_ACTION = write<unknown, HighlightBody>(
  'PUT',
  'UPDATE_HIGHLIGHT',
  updated,
);

// Look books

export type MobileLookbook = {
  id: Id;
  name: string;
  product_count: number;
  photo_md?: string | null;
  look_book_group_id?: Id | null;
};
export type MobileLookbookGroup = { id: Id; name: string };
export type MobileLookbookDetail = Omit<MobileLookbook, 'product_count'> & {
  group_name?: string | null;
  published?: Flag | boolean;
  view_order?: number | string;
  relateds?: RelatedProduct[];
};

export const GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION = builderList<MobileLookbook>('GET_LOOKBOOK');
/**
 * Uses the same endpoint key as the list above, but adds none of the builder's paging or sorting,
 * so the caller's query decides which look books are asked for.
 */
export const GET_LOOKBOOKS_BY_GROUP_ACTION = readList<MobileLookbook>('GET_LOOKBOOK');
/**
 * A query given here replaces the default instead of being merged with it, so `ALL_ROWS` has to be
 * spread in again to keep the 1000-row page.
 */
export const GET_LOOKBOOK_GROUP_MOBILE_STORE_ACTION = builderList<MobileLookbookGroup>('GET_LOOKBOOK_GROUP', {
  ...ALL_ROWS,
  sort_column: 'name',
  sort_type: 'asc',
});
export const GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION = readOne<MobileLookbookDetail>('GET_LOOKBOOK', {
  fail: 'both',
});

/**
 * Uses the message alone instead of `added`, because a form's response is judged by
 * `byBodyOrError`.
 */
export const STORE_LOOKBOOK_MOBILE_STORE_ACTION = write<unknown, FormData>('POST', 'STORE_LOOKBOOK', {
  ...builderAdded,
  judge: byBodyOrError,
});

/**
 * Taken from `toForm` itself, so the accepted fields follow that function when its parameter
 * changes.
 */
type LookbookForm = Parameters<typeof toForm>[0];
/**
 * Sent by POST, like the add, but to its own endpoint key and with a prepared body whose form is
 * built later.
 */
const updateLookbook = write<unknown, Prepared<FormData>>('POST', 'UPDATE_LOOKBOOK', {
  name: 'UPDATE_LOOKBOOK_MOBILE_STORE_ACTION',
  ...builderUpdated,
  judge: byBodyOrError,
});
/** The body includes the look book's id. It becomes a form last, since forms can't be compared after a lost answer. */
export const UPDATE_LOOKBOOK_MOBILE_STORE_ACTION = (body: Prepared<LookbookForm>) =>
  updateLookbook(new Prepared(async (record) => toForm(await body.build(record)), body.wasStored, body.ids));

const deleted = { ...builderDeleted, ...failsOnError } as const;
const masters = {
  banner: remove('DELETE_BANNER', deleted),
  highlight: remove('DELETE_HIGHLIGHT', deleted),
  lookbook: remove('DELETE_LOOKBOOK', deleted),
};
/**
 * `kind` is limited to the keys of `masters`, so an entry added there becomes available here
 * without further changes.
 */
export const DELETE_MASTER_MOBILE_STORE_ACTION = (kind: keyof typeof masters, id: Id) => masters[kind](id);
