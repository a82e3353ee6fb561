import { language, type Dictionary, type LanguageCode } from '@/languages';
import { LANGUAGES, type LanguageOption } from '@/languages/options';
import { deviceLanguage } from '@/platform/device';
import { storage } from '@/platform/storage';
import { dispatch } from '@/state';
import { setLangInAuth, setLanguage, setLanguageInAuth } from '@/state/setters';
import { setDateLocale } from '@/utils/calendar';

/** Makes a language the one of texts and requests. */
export function SET_LANGUAGE(chosen: { lang: Dictionary; language: LanguageOption }) {
  dispatch(setLanguage(chosen));
  dispatch(setLangInAuth(chosen.lang));
  dispatch(setLanguageInAuth(chosen.language));
}

/** Goes over to a language, texts, requests and dates alike, and remembers it. */
export async function chooseLanguage(code: LanguageCode) {
  await language.setLanguage(code);
  setDateLocale(code);
  SET_LANGUAGE({ lang: language, language: code === 'en' ? LANGUAGES[1] : LANGUAGES[0] });
  await storage.set('language', JSON.stringify(code));
}

/** At start: the language chosen before, else the device's; English for all that we don't speak. */
export async function startLanguage() {
  const remembered = await storage.get('language').catch(() => null);
  let code: LanguageCode = deviceLanguage() === 'id' ? 'id' : 'en';
  try {
    if (remembered) code = JSON.parse(remembered);
  } catch {
    code = 'id';
  }
  console.log('Language: ', code);
  await chooseLanguage(['id', 'en', 'cn'].includes(code) ? code : 'id');
}
