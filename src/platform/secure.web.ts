import { storage } from './storage';

/** A browser has no keychain: its own storage has to do. */
export const secure = {
  get: (key: string) => storage.get(key),
  set: (key: string, value: string) => storage.set(key, value),
  remove: (key: string) => storage.remove(key),
};
