import { readList } from '@/services/makers';
import type { Id } from '@/state/records';

/** An order as lists show it; members that begin with `f` are texts made by the service. */
export type SalesOrderRecord = {
  id: Id;
  order_no: string;
  forder_date?: string;
  ftotal_amount?: string;
  status: string;
  status_desc?: string;
  /** Only told when `show_count_orderitems` is asked for. */
  count_orderitems?: number | string;
  [more: string]: unknown;
};

export const GET_OPEN_ORDERS_ACTION = readList<SalesOrderRecord>('OPEN_ORDER');
