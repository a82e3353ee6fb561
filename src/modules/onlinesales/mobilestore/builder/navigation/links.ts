import {
  GET_CATEGORY_PRODUCT_MOBILE_STORE_ACTION,
  GET_COLLECTION_PRODUCT_MOBILE_STORE_ACTION,
  GET_TAG_MOBILE_STORE_ACTION,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';

const ICONS: Record<string, string> = {
  PGR: 'codepen',
  FEA: 'send',
  NRL: 'chrome',
  POP: 'award',
  PRO: 'clock',
  SAL: 'tag',
  PCB: 'package',
  ART: 'file-text',
  ATT: 'file-text',
  FAQ: 'message-circle',
  LBK: 'layout',
  ABU: 'shopping-cart',
  CTU: 'rss',
  TES: 'smile',
  TOU: 'shield',
  PPO: 'shield',
  RFP: 'shield',
  EXL: 'link',
  PAG: 'globe',
  PCL: 'feather',
};

export const iconNavigation = (type?: string | null) => ICONS[type ?? ''] ?? 'file';

export type Target = {
  title: TextKey;
  placeholder: TextKey;
  read: typeof GET_TAG_MOBILE_STORE_ACTION;
  query?: ListQuery;
};

const all = (sort_column: string): ListQuery => ({ page: 1, per_page: 1000, sort_column, sort_type: 'asc' });

/** The link types whose target is picked from a short list; a web page is searched for instead. */
export const MENU_LINK_TARGETS: Record<'PGR' | 'PCL' | 'ATT', Target> = {
  PGR: {
    title: 'modMobileStore.productCategory',
    placeholder: 'modMobileStore.selectProductCategory',
    read: GET_CATEGORY_PRODUCT_MOBILE_STORE_ACTION,
  },
  PCL: {
    title: 'modMobileStore.collection',
    placeholder: 'modMobileStore.selectCollection',
    read: GET_COLLECTION_PRODUCT_MOBILE_STORE_ACTION,
    query: all('name'),
  },
  ATT: {
    title: 'modMobileStore.tag',
    placeholder: 'modMobileStore.selectTagArticle',
    read: GET_TAG_MOBILE_STORE_ACTION,
    query: all('name'),
  },
};

export type TargetKind = keyof typeof MENU_LINK_TARGETS;
export const hasAppTarget = (type?: string): type is TargetKind | 'PAG' =>
  type === 'PAG' || Boolean(type && type in MENU_LINK_TARGETS);
