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
import type { Id } from '@/state/records';

type SortedIds = { id?: Id }[];
const ALL = { per_page: 1000 };

/** For a record without an id yet: its photos are sent in the create body. */
const sendEarly = (endpoint: 'PAGE_UPLOAD_ONLY' | 'ARTICLE_UPLOAD_ONLY') => async (photo: PickedPhoto) =>
  (await sendPhoto<WebContentPhoto[]>(endpoint, photo))?.[0];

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
  sortPhotos: (sorted_ids: SortedIds, page_id: Id) => SORT_PAGE_PHOTO_ACTION({ sorted_ids, page_id }, ALL),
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
  sortPhotos: (sorted_ids, article_id) => SORT_ARTICLE_PHOTOS_ACTION({ sorted_ids, article_id }, ALL),
};
