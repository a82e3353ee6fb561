import {
  GET_FACEBOOK_PIXEL_ACTION,
  GET_FACEBOOK_SSO_ACTION,
  GET_GOOGLE_ANALYTICS_ACTION,
  GET_GOOGLE_LOGIN_ACTION,
  GET_MAILCHIMP_ACTION,
  GET_WIDGET_CHAT_ACTION,
  UPDATE_FACEBOOK_PIXEL_ACTION,
  UPDATE_FACEBOOK_SSO_ACTION,
  UPDATE_GOOGLE_ANALYTICS_ACTION,
  UPDATE_GOOGLE_LOGIN_ACTION,
  UPDATE_MAILCHIMP_ACTION,
  UPDATE_WIDGET_CHAT_ACTION,
} from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { IntegrationForm } from '../IntegrationForm';
import * as guides from './guides';

export { FacebookStore } from './FacebookStore';

export const SignFacebook = () => (
  <IntegrationForm
    title={language.signInUseFacebook}
    fields={{
      fb_app_id: { title: 'Facebook App ID' },
      fb_app_secret: { title: 'Facebook App Secret', secure: true },
    }}
    read={GET_FACEBOOK_SSO_ACTION}
    save={UPDATE_FACEBOOK_SSO_ACTION}
    guide={guides.facebookLogin}
  />
);

export const FacebookPixel = () => (
  <IntegrationForm
    title={language.facebookPixel}
    fields={{ fb_pixel_id: { title: 'Facebook PIxel ID' } }}
    read={GET_FACEBOOK_PIXEL_ACTION}
    save={UPDATE_FACEBOOK_PIXEL_ACTION}
    guide={guides.facebookPixel}
  />
);

export const MailChimp = () => (
  <IntegrationForm
    title={language.mailChimp}
    fields={{
      mailchimp_key: { title: 'MailChimp Key', secure: true },
      mailchimp_list_id: { title: 'MailChimp List ID' },
    }}
    read={GET_MAILCHIMP_ACTION}
    save={UPDATE_MAILCHIMP_ACTION}
    guide={guides.mailChimp}
  />
);

export const GoogleAnalytics = () => (
  <IntegrationForm
    title={language.googleAnalytics}
    fields={{ google_analytics: { title: language.script, isScript: true } }}
    read={GET_GOOGLE_ANALYTICS_ACTION}
    save={UPDATE_GOOGLE_ANALYTICS_ACTION}
    guide={guides.googleAnalytics}
  />
);

export const GoogleLogin = () => (
  <IntegrationForm
    title={language.googleLogin}
    fields={{
      google_app_id: { title: language.idApp, desc: language.idAppDesc },
      google_app_secret: { title: language.keyApp, secure: true },
    }}
    read={GET_GOOGLE_LOGIN_ACTION}
    save={UPDATE_GOOGLE_LOGIN_ACTION}
    guide={guides.googleLogin}
  />
);

export const WidgetChatting = () => (
  <IntegrationForm
    title={language.widgetChatting}
    fields={{ chat_widget: { title: language.script, isScript: true } }}
    read={GET_WIDGET_CHAT_ACTION}
    save={UPDATE_WIDGET_CHAT_ACTION}
    guide={guides.chatWidget}
  />
);
