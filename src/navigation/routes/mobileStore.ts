/*
 * Builds the mobile store stack, which joins two groups of screens: the builder pages for theme,
 * home sections, banners, navigation and settings, and the V1 form and detail pages for
 * navigation, banners and payments. Builder routes mostly take no params and have fixed titles.
 * The V1 routes set no title in the table and receive their option lists from the caller. Screens
 * are imported on demand, one module per route.
 */
import type { MobileStoreTheme, ThemeColorSet } from '@/actions/shopAppBuilder';
import type { BankRecord } from '@/actions/partner';
import type { OnlinePaymentMethod } from '@/actions/onlinePayments';
import type { ShopAppBanner, ShopAppEntry } from '@/actions/shopApp';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Shown, Titled } from './params';

/**
 * A picker option: id and value are both strings, so numeric ids must be converted before they go
 * into a list.
 */
type Choice = { id: string; value: string };
/**
 * Shared by the navigation and banner V1 routes, so the form and detail pages of each get the same
 * link options.
 */
type LinkChoices = { listTypeLink: Choice[] };
/**
 * The three lists are required together. A caller with nothing to offer passes an empty array, as
 * leaving one out does not compile.
 */
type PaymentChoices = { listPaymentMethod: Choice[]; all_bank: BankRecord[]; currency: Choice[] };

export type MobileStoreRoutes = {
  /**
   * The theme may be absent, so the screen has to cope with undefined, yet the params object
   * itself is still required.
   */
  EDIT_THEME_MOBILE_STORE_SCREEN: { mobileStoreTheme?: MobileStoreTheme };
  /**
   * The DASHBOARD routes load from the builder's home folder, while the similarly named BANNER,
   * HIGHLIGHT and LOOKBOOK routes below open different screens from their own folders. Mixing them
   * up still type-checks, since none of them takes params.
   */
  DASHBOARD_MOBILE_STORE_SCREEN: undefined;
  DASHBOARD_BANNER_MOBILE_STORE_SCREEN: undefined;
  DASHBOARD_LOOKBOOK_MOBILE_STORE_SCREEN: undefined;
  DASHBOARD_HIGHLIGHT_MOBILE_STORE_SCREEN: undefined;
  DASHBOARD_ARTICLE_MOBILE_STORE_SCREEN: undefined;
  BANNER_MOBILE_STORE_SCREEN: undefined;
  NAVIGATION_MOBILE_STORE_SCREEN: undefined;
  HIGHLIGHT_MOBILE_STORE_SCREEN: undefined;
  LOOKBOOK_MOBILE_STORE_SCREEN: undefined;
  /**
   * Each field is optional, so a caller can preview just the colours, just the radius or just the
   * section order.
   */
  PREVIEW_THEME_MOBILE_STORE_SCREEN: {
    /**
     * Even when given, the colour set may be incomplete, so missing colours need a fallback.
     */
    colorTheme?: Partial<ThemeColorSet>;
    /**
     * A radius of 0 is a real value and differs from leaving the field out; a truthiness test
     * would treat the two alike.
     */
    radiusTheme?: number;
    /** The ids of the home page's sections, in the order to preview. */
    order?: readonly Id[];
  };
  SETTING_MOBILE_STORE_SCREEN: undefined;
  /**
   * Omitted, null and a string are all accepted. Code that only checks for undefined would let
   * null through.
   */
  SETTING_MOBILE_STORE_SPLASH_SCREEN_SCREEN: { currentSplash?: string | null };
  /**
   * The options travel in the params, so the screen sees the list as it was when the caller
   * navigated and the caller must have it ready by then.
   */
  FORM_MOBILE_NAVIGATION_V1_SCREEN: Titled & LinkChoices;
  /**
   * Adds the entry being shown to the same link options the form uses.
   */
  DETAIL_MOBILE_NAVIGATION_V1_SCREEN: Shown<ShopAppEntry> & LinkChoices;
  FORM_MOBILE_BANNER_V1_SCREEN: Titled & LinkChoices;
  DETAIL_MOBILE_BANNER_V1_SCREEN: Shown<ShopAppBanner> & LinkChoices;
  /**
   * Payment methods, banks and currencies are all handed over at navigation time, for the form
   * here and for the detail page below.
   */
  FORM_MOBILE_PAYMENT_V1_SCREEN: Titled & PaymentChoices;
  DETAIL_MOBILE_PAYMENT_V1_SCREEN: Shown<OnlinePaymentMethod> & PaymentChoices;
};

/**
 * The header varies with the route. Most use 'detail', while the splash screen editor and the V1
 * forms use 'form'. The theme preview sets neither header nor title, and it has no title param
 * either. The splash screen entry is also the only one that sets isShadow to false. When copying
 * an entry for a new route, check these options as well as the path.
 */
export const MobileStoreNavigator = makeStack<MobileStoreRoutes>({
  EDIT_THEME_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/theme/EditThemeMobileStore'),
      'EditThemeMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.changeTheme',
  },
  DASHBOARD_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/home/DashboardMobileStore'),
      'DashboardMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.home',
  },
  DASHBOARD_BANNER_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/home/DashboardBannerMobileStore'),
      'DashboardBannerMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.chooseBanner',
  },
  DASHBOARD_LOOKBOOK_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/home/DashboardLookbookMobileStore'),
      'DashboardLookbookMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.chooseLookbook',
  },
  DASHBOARD_HIGHLIGHT_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/home/DashboardHighlightMobileStore'),
      'DashboardHighlightMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.chooseProductHighlight',
  },
  DASHBOARD_ARTICLE_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/home/DashboardArticleMobileStore'),
      'DashboardArticleMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.chooseArticle',
  },
  BANNER_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/banners/BannerMobileStore'),
      'BannerMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.banner',
  },
  NAVIGATION_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/navigation/NavigationMobileStore'),
      'NavigationMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.navigation',
  },
  HIGHLIGHT_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/highlights/HighlightMobileStore'),
      'HighlightMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.productHighlight',
  },
  LOOKBOOK_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/lookbooks/LookbookMobileStore'),
      'LookbookMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.lookbook',
  },
  PREVIEW_THEME_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/preview/PreviewThemeMobileStore'),
      'PreviewThemeMobileStore',
    ),
  },
  SETTING_MOBILE_STORE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/settings/SettingMobileStore'),
      'SettingMobileStore',
    ),
    header: 'detail',
    title: 'modMobileStore.settings',
  },
  SETTING_MOBILE_STORE_SPLASH_SCREEN_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/builder/settings/SettingMobileStoreSplashScreen'),
      'SettingMobileStoreSplashScreen',
    ),
    header: 'form',
    title: 'modMobileStore.editSplashScreen',
    isShadow: false,
  },
  FORM_MOBILE_NAVIGATION_V1_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/v1/navigation/FormMobileNavigationV1'),
      'FormMobileNavigationV1',
    ),
    header: 'form',
  },
  DETAIL_MOBILE_NAVIGATION_V1_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/v1/navigation/DetailMobileNavigationV1'),
      'DetailMobileNavigationV1',
    ),
    header: 'detail',
  },
  FORM_MOBILE_BANNER_V1_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/v1/banners/FormMobileBannerV1'),
      'FormMobileBannerV1',
    ),
    header: 'form',
  },
  DETAIL_MOBILE_BANNER_V1_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/v1/banners/DetailMobileBannerV1'),
      'DetailMobileBannerV1',
    ),
    header: 'detail',
  },
  FORM_MOBILE_PAYMENT_V1_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/v1/payments/FormMobilePaymentV1'),
      'FormMobilePaymentV1',
    ),
    header: 'form',
  },
  DETAIL_MOBILE_PAYMENT_V1_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/mobilestore/v1/payments/DetailMobilePaymentV1'),
      'DetailMobilePaymentV1',
    ),
    header: 'detail',
  },
});
