import { readList, removeByPost, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import { added, changed, sortTree, updateTreeEntry } from './catalogueWrites';
import type { Named, ProductRecord } from './products';

// Brands

export type BrandRecord = Named & {
  /** Staff commission on the brand's products. */
  comission_pct?: number | string | null;
  total_product?: number;
};
export type BrandBody = { name: string; comission_pct: number | string };

export const GET_BRANDS_ACTION = readList<BrandRecord>('BRANDS');
export const ADD_BRAND_ACTION = write<BrandRecord, BrandBody>('POST', 'BRANDS', added);
export const UPDATE_BRAND_ACTION = write<BrandRecord, BrandBody>('PUT', 'BRANDS', changed);
export const DELETE_BRAND_ACTION = removeByPost('BRANDS');
export const SORT_BRAND_ACTION = sortTree('SORT_BRAND');

// Specifications

/** A product attribute such as origin, in a two-level tree. */
export type SpecificationNode = Named & {
  total_product?: number;
  with_children?: Flag | boolean;
  parent_id?: Id | null;
  children?: SpecificationNode[];
};
type SpecificationBody = { name: string; parent_id?: Id };

export const GET_SPECIFICATIONS_ACTION = readList<SpecificationNode>('SPECIFICATIONS');
export const ADD_SPECIFICATION_PRODUCT_ACTION = write<SpecificationNode, SpecificationBody>(
  'POST',
  'STORE_SPECIFICATION',
  added,
);
export const UPDATE_SPECIFICATION_PRODUCT_ACTION = updateTreeEntry<SpecificationNode, SpecificationBody>(
  'UPDATE_SPECIFICATION',
);
export const DELETE_SPECIFICATION_PRODUCT_ACTION = removeByPost('DELETE_SPECIFICATION');
export const SORT_SPECIFICATION_PRODUCTS_ACTION = sortTree('SORT_SPECIFICATIONS');

// Others

export const GET_CONDITIONS_ACTION = readList<Named>('CONDITIONS');
export const GET_PRODUCT_SEARCH_ACTION = readList<ProductRecord>('PRODUCT_SEARCH');
