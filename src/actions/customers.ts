import { readList } from '@/services/makers';
import type { Id } from '@/state/records';

export type CustomerRecord = {
  id: Id;
  name: string;
  email?: string | null;
  customer_type_name?: string | null;
  [more: string]: unknown;
};

export const GET_CUSTOMERS_ACTION = readList<CustomerRecord>('CUSTOMER');
