import { flags, type Picture } from '@/assets';

export type LanguageOption = { id: 'id' | 'en'; name: string; flag: Picture; code: string };

export const LANGUAGES: [LanguageOption, LanguageOption] = [
  { id: 'id', name: 'Indonesia', flag: flags.id, code: 'id_ID' },
  { id: 'en', name: 'English', flag: flags.en, code: 'en_US' },
];
