import type dictionary from './en';

export type Dictionary = typeof dictionary;
export type LanguageCode = 'id' | 'en' | 'cn';

type TextsOf<Texts> = { [Key in keyof Texts]: Texts[Key] extends string ? Key & string : never }[keyof Texts];
type Groups = {
  [Key in keyof Dictionary]: Dictionary[Key] extends Record<string, string | string[]> ? Key & string : never;
}[keyof Dictionary];

/** A text of the dictionary by name: "copied", or "modGlobal.save" for one of a group. */
export type TextKey =
  TextsOf<Dictionary> | { [Group in Groups]: `${Group}.${TextsOf<Dictionary[Group]>}` }[Groups];

const loaders: Record<LanguageCode, () => Promise<{ default: Dictionary }>> = {
  id: () => import('./id'),
  en: () => import('./en'),
  cn: () => import('./cn'),
};

let current: LanguageCode = 'id';

const operations = {
  /** Loads a dictionary and answers in it from then on. */
  async setLanguage(code: LanguageCode) {
    const texts = (await loaders[code]()).default;
    current = code;
    Object.setPrototypeOf(language, { ...texts, ...operations });
  },
  getLanguage: () => current,
  /** The current code, also the name under which a record of the service keeps its text in this language. */
  get currentLanguage() {
    return current;
  },
};

/** Every text of the app, read by key while a screen draws. */
export const language = Object.create(operations) as Dictionary & typeof operations;

/** A text whose key comes from data; the key itself where the dictionary lacks it. */
export function textOf(key: string): string {
  const [group = '', name] = key.split('.');
  const found: unknown = language[group as keyof Dictionary];
  const text = name ? (found as Record<string, unknown> | undefined)?.[name] : found;
  return typeof text === 'string' ? text : key;
}
