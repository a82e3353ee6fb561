import { later } from '../screen';
import { makeStack } from '../table';
import type { Add, Item, Shown, Titled } from './params';

export type OnlineStoreRoutes = {
  FORM_TESTI_SCREEN: Add;
  DETAIL_TESTI_SCREEN: Shown;
  FORM_FAQ_SCREEN: Add;
  DETAIL_FAQ_SCREEN: Shown;
  FORM_PAGE_SCREEN: Add;
  DETAIL_PAGE_SCREEN: Shown;
  FORM_ARTICLE_SCREEN: Add;
  DETAIL_ARTICLE_SCREEN: Shown;
  FORM_PAYMENT_SCREEN: Add;
  DETAIL_PAYMENT_SCREEN: Shown;
  FORM_SITE_NAVIGATION_SCREEN: Titled & { position: number; types: Item[] };
  DETAIL_SITE_NAVIGATION_SCREEN: Shown & { types: Item[] };
  FORM_SITE_THEME_SCREEN: Add;
  FORM_SITE_BANNER_SLIDE_SCREEN: Add;
  DETAIL_SITE_BANNER_SLIDE_SCREEN: Shown;
  APPLY_THEME_SCREEN: Shown;
};

/** The content of the web shop. */
export const OnlineStoreNavigator = makeStack<OnlineStoreRoutes>({
  FORM_TESTI_SCREEN: { screen: later, header: 'form', title: 'addTestimonial' },
  DETAIL_TESTI_SCREEN: { screen: later, header: 'detail' },
  FORM_FAQ_SCREEN: { screen: later, header: 'form', title: 'addFaq' },
  DETAIL_FAQ_SCREEN: { screen: later, header: 'detail', title: 'changeFaq' },
  FORM_PAGE_SCREEN: { screen: later, header: 'form', title: 'addPage' },
  DETAIL_PAGE_SCREEN: { screen: later, header: 'detail' },
  FORM_ARTICLE_SCREEN: { screen: later, header: 'form', title: 'addArticle' },
  DETAIL_ARTICLE_SCREEN: { screen: later, header: 'detail' },
  FORM_PAYMENT_SCREEN: { screen: later, header: 'form', title: 'addPayment' },
  DETAIL_PAYMENT_SCREEN: { screen: later, header: 'detail' },
  FORM_SITE_NAVIGATION_SCREEN: { screen: later, header: 'form' },
  DETAIL_SITE_NAVIGATION_SCREEN: { screen: later, header: 'detail' },
  FORM_SITE_THEME_SCREEN: { screen: later, header: 'detail', title: 'theme' },
  FORM_SITE_BANNER_SLIDE_SCREEN: { screen: later, header: 'form', title: 'addBannerSlide' },
  DETAIL_SITE_BANNER_SLIDE_SCREEN: { screen: later, header: 'detail' },
  APPLY_THEME_SCREEN: { screen: later, header: 'detail' },
});
