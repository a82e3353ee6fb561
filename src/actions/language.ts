import { language, type Dictionary, type LanguageCode } from '@/languages';
import { LANGUAGES, type LanguageOption } from '@/languages/options';
import { deviceLanguage } from '@/platform/device';
import { storage } from '@/platform/storage';
import { dispatch } from '@/state';
import { setLangInAuth, setLanguage, setLanguageInAuth } from '@/state/setters';
import { setDateLocale } from '@/utils/calendar';

export function SET_LANGUAGE(chosen: { lang: Dictionary; language: LanguageOption }) {
  dispatch(setLanguage(chosen));
  dispatch(setLangInAuth(chosen.lang));
  dispatch(setLanguageInAuth(chosen.language));
}

/** Switches texts, requests and dates to a language, and persists the choice. */
export async function chooseLanguage(code: LanguageCode) {
  await language.setLanguage(code);
  setDateLocale(code);
  SET_LANGUAGE({ lang: language, language: code === 'en' ? LANGUAGES[1] : LANGUAGES[0] });
  await storage.set('language', JSON.stringify(code));
}

/** At start-up: the saved language, else the device's, with English as the fallback. */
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
