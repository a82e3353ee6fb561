import { ROLES } from '@/constants/people';
import { language } from '@/languages';
import { storage } from '@/platform/storage';
import { config } from '@/services/config';
import { load, read, readAll, readList, readOne, write } from '@/services/factories';
import type { ListQuery } from '@/services/endpoint';
import { pinStore } from '@/services/pinStore';
import { dispatch, store } from '@/state';
import { toast } from '@/state/overlays';
import type { Id, StoreInfo, StoreRecord, UserRecord } from '@/state/records';
import { setStore, setStoreInfo, setStores } from '@/state/setters';
import { sameId } from '@/utils/values';
import { GET_CAMPAIGN_ACTION } from './campaigns';
import { GET_NOTIFICATIONS_ACTION } from './notifications';
import { GET_PROFILE_ACTION } from './profile';
import { loadRights } from './roles';
import { GET_CSAT_CHECK_SURVEY_ACTION, GET_NETPROMOTOR_CHECK_SURVEY_ACTION } from './surveys';

const readStores = readList<StoreRecord>('STORE', { name: 'GET_STORES_ACTION' });
const readStore = readOne<StoreRecord>('STORE', { name: 'GET_STORE_ACTION' });

/** The user's stores, active ones first. With `set`, reads all of them into Redux. */
export async function GET_STORES_ACTION(options: ListQuery = {}) {
  const first = readStores({
    'sort_column[0]': 'is_store_active',
    'sort_type[0]': 'desc',
    'sort_column[1]': 'created_time',
    'sort_type[1]': 'desc',
    per_page: options.set ? 1000 : 15,
    page: 1,
    ...options,
  });
  const result = await (options.set ? readAll(first) : first);
  if (result.status && options.set) dispatch(setStores(result.data));
  return result;
}

/** Reads a store's full record into Redux if it is that of the selected store. */
export async function GET_STORE_ACTION(storeId?: StoreRecord['store_id']) {
  if (!storeId) return { status: false, data: {}, error: {}, body: {} } as const;
  const result = await readStore(storeId);
  const { isAuthenticated, store: selected } = store.getState().auth;
  const isSelected = result.data?.url_id && result.data.url_id === selected.url_id;
  if (result.status && isAuthenticated && isSelected) dispatch(setStore(result.data));
  return result;
}

export const GET_STORE_INFO_ACTION = load<StoreInfo>('INFO_STORE', setStoreInfo);
/** Leaves what the screens show as it is. */
export const READ_STORE_INFO_ACTION = read<StoreInfo>('INFO_STORE');

/**
 * Call after a write of the open store's name or logo: three places in Redux hold a copy of them. Waits for
 * `infoStore` alone; the result holds the request for the store list.
 */
export async function reloadOpenStore() {
  const inStore = pinStore();
  const { store_id } = store.getState().auth.store;
  await GET_STORE_INFO_ACTION();
  void inStore(() => GET_STORE_ACTION(store_id));
  return { list: inStore(() => GET_STORES_ACTION({ set: true })) };
}

export const isPosOnly = ({ role_id }: Pick<StoreRecord, 'role_id'>) =>
  role_id === ROLES.PO.id || role_id === ROLES.PS.id;

/** Some users may not switch to another store. */
export const staysInStore = ({ id }: Partial<UserRecord>) =>
  config.settings.staysInStore.some((user) => sameId(user, id));

/** POS staff may not use this app, and get a toast that says so. */
export function mayOpen(chosen: Pick<StoreRecord, 'role_id'>) {
  const refused = isPosOnly(chosen);
  if (refused) toast.error(language.no_access);
  return !refused;
}

/** Selects a store and starts loading its data in the background. */
export async function SET_STORE_ACTION(chosen: StoreRecord) {
  if (!mayOpen(chosen)) return false;
  dispatch(setStore(chosen));
  void loadRights();
  void GET_STORES_ACTION({ set: true });
  void GET_STORE_ACTION(chosen.store_id);
  void GET_PROFILE_ACTION();
  void GET_STORE_INFO_ACTION();
  void GET_NOTIFICATIONS_ACTION();
  void GET_CAMPAIGN_ACTION();
  void GET_CSAT_CHECK_SURVEY_ACTION();
  void GET_NETPROMOTOR_CHECK_SURVEY_ACTION();
  void storage.set('store', JSON.stringify(chosen));
  return true;
}

type NewStoreBody = {
  name_toko: string;
  business_type_id?: Id;
  service_type_id: number;
  pos_resto_mode: number;
  country_id: Id;
  state_id: Id;
  city_id: Id;
};
export const CREATE_STORE_ACTION = write<
  StoreRecord | null,
  NewStoreBody & { user_id?: Id; url_id: string; address: string; i_agree: number }
>('POST', 'NEW_STORE', { ifMissing: null });
export const CREATE_STORE_ACTION_V2 = write<StoreRecord | null, NewStoreBody & { id?: Id; use_otp_type: Id }>(
  'POST',
  'REGISTER_CREATE_STORE',
  { ifMissing: null },
);
