import Constants from 'expo-constants';

/** The version of the app that is running. */
export const appVersion = Constants.expoConfig?.version ?? '';

/** Whether an app store may have a newer one. */
export const isRelease = () => false;

/** The two letters of the device's own language. */
export const deviceLanguage = () => navigator.language.slice(0, 2);
