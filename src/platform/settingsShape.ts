const defaults = {
  /** The service's address, and that of its staging twin. */
  api: '',
  apiStaging: '',
  /** Where the news and report pages and the static files lie. */
  static: '',
  staticStaging: '',
  /** The host of the shop app builder's placeholder images; the service's own address when empty. */
  imageHost: '',
  production: true,
  /** A build for the app stores; others offer what helps to develop. */
  published: false,
  clientId: '2',
  clientSecret: '',
  partnerUrl: '',
  /** Where merchants write to about the account that they are paid on. */
  accountingEmail: '',
  /** The postal address on the service's own bills. */
  companyAddress: '',
  /** The domain under which the stores' web shops lie. */
  shopDomain: 'zemtak.shop',
  /** Where sellers manage their shops on Bukalapak themselves. */
  sellerCentrePage: '',
  /** What new users agree to. */
  termsPage: '',
  privacyPage: '',
  /** How the number begins that calls with a one-time code. */
  callerPrefix: '02150',
  captchaHost: '',
  captchaKey: '',
  captchaKeyV3: '',
  mapTiles: '',
  playStorePage: '',
  appStoreLookup: '',
  appStorePage: '',
  appStoreId: '',
  crashReportUrl: '',
  /** Where a chat with a phone number opens. */
  chatHost: 'wa.me',
  /** The till's app in the app stores, for Windows and in the browser. */
  posStorePage: '',
  posAppStorePage: '',
  posWindowsPage: '',
  posWebPage: '',
  /** The support's chat, on its own page and in WhatsApp. */
  supportChat: '',
  supportWhatsApp: '',
  /** The forms behind the surveys. */
  feedbackOkay: '',
  feedbackUnhappy: '',
  followUpForm: '',
  consultationForm: '',
  /** Where the pictures of the guides to accounts elsewhere lie, and the pages that these guides name. */
  guideImages: '',
  twilioSignUpPage: '',
  twilioNumbersPage: '',
  googleKeysPage: '',
  googleLoginVideo: '',
  /** The id of the video that welcomes new merchants. */
  welcomeVideo: '',
  /** The ids of users to whom the side menu offers no other store. */
  staysInStore: [] as (string | number)[],
  /** The addresses of stores that receive transfers of stock without being franchisors. */
  receivesTransfers: [] as string[],
};

export type Settings = typeof defaults;

export const completeSettings = (found: unknown): Settings => ({
  ...defaults,
  ...(found as Partial<Settings>),
});
