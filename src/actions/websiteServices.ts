import { read, readList, write, type Prepared } from '@/services/factories';
import type { Endpoint } from '@/services/endpoint';

/** Settings of an external integration, including the merchant's secrets. */
type Texts = Record<string, string | null | undefined>;

const save = <Fields extends Texts>(endpoint: Endpoint) =>
  write<Fields, Prepared<{ [Name in keyof Fields]-?: string }>>('POST', endpoint, {
    done: 'successfully_updated',
  });

type MyDomain = { ext_domain?: string | null };
export const GET_MY_DOMAIN_ACTION = read<MyDomain>('MY_DOMAIN', { ifMissing: {} });
export const UPDATE_MY_DOMAIN_ACTION = save<MyDomain>('MY_DOMAIN');

type FacebookLogin = { fb_app_id?: string | null; fb_app_secret?: string | null };
export const GET_FACEBOOK_SSO_ACTION = read<FacebookLogin>('FACEBOOK_SSO', { ifMissing: {} });
export const UPDATE_FACEBOOK_SSO_ACTION = save<FacebookLogin>('FACEBOOK_SSO');

type FacebookPixelId = { fb_pixel_id?: string | null };
export const GET_FACEBOOK_PIXEL_ACTION = read<FacebookPixelId>('FACEBOOK_PIXEL', { ifMissing: {} });
export const UPDATE_FACEBOOK_PIXEL_ACTION = save<FacebookPixelId>('FACEBOOK_PIXEL');

export type FacebookPage = { page_id: string; created_time?: string | null };
export const GET_FACEBOOK_STORE_ACTION = readList<FacebookPage>('FACEBOOK_PAGE');

type MailChimpList = { mailchimp_key?: string | null; mailchimp_list_id?: string | null };
export const GET_MAILCHIMP_ACTION = read<MailChimpList>('MAILCHIMP', { ifMissing: {} });
export const UPDATE_MAILCHIMP_ACTION = save<MailChimpList>('MAILCHIMP');

type AnalyticsScript = { google_analytics?: string | null };
export const GET_GOOGLE_ANALYTICS_ACTION = read<AnalyticsScript>('GOOGLE_ANALYTICS', { ifMissing: {} });
export const UPDATE_GOOGLE_ANALYTICS_ACTION = save<AnalyticsScript>('GOOGLE_ANALYTICS');

type GoogleLoginKeys = { google_app_id?: string | null; google_app_secret?: string | null };
export const GET_GOOGLE_LOGIN_ACTION = read<GoogleLoginKeys>('GOOGLE_SSO', { ifMissing: {} });
export const UPDATE_GOOGLE_LOGIN_ACTION = save<GoogleLoginKeys>('GOOGLE_SSO');

type ChatScript = { chat_widget?: string | null };
export const GET_WIDGET_CHAT_ACTION = read<ChatScript>('WIDGET_CHAT', { ifMissing: {} });
export const UPDATE_WIDGET_CHAT_ACTION = save<ChatScript>('WIDGET_CHAT');
