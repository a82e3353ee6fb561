import {
  ADD_ARTICLE_ACTION,
  ADD_PAGE_ACTION,
  DELETE_ARTICLE_ACTION,
  DELETE_ARTICLE_PHOTO_ACTION,
  DELETE_PAGE_ACTION,
  DELETE_PAGE_PHOTO_ACTION,
  GET_ARTICLE_ACTION,
  GET_PAGE_ACTION,
  sendPhoto,
  SORT_ARTICLE_PHOTOS_ACTION,
  SORT_PAGE_PHOTO_ACTION,
  UPDATE_ARTICLE_ACTION,
  UPDATE_PAGE_ACTION,
  type PageRecord,
  type WebContentPhoto,
} from '@/actions/ServiceFacade';
import type { PickedPhoto } from '@/platform/media';
import type { ListQuery } from '@/services/endpoint';
import type { Prepared, ReadResult } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';

const ALL = { per_page: 1000 };

/** For a record without an id yet: its photos are sent in the create body. */
const sendEarly = (endpoint: 'PAGE_UPLOAD_ONLY' | 'ARTICLE_UPLOAD_ONLY') => async (photo: PickedPhoto) =>
  (await sendPhoto<WebContentPhoto[]>(endpoint, photo))?.[0];

type PhotoOrder = { sorted_ids: { id?: Id }[] };

const sortPhotos = <Sent extends PhotoOrder>(
  sort: (body: Prepared<Sent>, query: ListQuery) => Promise<{ status: boolean }>,
  read: (id: Id) => Promise<ReadResult<PageRecord>>,
  body: (order: PhotoOrder, owner: Id) => Sent,
) =>
  update((order: Prepared<Sent>) => sort(order, ALL), {
    read: ({ owner }: { owner: Id }) => read(owner),
    values: ({ photos = [] }) => ({ photos }),
    body: ({ photos }, _stored, { owner }) => body({ sorted_ids: photos.map(({ id }) => ({ id })) }, owner),
  });

/** The requests behind the screens that pages and articles share. */
export const page = {
  hasTags: false,
  read: GET_PAGE_ACTION,
  add: ADD_PAGE_ACTION,
  update: UPDATE_PAGE_ACTION,
  remove: DELETE_PAGE_ACTION,
  sendEarly: sendEarly('PAGE_UPLOAD_ONLY'),
  /** The response is the whole page, with the new photo last. */
  send: async (photo: PickedPhoto, id: Id) =>
    (await sendPhoto<PageRecord>('PAGE_UPLOAD', photo, { id }))?.photos?.at(-1),
  removePhoto: DELETE_PAGE_PHOTO_ACTION,
  sortPhotos: sortPhotos(SORT_PAGE_PHOTO_ACTION, GET_PAGE_ACTION, (order, page_id) => ({
    ...order,
    page_id,
  })),
};

export type ContentKind = typeof page;

export const article: ContentKind = {
  hasTags: true,
  read: GET_ARTICLE_ACTION,
  add: ADD_ARTICLE_ACTION,
  update: UPDATE_ARTICLE_ACTION,
  remove: DELETE_ARTICLE_ACTION,
  sendEarly: sendEarly('ARTICLE_UPLOAD_ONLY'),
  send: (photo, id) => sendPhoto<WebContentPhoto>('ARTICLE_UPLOAD', photo, { id }),
  removePhoto: DELETE_ARTICLE_PHOTO_ACTION,
  sortPhotos: sortPhotos(SORT_ARTICLE_PHOTOS_ACTION, GET_ARTICLE_ACTION, (order, article_id) => ({
    ...order,
    article_id,
  })),
};
