import { storage } from './storage';

/** The browser has no keychain, so this falls back to plain storage. */
export const secure = {
  get: (key: string) => storage.get(key),
  set: (key: string, value: string) => storage.set(key, value),
  remove: (key: string) => storage.remove(key),
};
