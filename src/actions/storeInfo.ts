import { pathOf } from '@/services/endpoint';
import { perform, readList, upload, write } from '@/services/makers';
import { store } from '@/state';
import type { Id, StoreInfo } from '@/state/records';
import { GET_STORE_ACTION, GET_STORE_INFO_ACTION, GET_STORES_ACTION } from './stores';

export type StoreUser = { id: Id; name: string; email?: string | null };

/** Changes the store's general settings. Silent, it leaves the good news and the overlay to the next step. */
export const UPDATE_INFO_STORE_ACTION = (body: Partial<StoreInfo>, silent = false) =>
  perform<StoreInfo>({
    name: 'UPDATE_INFO_STORE_ACTION',
    method: 'PUT',
    path: pathOf('UPDATE_INFO_STORE'),
    body,
    overlay: silent ? 'keep' : true,
    done: silent ? undefined : 'updated_info_toko',
    after: async () => {
      await GET_STORE_INFO_ACTION();
      void GET_STORE_ACTION(store.getState().auth.store.store_id);
    },
  });

export const UPDATE_PUBLISHED_STORE_WEB_ACTION = write<StoreInfo, { website_published: 0 | 1 }>(
  'PUT',
  'PUBLISH_STORE_WEB',
  { done: 'updated_info_toko', after: () => GET_STORE_INFO_ACTION() },
);

export const STORE_UPLOAD_LOGO_ACTION = upload('STORE_UPLOAD_LOGO', {
  after: async () => {
    await GET_STORE_INFO_ACTION();
    await GET_STORES_ACTION({ set: true });
  },
});

export const GET_STORE_USERS_ACTION = readList<StoreUser>('STORE_USERS');
