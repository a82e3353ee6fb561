import { byBodyStatus, readList, readOne, removeByPost, upload, write } from '@/services/makers';
import type { Flag, Id } from '@/state/records';

const added = { done: 'successfully_added' } as const;
const changed = { done: 'successfully_updated' } as const;
const ordered = { judge: byBodyStatus, ...changed } as const;

type Order = { id?: Id; children?: { id?: Id }[] }[];

// Groups of look books

export type LookBookGroupRecord = { id: Id; name: string; total_product?: number };

export const GET_GROUP_LOOKBOOKS_ACTION = readList<LookBookGroupRecord>('LOOKBOOKGROUP');
export const SORT_GROUP_LOOKBOOKS_ACTION = write<unknown, { sorted_ids: Order }>(
  'POST',
  'SORT_LOOKBOOKGROUP',
  ordered,
);
export const ADD_GROUP_LOOKBOOK_ACTION = write<LookBookGroupRecord, { name: string }>(
  'POST',
  'STORE_LOOKBOOKGROUP',
  added,
);
export const UPDATE_GROUP_LOOKBOOK_ACTION = write<LookBookGroupRecord, { name: string }>(
  'PUT',
  'UPDATE_LOOKBOOKGROUP',
  changed,
);
export const DELETE_GROUP_LOOKBOOK_ACTION = removeByPost('DELETE_LOOKBOOKGROUP');

// Look books

/** A product of a look book, or one that could join it. */
export type RelatedProduct = {
  id: Id;
  product_id?: Id;
  name: string;
  photo_md?: string | null;
  product_group_name?: string | null;
};
/** Products that the shop shows together, under one photo. */
export type LookBookRecord = {
  id: Id;
  name: string;
  photo_md?: string | null;
  group_name?: string | null;
  look_book_group_id?: Id | null;
  published?: Flag | boolean;
  /** Only in the record itself, not in the list. */
  relateds?: RelatedProduct[];
};
/** Parts that are absent stay as they are stored. */
export type LookBookBody = {
  name: string;
  /** The ids with commas between them. */
  relateds?: string;
  published?: Flag;
  /** The group's id, or the name of a new one. */
  look_book_group_id?: Id | null;
};

export const GET_LOOKBOOKS_ACTION = readList<LookBookRecord>('LOOKBOOK');
export const GET_LOOKBOOKS_DETAIL_ACTION = readOne<LookBookRecord>('LOOKBOOK', { fail: 'both' });
export const ADD_LOOKBOOK_ACTION = write<LookBookRecord, LookBookBody>('POST', 'LOOKBOOK', added);
export const UPDATE_LOOKBOOK_ACTION = write<LookBookRecord, LookBookBody>('PUT', 'LOOKBOOK', changed);
export const SORT_LOOKBOOKS_ACTION = write<LookBookRecord, { id: Id; sorted_ids: Order }>(
  'POST',
  'LOOKBOOK_SORTING',
  ordered,
);
export const DELETE_LOOKBOOK_ACTION = removeByPost('LOOKBOOK');
export const UPLOAD_LOOKBOOK_MEDIA_ACTION = upload<LookBookRecord>('LOOKBOOK_UPLOAD', {
  overlay: true,
  ...changed,
});

// Collections

/** A collection of products; some lie below others. */
export type CollectionNode = {
  id: Id;
  name: string;
  total_product?: number;
  with_children?: Flag | boolean;
  children?: CollectionNode[];
};
type CollectionBody = { name: string; parent_id?: Id };

export const ADD_COLLECTION_PRODUCT_ACTION = write<CollectionNode, CollectionBody>(
  'POST',
  'STORE_COLLECTIONS',
  added,
);
const updateCollection = write<CollectionNode, CollectionBody>('PUT', 'UPDATE_COLLECTIONS', changed);
/** A silent one leaves the overlay and the news to the order that is saved next. */
export const UPDATE_COLLECTION_PRODUCT_ACTION = (body: CollectionBody, id: Id, isSilent = false) =>
  updateCollection(body, id, isSilent ? { overlay: 'keep', done: undefined } : {});
export const SORT_COLLECTION_PRODUCTS_ACTION = write<unknown, { sorted_ids: Order }>(
  'POST',
  'SORT_COLLECTIONS',
  ordered,
);
export const DELETE_COLLECTION_PRODUCT_ACTION = removeByPost('DELETE_COLLECTIONS');
