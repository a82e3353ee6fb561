import { readList, readOne, remove, write } from '@/services/factories';
import type { SupplierBody } from './bodies/people';
import { saveDocument } from './files';
import type { DecimalValue, Id } from '@/state/records';

export type SupplierRecord = {
  id: Id;
  name: string;
  contact_person?: string | null;
  email?: string | null;
  phone?: string | null;
  notes?: string | null;
  address?: string | null;
  country_id?: Id | null;
  state_id?: Id | null;
  city_id?: Id | null;
  postal_code?: DecimalValue | null;
  photo_md?: string | null;
  /** Set when the supplier is the store's franchisor, which can't be deleted. */
  franchisor_reference_id?: Id | null;
};

export type SupplierProductRow = {
  product_id: Id;
  product_variant_id?: Id | null;
  product_name?: string | null;
  product_variant_name?: string | null;
  product_stock_qty?: DecimalValue | null;
  product_variant_stock_qty?: DecimalValue | null;
  fproduct_buy_price?: string | null;
  fproduct_variant_buy_price?: string | null;
};

export const GET_SUPPLIERS_ACTION = readList<SupplierRecord>('SUPPLIER');
export const GET_SUPPLIER_ACTION = readOne<SupplierRecord>('SUPPLIER');
export const ADD_SUPPLIER_ACTION = write<SupplierRecord | null, SupplierBody>('POST', 'SUPPLIER', {
  done: 'success',
  ifMissing: null,
});
export const UPDATE_SUPPLIER_ACTION = write<unknown, SupplierBody>('PUT', 'SUPPLIER', {
  overlay: false,
  done: 'successfully_updated',
});
export const DELETE_SUPPLIER_ACTION = remove('SUPPLIER', { done: 'delete_success' });

export const GET_SUPPLIER_PRODUCT_ACTION = readList<SupplierProductRow>('SUPPLIER_PRODUCT');
export const DOWNLOAD_SUPPLIER_PRODUCTS_ACTION = saveDocument('SUPPLIER_PRODUCT');
