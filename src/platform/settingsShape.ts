const defaults = {
  /** The service's address, and that of its staging twin. */
  api: '',
  apiStaging: '',
  /** Where the news and report pages and the static files lie. */
  static: '',
  staticStaging: '',
  production: true,
  /** A build for the app stores; others offer what helps to develop. */
  published: false,
  clientId: '2',
  clientSecret: '',
  partnerUrl: '',
  captchaHost: '',
  captchaKey: '',
  captchaKeyV3: '',
  mapTiles: '',
  playStorePage: '',
  posStorePage: '',
  appStoreLookup: '',
  appStorePage: '',
  appStoreId: '',
  crashReportUrl: '',
};

export type Settings = typeof defaults;

export const completeSettings = (found: unknown): Settings => ({
  ...defaults,
  ...(found as Partial<Settings>),
});
