import AsyncStorage from '@react-native-async-storage/async-storage';

/** Persistent key-value storage. Not for secrets: see `secure`. */
export const storage = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (...keys: string[]) => AsyncStorage.multiRemove(keys),
};
