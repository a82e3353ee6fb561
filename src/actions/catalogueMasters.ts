import { byBodyStatus, readList, removeByPost, write } from '@/services/makers';
import type { Flag, Id } from '@/state/records';
import type { Branching, Named, ProductRecord } from './products';

const added = { done: 'successfully_added' } as const;
const changed = { done: 'successfully_updated' } as const;
const ordered = { judge: byBodyStatus, ...changed } as const;

// Brands

export type BrandRecord = Named & {
  /** What the staff earn for its products, in percent. */
  comission_pct?: number | string | null;
  total_product?: number;
};
export type BrandBody = { name: string; comission_pct: number | string };

export const GET_BRANDS_ACTION = readList<BrandRecord>('BRANDS');
export const ADD_BRAND_ACTION = write<BrandRecord, BrandBody>('POST', 'BRANDS', added);
export const UPDATE_BRAND_ACTION = write<BrandRecord, BrandBody>('PUT', 'BRANDS', changed);
export const DELETE_BRAND_ACTION = removeByPost('BRANDS');
export const SORT_BRAND_ACTION = write<unknown, { sorted_ids: { id?: Id }[] }>('POST', 'SORT_BRAND', ordered);

// Specifications

/** What products can say of themselves, such as their origin; some lie below others. */
export type SpecificationNode = Named & {
  total_product?: number;
  with_children?: Flag | boolean;
  parent_id?: Id | null;
  children?: SpecificationNode[];
};
export type SpecificationBody = { name: string; parent_id?: Id };

export const GET_SPECIFICATIONS_ACTION = readList<SpecificationNode>('SPECIFICATIONS');
export const ADD_SPECIFICATION_PRODUCT_ACTION = write<SpecificationNode, SpecificationBody>(
  'POST',
  'STORE_SPECIFICATION',
  added,
);
const updateSpecification = write<SpecificationNode, SpecificationBody>(
  'PUT',
  'UPDATE_SPECIFICATION',
  changed,
);
/** A silent one leaves the overlay and the news to the order that is saved next. */
export const UPDATE_SPECIFICATION_PRODUCT_ACTION = (body: SpecificationBody, id: Id, isSilent = false) =>
  updateSpecification(body, id, isSilent ? { overlay: 'keep', done: undefined } : {});
export const DELETE_SPECIFICATION_PRODUCT_ACTION = removeByPost('DELETE_SPECIFICATION');
export const SORT_SPECIFICATION_PRODUCTS_ACTION = write<
  unknown,
  { sorted_ids: { id?: Id; children?: { id?: Id }[] }[] }
>('POST', 'SORT_SPECIFICATIONS', ordered);

// Others

export const GET_CONDITIONS_ACTION = readList<Named>('CONDITIONS');
export const GET_COLLECTIONS_ACTION = readList<Branching>('COLLECTIONS');
export const GET_PRODUCT_SEARCH_ACTION = readList<ProductRecord>('PRODUCT_SEARCH');
