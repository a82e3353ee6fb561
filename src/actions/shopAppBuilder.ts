/*
 * Provides the requests of the shop app builder for its theme, home page sections, menu and
 * settings. The theme overview and the preview are loaded through state setters, while the other
 * reads are plain list or record actions. Lists kept in the merchant's order are read with
 * `ALL_ROWS`, which asks for no sorting, and their sort actions save a new order. Pictures are
 * uploaded on their own, and records then refer to them by `file_name`.
 */
import type { ListQuery } from '@/services/endpoint';
import { byBodyStatus, load, mayBeEmpty, read, readList, remove, upload, write } from '@/services/factories';
import type { Id } from '@/state/records';
import { setDataMobileStore, setDataPreviewMobileStore } from '@/state/setters';
import {
  ALL_ROWS,
  builderAdded,
  builderDeleted,
  builderList,
  builderUpdated,
  failsOnError,
  needsStoredFile,
  type Sorting,
} from './sharedLists';
import type { ShopAppSettings } from './shopApp';
import type { LinkTarget, SavedLink } from './website';

// Theme and overview

export type ThemeColorSet = {
  /** The header colour. */
  theme: string;
  primary_btn: string;
  primary_btn_text: string;
  primary_text: string;
  secondary_text: string;
};
export type MobileStoreTheme = {
  theme_name?: string | null;
  last_update?: string | null;
  screenshots?: { filename: string }[] | null;
  /**
   * Any colour may be missing or null here, while the update further down requires the full set
   * and a radius. Gaps have to be filled with values before the theme is saved.
   */
  css?: ({ [Color in keyof ThemeColorSet]?: string | null } & { radius?: number | null }) | null;
};
/**
 * These names become the keys of `count` below: `banner` gives `banner_count`, and `home_section`
 * gives `home_section_count`. A new counter needs just its name added here.
 */
type Counted = 'home_section' | 'banner' | 'navigation' | 'highlight' | 'setting' | 'lookbook';
export type MobileStoreData = {
  theme?: MobileStoreTheme | null;
  count?: { [Part in Counted as `${Part}_count`]?: number } | null;
};

/**
 * `load` takes a state setter as its second argument, so screens can use the overview data from
 * state.
 */
export const GET_DATA_MOBILE_STORE_ACTION = load<MobileStoreData>(
  'GET_DATA_MOBILE_STORE',
  setDataMobileStore,
);
export const UPDATE_THEME_MOBILE_STORE_ACTION = write<
  MobileStoreTheme,
  { css: ThemeColorSet & { radius: number } }
>('PUT', 'UPDATE_THEME_MOBILE_STORE', builderUpdated);

/** An uploaded picture; records refer to it by `file_name`. */
type UploadedPicture = { file_name: string; photo_sm: string };
/**
 * The shared judge rejects a response without a stored file, so a success has at least one picture
 * in its array.
 */
export const UPLOAD_FILE_MOBILE_STORE_ACTION = upload<UploadedPicture[]>('UPLOAD_FILE', {
  storesNothing: true,
  overlay: true,
  ...needsStoredFile,
});

// The home page

/** Banners, a look book, a product highlight, or the articles of a tag. */
export type SectionKind = 'BN' | 'LB' | 'HP' | 'AR';
/**
 * `beranda_id` holds the kind of section, such as `BN`, and is not unique. `id` identifies the
 * section itself, and `link_id` the banner, look book, highlight or tag it shows.
 */
export type BerandaSection = {
  id: Id;
  beranda_id: SectionKind;
  beranda_name?: string | null;
  link_id: Id;
  link_name?: string | null;
};
export type MobileArticleTag = {
  id: Id;
  name: string;
  cover?: string | null;
  article_count?: number;
  articles?: { title: string; summary?: string; created_time?: string; photos?: { file_name: string }[] }[];
};

export const GET_ARTICLE_MOBILE_STORE_ACTION = builderList<MobileArticleTag>('GET_ARTICLE', ALL_ROWS);
/**
 * `ALL_ROWS` replaces the default query of `builderList`, which would sort by id with the newest
 * first and so ignore the order saved by the sort action below.
 */
export const GET_BERANDA_MOBILE_STORE_ACTION = builderList<BerandaSection>('GET_BERANDA', ALL_ROWS);
/**
 * The body type fixes `status` and `view_order` to single values, so a caller chooses just the
 * kind and the linked record. A response with an `error` field counts as a failure even when its
 * status is fine.
 */
export const STORE_BERANDA_MOBILE_STORE = write<
  BerandaSection,
  { beranda_id: SectionKind; status: 'A'; view_order: 0; link_id: Id }
>('POST', 'STORE_BERANDA', { ...builderAdded, ...failsOnError });
/**
 * A section is removed by an update that sets its status to `D`, not by a delete request. The user
 * still sees the message for a deletion.
 */
export const REMOVE_BERANDA_MOBILE_STORE_ACTION = write<unknown, { status: 'D' }>('PUT', 'UPDATE_BERANDA', {
  ...builderDeleted,
  ...failsOnError,
  onlyChanges: true,
});
/**
 * A section in the preview may lack a `link_id`, unlike a saved section, where it is required.
 */
export type PreviewSection = Pick<BerandaSection, 'id' | 'beranda_id'> & { link_id?: Id | null };
export const GET_PREVIEW_MOBILE_STORE_ACTION = load<PreviewSection[]>(
  'GET_PREVIEW',
  setDataPreviewMobileStore,
  { overlay: true, fail: 'both', ...mayBeEmpty },
);
/**
 * The body status decides whether the new order was stored, as with the menu's sort action below.
 */
export const SORT_BERANDA_MOBILE_STORE_ACTION = write<unknown, Sorting>('POST', 'SORTING_BERANDA', {
  judge: byBodyStatus,
  ...builderUpdated,
});

// The menu

export type MobileNavigationLink = SavedLink & { id: Id; title: string };

/**
 * Read without sorting, for the same reason as the home page sections.
 */
export const GET_NAVIGATION_MOBILE_STORE_ACTION = builderList<MobileNavigationLink>(
  'GET_NAVIGATION_MOBILE_STORE',
  ALL_ROWS,
);
type NavigationBody = LinkTarget & { title: string };
export const STORE_NAVIGATION_ACTION = write<unknown, NavigationBody>(
  'POST',
  'STORE_NAVIGATION_MOBILE',
  builderAdded,
);
export const UPDATE_NAVIGATION_ACTION = write<unknown, NavigationBody>(
  'PUT',
  'UPDATE_NAVIGATION_MOBILE',
  builderUpdated,
);
export const DELETE_NAVIGATION_ACTION = remove('DELETE_NAVIGATION', builderDeleted);
export const SORT_NAVIGATION_MOBILE_STORE_ACTION = write<unknown, Sorting>('POST', 'SORTING_NAVIGATION', {
  judge: byBodyStatus,
  ...builderUpdated,
});

/** The link types of a menu entry, and the targets of those that need one. */
export type AppLinkType = { id: string; link_type_name: string };
/**
 * One shape for categories, collections, tags and web pages. The label may be in `name` or in
 * `title`, and both are optional, so a reader has to look at both.
 */
export type AppLinkTarget = { id: Id; name?: string; title?: string; photo_xs?: string | null };

export const GET_TYPE_LINK_MOBILE_STORE_ACTION = readList<AppLinkType>('GET_TYPE_LINK');
export const GET_CATEGORY_PRODUCT_MOBILE_STORE_ACTION = readList<AppLinkTarget>('GET_CATEGORY_PRODUCT');
export const GET_COLLECTION_PRODUCT_MOBILE_STORE_ACTION = readList<AppLinkTarget>('GET_COLLECTION_PRODUCT');
export const GET_TAG_MOBILE_STORE_ACTION = readList<AppLinkTarget>('GET_TAG');

const webPages = readList<AppLinkTarget>('GET_WEB_PAGE', {
  name: 'GET_WEB_PAGE_MOBILE_STORE_ACTION',
});
/**
 * Passes on just `search` and `page`; other fields of the query are dropped. For example, `{
 * search: 'faq', page: 2 }` asks for titles matching `faq`, 1000 per page, sorted by title, on
 * page 2. Without a search text there is no `per_page`, and page 1 or a missing page is left out,
 * because `Number(undefined) > 1` is false.
 */
export const GET_WEB_PAGE_MOBILE_STORE_ACTION = ({ search, page }: ListQuery) =>
  webPages({
    ...(search ? { search_column: 'title', search_text: search, per_page: 1000 } : {}),
    sort_column: 'title',
    sort_type: 'asc',
    ...(Number(page) > 1 && { page }),
  });

// Settings

export type MobileStoreSettings = ShopAppSettings & {
  website_lang_code: string;
  /** Read as a URL, but written as a file name. */
  splash_background?: string | null;
};

export const GET_SETTING_MOBILE_STORE_ACTION = read<MobileStoreSettings>('GET_SETTING');
/**
 * Accepts a partial body, so one setting can be saved without sending the others.
 */
export const UPDATE_SETTING_MOBILE_STORE_ACTION = write<MobileStoreSettings, Partial<MobileStoreSettings>>(
  'PUT',
  'UPDATE_SETTING',
  { overlay: false, ...builderUpdated },
);
