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

const integration = (
  title: MenuScreen['title'],
  route: string,
  name: keyof typeof import('./integrations/integrations'),
  module: string,
): WebsiteSection => ({
  title,
  route,
  // The service spells these modules this way.
  module: `online_store_thirtd_party_integration_${module}`,
  screen: screen(() => import('./integrations/integrations'), name),
});

export const THIRD_PARTY: WebsiteSection[] = [
  integration('googleLogin', 'GOOGLE_LOGIN_SCREEN', 'GoogleLogin', 'gg_login'),
  integration('facebookStore', 'FACEBOOK_STORE_SCREEN', 'FacebookStore', 'fb_store'),
  integration('signInUseFacebook', 'SIGN_FACEBOOK_SCREEN', 'SignFacebook', 'fb_login'),
  integration('facebookPixel', 'FACEBOOK_PIXEL_SCREEN', 'FacebookPixel', 'fb_pixel'),
  integration('mailChimp', 'MAILCHIMP_SCREEN', 'MailChimp', 'mailchimps'),
  integration('googleAnalytics', 'GOOGLE_ANALYTICS_SCREEN', 'GoogleAnalytics', 'gg_analytics'),
  integration('widgetChatting', 'WIDGET_CHATTING_SCREEN', 'WidgetChatting', 'widget_chating'),
];
