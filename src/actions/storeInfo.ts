import { readList, upload, write, type Prepared } from '@/services/factories';
import type { Id, StoreInfo } from '@/state/records';
import { GET_STORE_INFO_ACTION, reloadOpenStore } from './stores';

export type StoreUser = { id: Id; name: string; email?: string | null };

const updateInfo = write<StoreInfo, Partial<StoreInfo>>('PUT', 'UPDATE_INFO_STORE', {
  name: 'UPDATE_INFO_STORE_ACTION',
  done: 'updated_info_toko',
  after: reloadOpenStore,
});
/** When silent, it leaves the success toast and the overlay to the next request. */
export const UPDATE_INFO_STORE_ACTION = (body: Prepared<Partial<StoreInfo>>, silent = false) =>
  updateInfo(body, undefined, silent ? { overlay: 'keep', done: undefined } : {});

export const UPDATE_PUBLISHED_STORE_WEB_ACTION = write<StoreInfo, { website_published: 0 | 1 }>(
  'PUT',
  'PUBLISH_STORE_WEB',
  { done: 'updated_info_toko', after: () => GET_STORE_INFO_ACTION() },
);

export const STORE_UPLOAD_LOGO_ACTION = upload('STORE_UPLOAD_LOGO', {
  after: async () => (await reloadOpenStore()).list,
});

export const GET_STORE_USERS_ACTION = readList<StoreUser>('STORE_USERS');
