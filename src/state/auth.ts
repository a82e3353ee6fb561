import { language, type Dictionary } from '@/languages';
import { LANGUAGES, type LanguageOption } from '@/languages/options';
import type {
  CsatSurveyOption,
  Id,
  NetPromotorQuestion,
  PermissionNode,
  ProfileRecord,
  StoreInfo,
  StoreRecord,
  TokenResponse,
  UserRecord,
} from './records';
import { makeSlice } from './slice';

type Csat = {
  survey?: boolean | 0 | 1;
  billing?: Id;
  surveys?: { explanation?: CsatSurveyOption[]; training?: CsatSurveyOption[] };
};
type NetPromotor = { survey?: boolean | 0 | 1; surveys?: { question?: NetPromotorQuestion[] } };

export type AuthState = {
  /** True once a store has been selected in this session. */
  isAuthenticated: boolean;
  user: Partial<UserRecord>;
  profile: ProfileRecord;
  store: Partial<StoreRecord>;
  infoStore: StoreInfo;
  stores: StoreRecord[];
  stageCredential?: Partial<TokenResponse>;
  languageAuth?: LanguageOption;
  langAuth?: Dictionary;
  csat?: Csat;
  netpromotor?: NetPromotor;
};

const signedOut: AuthState = {
  isAuthenticated: false,
  user: {},
  profile: {},
  store: {},
  infoStore: {},
  stores: [],
};

const initial: AuthState = {
  ...signedOut,
  stageCredential: {},
  languageAuth: LANGUAGES[0],
  langAuth: language,
  csat: { survey: false, surveys: {} },
  netpromotor: { survey: false, surveys: {} },
};

export const auth = makeSlice(
  'auth',
  initial,
  {
    setStageCredential: 'stageCredential',
    setProfile: 'profile',
    setStores: 'stores',
    setStoreInfo: 'infoStore',
    setLanguageInAuth: 'languageAuth',
    setLangInAuth: 'langAuth',
  },
  {
    // Rights are per store and loaded separately, so refetching the user must keep them.
    setUser: (state, user: UserRecord | undefined) =>
      user ? { ...state, user: { ...user, permissions: state.user.permissions } } : state,
    /** Null if they couldn't be read, which keeps those of an earlier read. */
    setUserPermission: (state, permissions: PermissionNode[] | null | undefined) =>
      permissions || !state.user.permissions ? { ...state, user: { ...state.user, permissions } } : state,
    // Rights and settings are per store: a switch clears them until they are refetched.
    setStore: (state, selected: Partial<StoreRecord> | undefined) => {
      if (!selected) return state;
      const next = { ...state, isAuthenticated: true, store: selected };
      if (selected.url_id === state.store.url_id) return next;
      const csat = { ...state.csat, survey: false };
      const netpromotor = { ...state.netpromotor, survey: false };
      return { ...next, csat, netpromotor, infoStore: {}, user: { ...state.user, permissions: undefined } };
    },
    clearUser: (_state, _payload: void): AuthState => signedOut,
    setCSATSurvey: (
      state,
      check: { csat_survey: boolean | 0 | 1; csat_survey_billing_item_id?: Id } | undefined,
    ) =>
      check
        ? {
            ...state,
            csat: { ...state.csat, survey: check.csat_survey, billing: check.csat_survey_billing_item_id },
          }
        : state,
    setCSATSurveys: (
      state,
      loaded: { key: 'explanation' | 'training'; data: CsatSurveyOption[] } | undefined,
    ) =>
      loaded
        ? {
            ...state,
            csat: { ...state.csat, surveys: { ...state.csat?.surveys, [loaded.key]: loaded.data } },
          }
        : state,
    setNetPromotorSurvey: (state, check: { status_available_submission: boolean | 0 | 1 } | undefined) =>
      check
        ? { ...state, netpromotor: { ...state.netpromotor, survey: check.status_available_submission } }
        : state,
    setNetPromotorSurveys: (state, loaded: { key: 'question'; data: NetPromotorQuestion[] } | undefined) =>
      loaded
        ? {
            ...state,
            netpromotor: {
              ...state.netpromotor,
              surveys: { ...state.netpromotor?.surveys, [loaded.key]: loaded.data },
            },
          }
        : state,
  },
);
