import AsyncStorage from '@react-native-async-storage/async-storage';

/** The small values that outlive a start of the app. */
export const storage = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (...keys: string[]) => AsyncStorage.multiRemove(keys),
};
