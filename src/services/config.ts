import { completeSettings, type Settings } from '@/platform/settingsTypes';
import { storage } from '@/platform/storage';
import { toast } from '@/state/overlays';

export const API = '/api/';
export const API_VERSION = 'admin/v1';
export const API_VERSION_NEW = 'admin/v2';

/** Settings from the build (in the browser, from the host), filled in at start-up. */
export const config = {
  settings: completeSettings({}),
  /** Base URLs of the API: production, staging and the one in use. */
  PROD: '',
  STAGE: '',
  BASE_URL: '',
  /** Base URLs of web pages and static files: production, staging and the one in use. */
  WEB_URL: '',
  STAGE_STATIC: '',
  BASE_URL_STATIC: '',
  PARTNER_URL: '',
  CLIENT_ID: '',
  CLIENT_SECRET: '',
  /** True in app store builds; internal builds offer developer tools. */
  PUBLISHED: false,
};

export async function configure(settings: Settings) {
  const { api, apiStaging, production, published } = settings;
  Object.assign(config, {
    settings,
    PROD: api,
    STAGE: apiStaging || api,
    WEB_URL: settings.static,
    STAGE_STATIC: settings.staticStaging || settings.static,
    PARTNER_URL: settings.partnerUrl,
    CLIENT_ID: settings.clientId,
    CLIENT_SECRET: settings.clientSecret,
    PUBLISHED: published,
  });
  config.BASE_URL = production ? config.PROD : config.STAGE;
  config.BASE_URL_STATIC = production ? config.WEB_URL : config.STAGE_STATIC;
  console.log('[PUBLISHED]: ', published);
  if (published) return;
  config.BASE_URL = (await storage.get('DEFINE_BASE')) || config.BASE_URL;
  config.BASE_URL_STATIC = (await storage.get('DEFINE_BASE_STATIC')) || config.BASE_URL_STATIC;
}

/** Toggles between the production and the staging API. */
export async function reverseBaseAPI() {
  const { PROD, STAGE, WEB_URL, STAGE_STATIC } = config;
  config.BASE_URL = config.BASE_URL === PROD ? STAGE : PROD;
  config.BASE_URL_STATIC = config.BASE_URL_STATIC === WEB_URL ? STAGE_STATIC : WEB_URL;
  await storage.set('DEFINE_BASE', config.BASE_URL);
  await storage.set('DEFINE_BASE_STATIC', config.BASE_URL_STATIC);
  toast.success(`[BASE API]: ${config.BASE_URL === PROD ? 'PRODUCTION' : 'STAGING'}`);
}
