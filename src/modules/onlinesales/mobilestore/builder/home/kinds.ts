import type { SectionKind } from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';

/** The kinds of home page section; `maxCount` is the limit for each. */
export const HOME_SECTION_KINDS = {
  BN: {
    title: 'modMobileStore.banner',
    icon: 'image',
    route: 'DASHBOARD_BANNER_MOBILE_STORE_SCREEN',
    maxCount: 2,
    full: 'max_add_2_banner',
  },
  LB: {
    title: 'modMobileStore.lookbook',
    icon: 'layout',
    route: 'DASHBOARD_LOOKBOOK_MOBILE_STORE_SCREEN',
    maxCount: 3,
    full: 'max_add_3_lookbook',
  },
  HP: {
    title: 'modMobileStore.productHighlight',
    menuTitle: 'shopAppBuilder.highlightMenuEntry',
    icon: 'box',
    route: 'DASHBOARD_HIGHLIGHT_MOBILE_STORE_SCREEN',
    maxCount: 3,
    full: 'max_add_3_highlight',
  },
  AR: {
    title: 'modMobileStore.article',
    icon: 'file-text',
    route: 'DASHBOARD_ARTICLE_MOBILE_STORE_SCREEN',
    maxCount: 3,
    full: 'max_add_3_article',
  },
} as const satisfies Record<
  SectionKind,
  { title: TextKey; menuTitle?: TextKey; icon: string; route: string; maxCount: number; full: TextKey }
>;
