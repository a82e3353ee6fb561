import {
  byBodyOrError,
  byBodyStatus,
  read,
  readList,
  readOne,
  removeByPost,
  write,
  type Prepared,
} from '@/services/factories';
import type { ResponseBody } from '@/services/http';
import type { Flag, Id } from '@/state/records';
import type { Sorting } from './sharedLists';

/** The target of a menu entry, a banner or the home page. At most one id is set, matching `link_type_id`. */
export type LinkTarget = {
  link_type_id?: string | null;
  product_group_id?: Id;
  collection_id?: Id;
  product_id?: Id;
  page_id?: Id;
  article_tag_id?: Id;
  link_url?: string;
};

/** A link target as the service returns it. */
export type SavedLink = {
  link_type_id?: string | null;
  link_type_name?: string | null;
  link_id?: Id | null;
  link_name?: string | null;
  link_url?: string | null;
};

export type SiteSlide = SavedLink & {
  id: Id;
  photo: string | null;
  title?: string | null;
  description?: string | null;
  has_link?: Flag;
};

export type SiteChoice = { id: string; name: string };

export type SiteSwitches = {
  disable_cart?: Flag;
  checkout_without_register?: Flag;
  inquiry_mode?: Flag;
  drop_ship_enabled?: Flag;
  transfer_stock_manual_posting?: Flag;
  allow_qty_decimal?: Flag;
};

export type SocialAddresses = {
  link_blog?: string | null;
  link_facebook?: string | null;
  link_googleplus?: string | null;
  link_instagram?: string | null;
  link_pinterest?: string | null;
  link_tumblr?: string | null;
  link_twitter?: string | null;
  link_vimeo?: string | null;
  link_youtube?: string | null;
};
export type ChatAddresses = {
  chat_bbm?: string | null;
  chat_kakao?: string | null;
  chat_line?: string | null;
  chat_skype?: string | null;
  chat_wechat?: string | null;
  chat_whatsapp?: string | null;
  chat_ym?: string | null;
};
export type AppAddresses = { link_android_app?: string | null; link_ios_app?: string | null };

/** The web shop's settings; the `SavedLink` fields are its home page. */
export type SiteRecord = SavedLink &
  SiteSwitches &
  SocialAddresses &
  ChatAddresses &
  AppAddresses & {
    website_published?: Flag;
    website_default_currency_id?: string | null;
    website_lang_code?: string | null;
    currencies?: SiteChoice[];
    languages?: SiteChoice[];
    home_page_title?: string | null;
    /** Joined by commas. */
    meta_keywords?: string | null;
    meta_description?: string | null;
    auto_cancel_order_hour?: number | string | null;
    view_stock_customer_types?: { id: Id; name: string }[];
    logo?: string | null;
    favicon?: string | null;
    theme_background?: string | null;
    theme?: { id: Id; name: string } | null;
    slides?: SiteSlide[];
  };

/** Some settings are written as a different type than they are read. */
export type SiteChange = {
  [field in keyof SiteRecord]?: SiteRecord[field] | string | boolean;
};

const changed = { done: 'successfully_updated', overlay: false } as const;
/** There is one site, so its saves have no id. */
const site = { ...changed, isAboutAll: true } as const;
const sorted = { done: 'successfully_updated' } as const;
/** The record is the response body itself, not its `data`. */
const whole = <Record>() => ({ pick: (body: ResponseBody) => body as unknown as Record });

export const GET_SITE_ACTION = read<SiteRecord>('SITE', whole());
/** Takes the changed settings only. */
export const UPDATE_SITE_ACTION = write<SiteRecord, SiteChange>('POST', 'SITE', site);
export const UPDATE_SITE_PUBLISH_ACTION = write<SiteRecord, { status: Flag }>('POST', 'SITE_PUBLISH', site);
export const UPDATE_SITE_CSS_ACTION = write('POST', 'SITE_CSS', site);
export const UPDATE_SITE_HOMEPAGE_ACTION = write<SiteRecord, Prepared<LinkTarget>>(
  'POST',
  'SITE_HOMEPAGE',
  site,
);

type SlideBody = LinkTarget & { title: string; description: string; has_link: Flag };
export const SORT_SITE_SLIDE_ACTION = write<unknown, Sorting>('POST', 'SITE_SLIDE_SORT', {
  ...sorted,
  judge: byBodyOrError,
});
export const UPDATE_SITE_SLIDE_ACTION = write<unknown, SlideBody>('PUT', 'SITE_SLIDE_UPDATE', changed);
export const DELETE_SITE_SLIDE_ACTION = removeByPost('SITE_SLIDE_DELETE', { overlay: false });
export const DISCARD_SITE_SLIDE_ACTION = removeByPost('SITE_SLIDE_DELETE', {
  overlay: false,
  done: undefined,
});

/** `H` is the web shop's main menu, `F` the footer menu. */
export type MenuPosition = 'H' | 'F';
export type SiteMenuEntry = SavedLink & { id: Id; title: string; position: MenuPosition };
type MenuBody = LinkTarget & { title: string; position: MenuPosition };

export const GET_SITE_NAVIGATION_ACTION = readList<SiteMenuEntry>('SITE_NAVIGATION');
export const GET_SITE_MENU_ENTRY_ACTION = readOne<SiteMenuEntry>('SITE_NAVIGATION');
export const ADD_SITE_NAVIGATION_ACTION = write<unknown, MenuBody>('POST', 'SITE_NAVIGATION', {
  done: 'success_add_navigation',
  overlay: false,
});
export const UPDATE_SITE_NAVIGATION_ACTION = write<unknown, MenuBody>('PUT', 'SITE_NAVIGATION', changed);
export const DELETE_SITE_NAVIGATION_ACTION = removeByPost('SITE_NAVIGATION', { overlay: false });
export const SORT_SITE_NAVIGATION_ACTION = write<unknown, Sorting<{ position: MenuPosition }>>(
  'POST',
  'SITE_NAVIGATION_SORT',
  { ...sorted, judge: byBodyStatus },
);

export type SiteThemeRow = {
  id: Id;
  name: string;
  photo?: string | null;
  /** 1 for the active theme. */
  status?: Flag;
};
type ThemeOption = { id: Id; name: string };
export type SiteTheme = {
  name?: string;
  description?: string | null;
  screenshots?: { photo?: { url: string }[] | null } | null;
  layouts?: { option?: ThemeOption[] | null } | null;
  colors?: { option?: ThemeOption[] | null } | null;
  author?: { name?: string; email?: string | null; website?: string } | null;
  updated_date?: string | null;
};

export const GET_SITE_THEME_ACTION = readList<SiteThemeRow>('SITE_THEME');
export const GET_THEME_ACTION = readOne<SiteTheme>('SITE_THEME', whole());
export const UPDATE_SITE_THEME_ACTION = write<unknown, { color: Id | null; layout: Id | null }>(
  'PUT',
  'SITE_THEME',
  { ...changed, onlyChanges: true },
);
