import { readList } from '@/services/makers';
import type { Id } from '@/state/records';

export type SupplierRecord = {
  id: Id;
  name: string;
  [more: string]: unknown;
};

export const GET_SUPPLIERS_ACTION = readList<SupplierRecord>('SUPPLIER');
