import Constants from 'expo-constants';

export const appVersion = Constants.expoConfig?.version ?? '';

/** The browser build has no app store to check for updates. */
export const isRelease = () => false;

/** Two-letter language code. */
export const deviceLanguage = () => navigator.language.slice(0, 2);
