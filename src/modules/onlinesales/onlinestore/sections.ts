import { screen, type MenuScreen } from '@/components/SharedComponents';

export type WebsiteSection = MenuScreen & { module: string };

export const DOMAIN: WebsiteSection = {
  title: 'useMyDomain',
  route: 'USE_MY_DOMAIN_SCREEN',
  module: 'online_store_my_site_personal_domains',
  screen: screen(() => import('./domain/UseMyDomain'), 'UseMyDomain'),
};

export const SITES: WebsiteSection[] = [
  {
    title: 'global',
    route: 'GLOBAL_SCREEN',
    module: 'online_store_my_site_global',
    screen: screen(() => import('./settings/SiteGlobalSettings'), 'SiteGlobalSettings'),
  },
  {
    title: 'navigation',
    route: 'NAVIGATION_SCREEN',
    module: 'online_store_my_site_navigation',
    screen: screen(() => import('./navigation/SiteNavigation'), 'SiteNavigation'),
  },
  DOMAIN,
  {
    title: 'payment',
    route: 'PAYMENT_SCREEN',
    module: 'online_store_my_site_payment',
    screen: screen(() => import('./payments/PaymentOnlineList'), 'PaymentOnlineList'),
    above: 'addButton',
  },
];

export const ARTICLES: WebsiteSection[] = [
  {
    title: 'page',
    route: 'PAGE_SCREEN',
    module: 'online_store_web_page',
    screen: screen(() => import('./content/ContentList'), 'PageList'),
    above: 'bar',
  },
  {
    title: 'article',
    route: 'ARTICLE_SCREEN',
    module: 'online_store_articles',
    screen: screen(() => import('./content/ContentList'), 'ArticleList'),
    above: 'bar',
  },
  {
    title: 'faq',
    route: 'FAQ_SCREEN',
    module: 'online_store_frequently_asked_questions',
    screen: screen(() => import('./content/faq'), 'FaqList'),
    above: 'addButton',
  },
  {
    title: 'testi',
    route: 'TESTI_SCREEN',
    module: 'online_store_testimonials',
    screen: screen(() => import('./content/testimonials'), 'TestiList'),
    above: 'addButton',
  },
];

// The service spells these modules this way.
export const THIRD_PARTY: WebsiteSection[] = [
  {
    title: 'googleLogin',
    route: 'GOOGLE_LOGIN_SCREEN',
    module: 'online_store_thirtd_party_integration_gg_login',
    screen: screen(() => import('./integrations/integrations'), 'GoogleLogin'),
  },
  {
    title: 'facebookStore',
    route: 'FACEBOOK_STORE_SCREEN',
    module: 'online_store_thirtd_party_integration_fb_store',
    screen: screen(() => import('./integrations/FacebookStore'), 'FacebookStore'),
  },
  {
    title: 'signInUseFacebook',
    route: 'SIGN_FACEBOOK_SCREEN',
    module: 'online_store_thirtd_party_integration_fb_login',
    screen: screen(() => import('./integrations/integrations'), 'SignFacebook'),
  },
  {
    title: 'facebookPixel',
    route: 'FACEBOOK_PIXEL_SCREEN',
    module: 'online_store_thirtd_party_integration_fb_pixel',
    screen: screen(() => import('./integrations/integrations'), 'FacebookPixel'),
  },
  {
    title: 'mailChimp',
    route: 'MAILCHIMP_SCREEN',
    module: 'online_store_thirtd_party_integration_mailchimps',
    screen: screen(() => import('./integrations/integrations'), 'MailChimp'),
  },
  {
    title: 'googleAnalytics',
    route: 'GOOGLE_ANALYTICS_SCREEN',
    module: 'online_store_thirtd_party_integration_gg_analytics',
    screen: screen(() => import('./integrations/integrations'), 'GoogleAnalytics'),
  },
  {
    title: 'widgetChatting',
    route: 'WIDGET_CHATTING_SCREEN',
    module: 'online_store_thirtd_party_integration_widget_chating',
    screen: screen(() => import('./integrations/integrations'), 'WidgetChatting'),
  },
];
