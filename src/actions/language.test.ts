import { getLocales, type Locale } from 'expo-localization';
import { language } from '@/languages';
import { storage } from '@/platform/storage';
import { startLanguage } from './language';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

test.each([
  ['id', 'id'],
  ['in', 'id'],
  ['fr', 'en'],
])('on a device set to "%s" the first start is in "%s"', async (languageCode, expected) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(getLocales).mockReturnValue([{ languageCode } as Locale]);
  await storage.remove('language');
  await startLanguage();
  expect(language.getLanguage()).toBe(expected);
});
