import { readList, removeByPost, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import { added, sortTree, updateTreeEntry } from './catalogueWrites';

/** Collections form a two-level tree. */
export type CollectionNode = {
  id: Id;
  name: string;
  total_product?: number;
  with_children?: Flag | boolean;
  children?: CollectionNode[];
};
type CollectionBody = { name: string; parent_id?: Id };

export const GET_COLLECTIONS_ACTION = readList<CollectionNode>('COLLECTIONS');
export const ADD_COLLECTION_PRODUCT_ACTION = write<CollectionNode, CollectionBody>(
  'POST',
  'STORE_COLLECTIONS',
  added,
);
export const UPDATE_COLLECTION_PRODUCT_ACTION = updateTreeEntry<CollectionNode, CollectionBody>(
  'UPDATE_COLLECTIONS',
);
export const SORT_COLLECTION_PRODUCTS_ACTION = sortTree('SORT_COLLECTIONS');
export const DELETE_COLLECTION_PRODUCT_ACTION = removeByPost('DELETE_COLLECTIONS');
