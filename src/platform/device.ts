import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';

/** The version of the app that is running. */
export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

/** Whether an app store may have a newer one. */
export const isRelease = () => !__DEV__;

/** The two letters of the device's own language. */
export const deviceLanguage = () => getLocales()[0]?.languageCode ?? 'en';
