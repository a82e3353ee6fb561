import { language, type Dictionary } from '@/languages';
import { LANGUAGES, type LanguageOption } from '@/languages/options';
import type { CampaignRecord, ContactPerson, NotificationSummary } from './records';
import { makeSlice } from './slice';

export const global = makeSlice(
  'global',
  { contactPerson: [] as ContactPerson[], campaign: [] as CampaignRecord[] },
  { setContactPerson: 'contactPerson' },
  {
    setCampaign: (state, campaign: CampaignRecord[] | undefined) =>
      campaign ? { ...state, campaign: [...campaign] } : state,
  },
);

type Insets = { top: number; bottom: number; left?: number; right?: number };
type PhoneInfo = { insets: Insets; language: LanguageOption; lang: Dictionary };

export const phoneInfo = makeSlice(
  'phoneInfo',
  { insets: { top: 0, bottom: 0 }, language: LANGUAGES[0], lang: language } as PhoneInfo,
  { setInfoInset: 'insets' },
  {
    setLanguage: (state, chosen: Partial<Pick<PhoneInfo, 'lang' | 'language'>> | undefined) =>
      chosen ? { ...state, ...chosen } : state,
    clearInfo: (_state, _payload: void): PhoneInfo => phoneInfo.initial,
  },
);

export const notification = makeSlice(
  'notification',
  { notifications: [] as NotificationSummary[] },
  { setNotifications: 'notifications' },
);

export const componentCtx = makeSlice(
  'componentCtx',
  { activeInputList: false },
  {},
  {
    setActiveInputList: (state, active: boolean | undefined) => ({
      ...state,
      activeInputList: Boolean(active),
    }),
  },
);
