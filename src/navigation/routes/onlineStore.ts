/*
 * Maps the online store's content, payment, menu, theme and banner routes to their params and
 * their screens. OnlineStoreRoutes says what a caller has to send, and the table given to
 * makeStack repeats the same names with a loader, a header kind and sometimes a title. Each
 * import() sits inside a function, so it runs only when that function is called. Where the params
 * require a title the table has none, so adding or dropping one of the two means checking the
 * other.
 */
import type { OnlinePaymentMethod } from '@/actions/onlinePayments';
import type { MenuPosition, SiteMenuEntry, SiteSlide, SiteThemeRow } from '@/actions/website';
import type { ArticleRecord, FaqRecord, PageRecord, TestimonialRecord } from '@/actions/websiteContent';
import type { LinkType } from '@/components/storefront/links';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Add, Shown, Titled } from './params';

export type OnlineStoreRoutes = {
  FORM_TESTI_SCREEN: Add;
  DETAIL_TESTI_SCREEN: Shown<TestimonialRecord>;
  FORM_FAQ_SCREEN: Add;
  /**
   * The title is optional here, unlike in the Shown routes, and the table entry has its own,
   * 'changeFaq'. The record's fields lie at the top level of the params, not under a key.
   */
  DETAIL_FAQ_SCREEN: FaqRecord & { title?: string };
  FORM_PAGE_SCREEN: Add;
  DETAIL_PAGE_SCREEN: Shown<PageRecord>;
  FORM_ARTICLE_SCREEN: Add;
  DETAIL_ARTICLE_SCREEN: Shown<ArticleRecord>;
  FORM_PAYMENT_SCREEN: Add;
  DETAIL_PAYMENT_SCREEN: Shown<OnlinePaymentMethod>;
  /**
   * Unlike the Add forms, this one can't be opened without params: position and types are
   * required, and so is the title, since the table entry has none.
   */
  FORM_SITE_NAVIGATION_SCREEN: Titled & { position: MenuPosition; types: LinkType[] };
  DETAIL_SITE_NAVIGATION_SCREEN: Shown<SiteMenuEntry> & { types: LinkType[] };
  /**
   * The one FORM_ route in this table with the 'detail' header instead of 'form'.
   */
  FORM_SITE_THEME_SCREEN: Add;
  FORM_SITE_BANNER_SLIDE_SCREEN: Add;
  /**
   * The slide itself is the whole params object, with no title added to it, so the table entry
   * names the screen with 'bannerSlides'.
   */
  DETAIL_SITE_BANNER_SLIDE_SCREEN: SiteSlide;
  APPLY_THEME_SCREEN: Shown<SiteThemeRow>;
};

/**
 * Several entries import the same module: testimonials holds both TestiForm and TestiDetail, and
 * ContentForm serves pages as well as articles. The string after the loader tells such screens
 * apart, so keep it in step with the module when a screen is renamed.
 */
export const OnlineStoreNavigator = makeStack<OnlineStoreRoutes>({
  FORM_TESTI_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/content/testimonials'), 'TestiForm'),
    header: 'form',
    title: 'addTestimonial',
  },
  DETAIL_TESTI_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/content/testimonials'), 'TestiDetail'),
    header: 'detail',
  },
  FORM_FAQ_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/content/faq'), 'FaqForm'),
    header: 'form',
    title: 'addFaq',
  },
  DETAIL_FAQ_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/content/faq'), 'FaqDetail'),
    header: 'detail',
    title: 'changeFaq',
  },
  FORM_PAGE_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/content/ContentForm'), 'PageForm'),
    header: 'form',
    title: 'addPage',
  },
  DETAIL_PAGE_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/content/ContentDetail'), 'PageDetail'),
    header: 'detail',
  },
  FORM_ARTICLE_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/content/ContentForm'), 'ArticleForm'),
    header: 'form',
    title: 'addArticle',
  },
  DETAIL_ARTICLE_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/content/ContentDetail'), 'ArticleDetail'),
    header: 'detail',
  },
  FORM_PAYMENT_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlinestore/payments/PaymentOnlineForm'),
      'PaymentOnlineForm',
    ),
    header: 'form',
    title: 'addPayment',
  },
  DETAIL_PAYMENT_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlinestore/payments/PaymentOnlineDetail'),
      'PaymentOnlineDetail',
    ),
    header: 'detail',
  },
  FORM_SITE_NAVIGATION_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlinestore/navigation/NavigationForm'),
      'NavigationForm',
    ),
    header: 'form',
  },
  DETAIL_SITE_NAVIGATION_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlinestore/navigation/NavigationDetail'),
      'NavigationDetail',
    ),
    header: 'detail',
  },
  FORM_SITE_THEME_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlinestore/themes/ChangeSiteTheme'),
      'ChangeSiteTheme',
    ),
    header: 'detail',
    title: 'theme',
  },
  FORM_SITE_BANNER_SLIDE_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/slides/SiteSlideForm'), 'SiteSlideForm'),
    header: 'form',
    title: 'addBannerSlide',
  },
  DETAIL_SITE_BANNER_SLIDE_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlinestore/slides/SiteSlideDetail'),
      'SiteSlideDetail',
    ),
    header: 'detail',
    title: 'bannerSlides',
  },
  APPLY_THEME_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/onlinestore/themes/ApplySiteTheme'), 'ApplySiteTheme'),
    header: 'detail',
  },
});
