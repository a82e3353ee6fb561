import { readList, readOne, removeByPost, upload, write, type Prepared } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import { added, changed, ordered, sortTree, type SortedTree } from './catalogueWrites';

// Groups of look books

export type LookBookGroupRecord = { id: Id; name: string; total_product?: number };

export const GET_GROUP_LOOKBOOKS_ACTION = readList<LookBookGroupRecord>('LOOKBOOKGROUP');
export const SORT_GROUP_LOOKBOOKS_ACTION = sortTree('SORT_LOOKBOOKGROUP');
export const ADD_GROUP_LOOKBOOK_ACTION = write<LookBookGroupRecord, { name: string }>(
  'POST',
  'STORE_LOOKBOOKGROUP',
  added,
);
export const UPDATE_GROUP_LOOKBOOK_ACTION = write<LookBookGroupRecord, { name: string }>(
  'PUT',
  'UPDATE_LOOKBOOKGROUP',
  { ...changed, onlyChanges: true },
);
export const DELETE_GROUP_LOOKBOOK_ACTION = removeByPost('DELETE_LOOKBOOKGROUP');

// Look books

/** A product of a look book, or a search match. Either id, and either name, may be missing. */
export type RelatedProduct = {
  id?: Id | null;
  product_id?: Id | null;
  name?: string | null;
  title?: string | null;
  photo_md?: string | null;
  product_group_name?: string | null;
};
/** A set of products that the shop shows under one photo. */
export type LookBookRecord = {
  id: Id;
  name: string;
  photo_md?: string | null;
  group_name?: string | null;
  look_book_group_id?: Id | null;
  published?: Flag | boolean;
  /** Only in the detail response, not in the list. */
  relateds?: RelatedProduct[];
};
/** Omitted fields keep their stored values. */
export type LookBookBody = {
  name: string;
  /** Comma-separated ids. */
  relateds?: string;
  published?: Flag;
  /** The group's id, or the name of a new one. */
  look_book_group_id?: Id | null;
};

export const GET_LOOKBOOKS_ACTION = readList<LookBookRecord>('LOOKBOOK');
export const GET_LOOKBOOKS_DETAIL_ACTION = readOne<LookBookRecord>('LOOKBOOK', { fail: 'both' });
export const ADD_LOOKBOOK_ACTION = write<LookBookRecord, LookBookBody>('POST', 'LOOKBOOK', added);
export const UPDATE_LOOKBOOK_ACTION = write<LookBookRecord, LookBookBody>('PUT', 'LOOKBOOK', changed);
export const SORT_LOOKBOOKS_ACTION = write<LookBookRecord, Prepared<{ id: Id; sorted_ids: SortedTree }>>(
  'POST',
  'LOOKBOOK_SORTING',
  ordered,
);
export const DELETE_LOOKBOOK_ACTION = removeByPost('LOOKBOOK');
export const UPLOAD_LOOKBOOK_MEDIA_ACTION = upload<LookBookRecord>('LOOKBOOK_UPLOAD', {
  overlay: true,
  ...changed,
});
