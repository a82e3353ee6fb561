import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

/** Only release builds check the app store for updates. */
export const isRelease = () => !__DEV__;

/** Two-letter language code. Older Android versions call Indonesian "in". */
export const deviceLanguage = () => (getLocales()[0]?.languageCode ?? 'en').replace(/^in$/, 'id');
