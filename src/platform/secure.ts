import * as SecureStore from 'expo-secure-store';

/** Where secrets lie: the keychain of the device. One that can't be read holds nothing. */
export const secure = {
  get: (key: string) => SecureStore.getItemAsync(key).catch(() => null),
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
