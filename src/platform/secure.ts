import * as SecureStore from 'expo-secure-store';

/** Secrets, in the device's keychain. A failed read counts as no value. */
export const secure = {
  get: (key: string) => SecureStore.getItemAsync(key).catch(() => null),
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
