import type { Endpoint, ListQuery } from '@/services/endpoint';
import {
  byBodyOrError,
  byBodyStatus,
  byStatus,
  load,
  read,
  readList,
  readOne,
  remove,
  upload,
  write,
  type ErrorRecord,
} from '@/services/makers';
import type { RequestResult } from '@/services/http';
import type { Flag, Id } from '@/state/records';
import {
  setBannerMobileStore,
  setDataArticleMobileStore,
  setDataBerandaMobileStore,
  setDataHighlightMobileStore,
  setDataLookbookGroupMobileStore,
  setDataLookbookMobileStore,
  setDataMobileStore,
  setDataNavigationMobileStore,
  setDataPreviewMobileStore,
} from '@/state/setters';
import type { LinkTarget, SavedLink } from './website';

const added = { done: 'modMobileStore.successAdd' } as const;
const changed = { done: 'modMobileStore.successUpdate' } as const;
const deleted = { done: 'modMobileStore.successDelete' } as const;

/** The lists of the builder come whole. */
const WHOLE: ListQuery = { per_page: 1000, page: 1 };
const NEWEST: ListQuery = { ...WHOLE, sort_column: 'id', sort_type: 'desc' };

/** The service has no list to show once the last record is gone. */
const orNone = (answer: RequestResult) =>
  byStatus(answer) || Number((answer.data.error as ErrorRecord | undefined)?.status_code) === 404;

/** A list that all screens of the builder share. */
const shared = <Row extends Record<string, unknown>>(
  endpoint: Endpoint,
  set: Parameters<typeof load<Row[]>>[1],
  query = NEWEST,
) => load<Row[]>(endpoint, set, { query, judge: orNone, pick: ({ data }) => (data as Row[]) ?? [] });

/** Makes a record, or changes the one with that id; its list follows. */
function store<Sent extends Record<string, unknown>>(
  create: Endpoint,
  update: Endpoint,
  after: () => unknown,
) {
  const make = write<unknown, Sent>('POST', create, { name: create, after, ...added });
  const change = write<unknown, Sent>('PUT', update, { name: update, after, ...changed });
  return (body: Sent, id?: Id) => (id === undefined ? make(body) : change(body, id));
}

// The app as a whole

export type ThemeColorSet = {
  /** The header. */
  theme: string;
  primary_btn: string;
  primary_btn_text: string;
  primary_text: string;
  secondary_text: string;
};
export type MobileStoreTheme = {
  theme_name?: string;
  last_update?: string;
  screenshots?: { filename: string }[];
  css?: Partial<ThemeColorSet> & { radius?: number };
};
type Counted = 'home_section' | 'banner' | 'navigation' | 'highlight' | 'setting' | 'lookbook';
export type MobileStoreData = {
  theme?: MobileStoreTheme;
  count?: { [Part in Counted as `${Part}_count`]?: number };
};

export const GET_DATA_MOBILE_STORE_ACTION = load<MobileStoreData>(
  'GET_DATA_MOBILE_STORE',
  setDataMobileStore,
);
export const UPDATE_THEME_MOBILE_STORE_ACTION = write<
  MobileStoreTheme,
  { css: ThemeColorSet & { radius: number } }
>('PUT', 'UPDATE_THEME_MOBILE_STORE', changed);

/** Stores a picture of the app; what uses it then names it. */
export type UploadedPicture = { file_name: string; photo_sm: string };
export const UPLOAD_FILE_MOBILE_STORE_ACTION = upload<UploadedPicture[]>('UPLOAD_FILE', { overlay: true });

// Banner groups

export type MobileBannerGroup = { id: Id; name: string; banner_count: number; photo_md?: string };
type BannerLink = { has_link: Flag; link_type_id?: string | null; link_url?: string | null };
export type MobileBannerImage = BannerLink & { photo_name: string; photo_url: string };
export type MobileBannerDetail = { id: Id; name: string; banners: MobileBannerImage[] };

export const GET_BANNER_MOBILE_STORE = shared<MobileBannerGroup>(
  'GET_BANNER_MOBILE_STORE',
  setBannerMobileStore,
);
export const GET_DETAIL_BANNER_ACTION = readOne<MobileBannerDetail>('GET_BANNER_DETAIL', { fail: 'both' });
export const STORE_BANNER_MOBILE_STORE_ACTION = store<{
  name: string;
  banners: (BannerLink & { title: string; file_name: string })[];
}>('STORE_BANNER', 'UPDATE_BANNER', () => GET_BANNER_MOBILE_STORE());

// Products, as highlights and look books pick them

export type PickedProduct = {
  /** Tells the entries of a pick list apart. */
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
  product_name: string;
  variant_name?: string | null;
  photo?: string | null;
};

const toPicked = (product: FoundProduct): PickedProduct => ({
  id: `${product.product_id}-${product.variant_id ?? 'zemtak'}`,
  product_id: product.product_id,
  variant_id: product.variant_id ?? null,
  image: product.photo,
  title: product.product_name,
  subtitle: product.variant_name ?? '',
});

const products = readList<PickedProduct>('GET_PRODUCT', {
  name: 'GET_PRODUCT_MOBILE_STORE_ACTION',
  pick: ({ data }) => ((data as FoundProduct[]) ?? []).map(toPicked),
});
export const GET_PRODUCT_MOBILE_STORE_ACTION = ({ search, page }: ListQuery) =>
  products({
    ...(search ? { search_column: 'name', search_text: search } : {}),
    sort_column: 'name',
    sort_type: 'asc',
    page,
  });

// Product highlights

export type MobileHighlight = { id: Id; name: string; product_count: number };
export type MobileHighlightDetail = { id: Id; name: string; products: PickedProduct[] };

export const GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION = shared<MobileHighlight>(
  'GET_HIGHLIGHT',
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
export const STORE_HIGHLIGHT_MOBILE_STORE_ACTION = store<{
  name: string;
  products: Pick<PickedProduct, 'product_id' | 'variant_id'>[];
}>('STORE_HIGHLIGHT', 'UPDATE_HIGHLIGHT', () => GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION());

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
  relateds?: { product_id: Id; name: string; product_group_name?: string | null; photo_md?: string | null }[];
};

export const GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION = shared<MobileLookbook>(
  'GET_LOOKBOOK',
  setDataLookbookMobileStore,
);
/** Those of one group. */
export const GET_LOOKBOOKS_BY_GROUP_ACTION = readList<MobileLookbook>('GET_LOOKBOOK');
export const GET_LOOKBOOK_GROUP_MOBILE_STORE_ACTION = shared<MobileLookbookGroup>(
  'GET_LOOKBOOK_GROUP',
  setDataLookbookGroupMobileStore,
  { ...WHOLE, sort_column: 'name', sort_type: 'asc' },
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
const makeLookbook = upload('STORE_LOOKBOOK', { name: 'STORE_LOOKBOOK', ...sentAsForm, ...added });
const changeLookbook = upload('UPDATE_LOOKBOOK', { name: 'UPDATE_LOOKBOOK', ...sentAsForm, ...changed });
/** The form of a known look book carries its id. */
export const STORE_LOOKBOOK_MOBILE_STORE_ACTION = (form: FormData, isKnown: boolean) =>
  (isKnown ? changeLookbook : makeLookbook)(form);

const masters = {
  banner: remove('DELETE_BANNER', { ...deleted, after: () => GET_BANNER_MOBILE_STORE() }),
  highlight: remove('DELETE_HIGHLIGHT', {
    ...deleted,
    after: () => GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION(),
  }),
  lookbook: remove('DELETE_LOOKBOOK', { ...deleted, after: () => GET_DATA_LOOKBOOK_MOBILE_STORE_ACTION() }),
};
/** Deletes what the home page of the app can show. */
export const DELETE_MASTER_MOBILE_STORE_ACTION = (kind: keyof typeof masters, id: Id) => masters[kind](id);

// The home page

/** Banners, a look book, a product highlight, or the articles of a tag. */
export type SectionKind = 'BN' | 'LB' | 'HP' | 'AR';
export type BerandaSection = {
  id: Id;
  beranda_id: SectionKind;
  beranda_name?: string;
  link_id: Id;
  link_name?: string;
};
export type MobileArticleTag = {
  id: Id;
  name: string;
  cover?: string | null;
  article_count?: number;
  articles?: { title: string; summary?: string; created_time?: string; photos?: { file_name: string }[] }[];
};

export const GET_ARTICLE_MOBILE_STORE_ACTION = shared<MobileArticleTag>(
  'GET_ARTICLE',
  setDataArticleMobileStore,
  WHOLE,
);
export const GET_BERANDA_MOBILE_STORE_ACTION = shared<BerandaSection>(
  'GET_BERANDA',
  setDataBerandaMobileStore,
  WHOLE,
);
export const STORE_BERANDA_MOBILE_STORE = write<
  BerandaSection,
  { beranda_id: SectionKind; status: 'A'; view_order: 0; link_id: Id }
>('POST', 'STORE_BERANDA', added);
export const REMOVE_BERANDA_MOBILE_STORE_ACTION = write<unknown, { status: 'D' }>('PUT', 'UPDATE_BERANDA', {
  ...deleted,
  after: () => GET_BERANDA_MOBILE_STORE_ACTION(),
});
/** A section with what it shows: pictures, products with their prices, or articles. */
export type PreviewSection = Pick<BerandaSection, 'id' | 'beranda_id'> & {
  items: { name?: string; photo?: string | null; price?: string; created_time?: string }[];
};
export const GET_PREVIEW_MOBILE_STORE_ACTION = load<PreviewSection[]>(
  'GET_PREVIEW',
  setDataPreviewMobileStore,
  { overlay: true, fail: 'both' },
);
export const SORT_BERANDA_MOBILE_STORE_ACTION = write<unknown, { sorted_ids: { id: Id }[] }>(
  'POST',
  'SORTING_BERANDA',
  { judge: byBodyStatus, ...changed, after: () => GET_BERANDA_MOBILE_STORE_ACTION() },
);

// The menu

export type MobileNavigationLink = SavedLink & { id: Id; title: string };

export const GET_NAVIGATION_MOBILE_STORE_ACTION = shared<MobileNavigationLink>(
  'GET_NAVIGATION_MOBILE_STORE',
  setDataNavigationMobileStore,
  WHOLE,
);
export const STORE_NAVIGATION_ACTION = store<LinkTarget & { title: string }>(
  'STORE_NAVIGATION_MOBILE',
  'UPDATE_NAVIGATION_MOBILE',
  () => GET_NAVIGATION_MOBILE_STORE_ACTION(),
);
export const DELETE_NAVIGATION_ACTION = remove('DELETE_NAVIGATION', {
  ...deleted,
  after: () => GET_NAVIGATION_MOBILE_STORE_ACTION(),
});
export const SORT_NAVIGATION_MOBILE_STORE_ACTION = write<unknown, { sorted_ids: { id?: Id }[] }>(
  'POST',
  'SORTING_NAVIGATION',
  { judge: byBodyStatus, ...changed, after: () => GET_NAVIGATION_MOBILE_STORE_ACTION() },
);

/** What an entry can open: the kinds of links, and the targets of those that have one. */
export type AppLinkType = { id: string; link_type_name: string };
export type AppLinkTarget = { id: Id; name?: string; title?: string };

export const GET_TYPE_LINK_MOBILE_STORE_ACTION = readList<AppLinkType>('GET_TYPE_LINK');
export const GET_CATEGORY_PRODUCT_MOBILE_STORE_ACTION = readList<AppLinkTarget>('GET_CATEGORY_PRODUCT');
export const GET_COLLECTION_PRODUCT_MOBILE_STORE_ACTION = readList<AppLinkTarget>('GET_COLLECTION_PRODUCT');
export const GET_TAG_MOBILE_STORE_ACTION = readList<AppLinkTarget>('GET_TAG');
export const GET_WEB_PAGE_MOBILE_STORE_ACTION = readList<AppLinkTarget>('GET_WEB_PAGE');

// Settings

export type MobileStoreSettings = {
  website_lang_code: string;
  signin_required: Flag;
  blocked_customer_registration: Flag;
  allow_customer_view_stock: Flag;
  /** The address of the picture that shows while the app starts; it is sent by the name of its file. */
  splash_background?: string | null;
};

export const GET_SETTING_MOBILE_STORE_ACTION = read<MobileStoreSettings>('GET_SETTING');
export const UPDATE_SETTING_MOBILE_STORE_ACTION = write<MobileStoreSettings, Partial<MobileStoreSettings>>(
  'PUT',
  'UPDATE_SETTING',
  { overlay: false, ...changed },
);
