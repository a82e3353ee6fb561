import { readList, upload, write } from '@/services/factories';
import type { Id, StoreInfo } from '@/state/records';
import { GET_STORE_INFO_ACTION, reloadOpenStore } from './stores';

export type StoreUser = { id: Id; name: string; email?: string | null };

export const UPDATE_INFO_STORE_ACTION = write<StoreInfo, Partial<StoreInfo>>('PUT', 'UPDATE_INFO_STORE', {
  done: 'updated_info_toko',
  after: reloadOpenStore,
});

export const UPDATE_PUBLISHED_STORE_WEB_ACTION = write<StoreInfo, { website_published: 0 | 1 }>(
  'PUT',
  'PUBLISH_STORE_WEB',
  { done: 'updated_info_toko', after: () => GET_STORE_INFO_ACTION() },
);

export const STORE_UPLOAD_LOGO_ACTION = upload('STORE_UPLOAD_LOGO', {
  after: async () => (await reloadOpenStore()).list,
});

export const GET_STORE_USERS_ACTION = readList<StoreUser>('STORE_USERS');
