import type { ListQuery } from '@/services/endpoint';
import { byBodyOrError, readList, readOne, remove, upload } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import {
  setBannerMobileStore,
  setDataHighlightMobileStore,
  setDataLookbookGroupMobileStore,
  setDataLookbookMobileStore,
} from '@/state/setters';
import {
  builderAdded,
  builderUpdated,
  createOrUpdate,
  builderDeleted,
  failsOnError,
  sharedList,
  mayBeEmpty,
  ALL_ROWS,
} from './sharedLists';
import type { RelatedProduct } from './lookbooks';

// Banner groups

export type MobileBannerGroup = { id: Id; name: string; banner_count: number; photo_md?: string | null };
type BannerLink = { has_link: Flag; link_type_id?: string | null; link_url?: string | null };
export type MobileBannerImage = BannerLink & { photo_name: string; photo_url: string };
export type MobileBannerDetail = { id: Id; name: string; banners?: MobileBannerImage[] };

export const GET_BANNER_MOBILE_STORE = sharedList<MobileBannerGroup>(
  'GET_BANNER_MOBILE_STORE',
  'bannerMobilestore',
  setBannerMobileStore,
);
export const GET_DETAIL_BANNER_ACTION = readOne<MobileBannerDetail>('GET_BANNER_DETAIL', { fail: 'both' });
export const STORE_BANNER_MOBILE_STORE_ACTION = createOrUpdate<{
  name: string;
  banners: (BannerLink & { title: string; file_name: string })[];
}>('STORE_BANNER', 'UPDATE_BANNER', { ...failsOnError, after: () => GET_BANNER_MOBILE_STORE() });

// Product picker for highlights and look books

export type PickedProduct = {
  /** Unique key within the picker. */
  id: string;
  product_id: Id;
  variant_id: Id | null;
  image?: string | null;
  title: string;
  subtitle?: string;
};
type FoundProduct = {
  product_id: Id;
  variant_id?: Id | null;
  product_name: string | null;
  variant_name?: string | null;
  photo?: string | null;
};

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
  ...mayBeEmpty,
  pick: ({ data }) => ((data as FoundProduct[]) ?? []).map(toPicked),
});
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

export const GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION = sharedList<MobileHighlight>(
  'GET_HIGHLIGHT',
  'dataHighlight',
  setDataHighlightMobileStore,
);
export const GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION = readOne<MobileHighlightDetail>(
  'GET_DETAIL_HIGHLIGHT',
  {
    fail: 'both',
    pick: ({ data }) => {
      const record = data as Omit<MobileHighlightDetail, 'products'> & { products?: FoundProduct[] };
      return { ...record, products: (record.products ?? []).map(toPicked) };
    },
  },
);
export const STORE_HIGHLIGHT_MOBILE_STORE_ACTION = createOrUpdate<{
  name: string;
  products: Pick<PickedProduct, 'product_id' | 'variant_id'>[];
}>('STORE_HIGHLIGHT', 'UPDATE_HIGHLIGHT', {
  ...failsOnError,
  after: () => GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION(),
});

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
  published?: Flag;
  view_order?: number | string;
  relateds?: RelatedProduct[];
};

export const GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION = sharedList<MobileLookbook>(
  'GET_LOOKBOOK',
  'dataLookbook',
  setDataLookbookMobileStore,
);
export const GET_LOOKBOOKS_BY_GROUP_ACTION = readList<MobileLookbook>('GET_LOOKBOOK', mayBeEmpty);
export const GET_LOOKBOOK_GROUP_MOBILE_STORE_ACTION = sharedList<MobileLookbookGroup>(
  'GET_LOOKBOOK_GROUP',
  'dataLookbookGroup',
  setDataLookbookGroupMobileStore,
  { ...ALL_ROWS, sort_column: 'name', sort_type: 'asc' },
);
export const GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION = readOne<MobileLookbookDetail>('GET_LOOKBOOK', {
  fail: 'both',
});

const sentAsForm = {
  overlay: true,
  fail: 'both',
  judge: byBodyOrError,
  after: () => GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION(),
} as const;
const makeLookbook = upload('STORE_LOOKBOOK', { name: 'STORE_LOOKBOOK', ...sentAsForm, ...builderAdded });
const changeLookbook = upload('UPDATE_LOOKBOOK', {
  name: 'UPDATE_LOOKBOOK',
  ...sentAsForm,
  ...builderUpdated,
});
/** For an existing look book, the form includes its id. */
export const STORE_LOOKBOOK_MOBILE_STORE_ACTION = (form: FormData, isKnown: boolean) =>
  (isKnown ? changeLookbook : makeLookbook)(form);

const masters = {
  banner: remove('DELETE_BANNER', {
    ...builderDeleted,
    ...failsOnError,
    after: () => GET_BANNER_MOBILE_STORE(),
  }),
  highlight: remove('DELETE_HIGHLIGHT', {
    ...builderDeleted,
    ...failsOnError,
    after: () => GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION(),
  }),
  lookbook: remove('DELETE_LOOKBOOK', {
    ...builderDeleted,
    ...failsOnError,
    after: () => GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION(),
  }),
};
export const DELETE_MASTER_MOBILE_STORE_ACTION = (kind: keyof typeof masters, id: Id) => masters[kind](id);
