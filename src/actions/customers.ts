import { readList } from '@/services/makers';
import type { Id } from '@/state/records';

export type CustomerRecord = {
  id: Id;
  name: string;
  /** As pickers show the customer. */
  customer_text?: string | null;
  email?: string | null;
  customer_type_name?: string | null;
  [more: string]: unknown;
};

export const GET_CUSTOMERS_ACTION = readList<CustomerRecord>('CUSTOMER');

export type CustomerType = { id: Id; name: string };

export const GET_CUSTOMER_TYPES_ACTION = readList<CustomerType>('CUSTOMER_TYPES');
