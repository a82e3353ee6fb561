import type dictionary from './en';
import type { countForms } from './en';

export type Dictionary = typeof dictionary;
export type LanguageCode = 'id' | 'en' | 'cn';

type TextsOf<Texts> = { [Key in keyof Texts]: Texts[Key] extends string ? Key & string : never }[keyof Texts];
type Groups = {
  [Key in keyof Dictionary]: Dictionary[Key] extends Record<string, string | string[]> ? Key & string : never;
}[keyof Dictionary];

/** A translation key: "copied", or "modGlobal.save" for a text in a group. */
export type TextKey =
  TextsOf<Dictionary> | { [Group in Groups]: `${Group}.${TextsOf<Dictionary[Group]>}` }[Groups];

/** A text that can follow a number. */
export type CountKey = keyof typeof countForms;

/** One form for all numbers, or the singular and the plural. */
export type CountForms = { [Key in CountKey]?: readonly [string, string?] };

type LanguageModule = { default: Dictionary; countForms?: CountForms };

const loaders: Record<LanguageCode, () => Promise<LanguageModule>> = {
  id: () => import('./id'),
  en: () => import('./en'),
  cn: () => import('./cn'),
};

let current: LanguageCode = 'id';
let currentForms: LanguageModule['countForms'];

const operations = {
  async setLanguage(code: LanguageCode) {
    const loaded = await loaders[code]();
    current = code;
    currentForms = loaded.countForms;
    Object.setPrototypeOf(language, Object.assign(Object.create(loaded.default), operations));
  },
  getLanguage: () => current,
  /** The language code, which is also the key of this language's text in the service's records. */
  get currentLanguage() {
    return current;
  },
};

/** The texts of the current language. Read them during render. */
export const language = Object.create(operations) as Dictionary & typeof operations;

export const textOf = (key: TextKey) => textOrKey(key);

/** For a string that may or may not be a key: returns the key itself where the dictionary lacks it. */
export function textOrKey(key: string): string {
  const [group = '', name] = key.split('.');
  const found: unknown = language[group as keyof Dictionary];
  const text = name ? (found as Record<string, unknown> | undefined)?.[name] : found;
  return typeof text === 'string' ? text : key;
}

type Count = number | string | null | undefined;

/** The noun of `counted` without its number. */
export function countWord(count: Count, key: CountKey) {
  const [one, many = one] = currentForms?.[key] ?? [];
  return (Number(count) === 1 ? one : many) ?? textOf(key).toLowerCase();
}

/** "1 product", "16 products". The number is written as given, so it may be formatted already. */
export const counted = (count: Count, key: CountKey) => `${count ?? 0} ${countWord(count, key)}`;
