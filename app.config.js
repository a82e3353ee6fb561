const { displayName } = require('./src/app/record.json');

// What a device build must know. The browser reads the same names from /config.json of its host.
const settings = {
  api: process.env.ZEMTAK_API ?? 'http://10.0.2.2:4100',
  apiStaging: process.env.ZEMTAK_API_STAGING ?? '',
  static: process.env.ZEMTAK_STATIC ?? 'http://10.0.2.2:4100/static',
  staticStaging: process.env.ZEMTAK_STATIC_STAGING ?? '',
  production: process.env.ZEMTAK_PRODUCTION !== '0',
  published: process.env.ZEMTAK_PUBLISHED === '1',
  clientId: process.env.ZEMTAK_CLIENT_ID ?? '2',
  clientSecret: process.env.ZEMTAK_CLIENT_SECRET ?? '',
  partnerUrl: process.env.ZEMTAK_PARTNER_URL ?? '',
  accountingEmail: process.env.ZEMTAK_ACCOUNTING_EMAIL ?? '',
  shopDomain: process.env.ZEMTAK_SHOP_DOMAIN ?? 'zemtak.shop',
  captchaHost: process.env.ZEMTAK_CAPTCHA_HOST ?? '',
  captchaKey: process.env.ZEMTAK_CAPTCHA_KEY ?? '',
  captchaKeyV3: process.env.ZEMTAK_CAPTCHA_KEY_V3 ?? '',
  mapTiles: process.env.ZEMTAK_MAP_TILES ?? '',
  playStorePage: process.env.ZEMTAK_PLAY_STORE_PAGE ?? '',
  appStoreLookup: process.env.ZEMTAK_APP_STORE_LOOKUP ?? '',
  appStorePage: process.env.ZEMTAK_APP_STORE_PAGE ?? '',
  appStoreId: process.env.ZEMTAK_APP_STORE_ID ?? '',
  chatHost: process.env.ZEMTAK_CHAT_HOST ?? 'wa.me',
  posStorePage: process.env.ZEMTAK_POS_STORE_PAGE ?? '',
  posAppStorePage: process.env.ZEMTAK_POS_APP_STORE_PAGE ?? '',
  posWindowsPage: process.env.ZEMTAK_POS_WINDOWS_PAGE ?? '',
  posWebPage: process.env.ZEMTAK_POS_WEB_PAGE ?? '',
  supportChat: process.env.ZEMTAK_SUPPORT_CHAT ?? '',
  supportWhatsApp: process.env.ZEMTAK_SUPPORT_WHATSAPP ?? '',
  feedbackOkay: process.env.ZEMTAK_FEEDBACK_OKAY ?? '',
  feedbackUnhappy: process.env.ZEMTAK_FEEDBACK_UNHAPPY ?? '',
  followUpForm: process.env.ZEMTAK_FOLLOW_UP_FORM ?? '',
  consultationForm: process.env.ZEMTAK_CONSULTATION_FORM ?? '',
  guideImages: process.env.ZEMTAK_GUIDE_IMAGES ?? '',
  twilioSignUpPage: process.env.ZEMTAK_TWILIO_SIGN_UP_PAGE ?? '',
  twilioNumbersPage: process.env.ZEMTAK_TWILIO_NUMBERS_PAGE ?? '',
  welcomeVideo: process.env.ZEMTAK_WELCOME_VIDEO ?? '',
  crashReportUrl: process.env.ZEMTAK_CRASH_REPORT_URL ?? '',
};

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: displayName,
  slug: 'zemtak-office',
  version: '1.0.0',
  scheme: 'zemtakoffice',
  orientation: 'default',
  icon: './src/assets/app/icon.png',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'com.zemtak.office', supportsTablet: true },
  android: {
    package: 'com.zemtak.office',
    // The file with the push keys; without it the app runs, but gets no messages.
    googleServicesFile: process.env.ZEMTAK_GOOGLE_SERVICES_FILE,
    adaptiveIcon: { foregroundImage: './src/assets/app/adaptive-icon.png', backgroundColor: '#0078CE' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './src/assets/app/splash.png', backgroundColor: '#FFFFFF', imageWidth: 200 },
    ],
    ['expo-notifications', { defaultChannel: 'ZemtakOffice' }],
    'expo-font',
    'expo-image',
    'expo-secure-store',
    'expo-localization',
    'expo-sharing',
    'expo-video',
    'expo-screen-orientation',
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: process.env.ZEMTAK_ANDROID_MAPS_KEY,
        // Without a key an iOS build shows the system's own maps.
        iosGoogleMapsApiKey: process.env.ZEMTAK_IOS_MAPS_KEY,
      },
    ],
    ['expo-location', { locationWhenInUsePermission: 'Zemtak Office shows your position on the map.' }],
    ['expo-image-picker', { photosPermission: 'Zemtak Office uses the pictures that you pick.' }],
    [
      'expo-camera',
      { cameraPermission: 'Zemtak Office takes pictures and scans barcodes.', recordAudioAndroid: false },
    ],
  ],
  experiments: { reactCompiler: true },
  extra: { settings, hasGoogleMaps: Boolean(process.env.ZEMTAK_IOS_MAPS_KEY) },
};
