import {
  GET_CANCELLED_ORDER_ACTION,
  GET_COMPLETED_ORDER_ACTION,
  GET_OPEN_ORDER_ACTION,
  type OrderStatus,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';
import { isOn } from '@/utils';

/** In workflow order, followed by cancelled. */
export const ORDER_STATUSES = {
  P: 'pending',
  A: 'confirmed',
  S: 'shipp',
  T: 'shipped',
  Z: 'completed',
  X: 'cancelled',
} as const satisfies Record<OrderStatus, TextKey>;

/** The selectable statuses; a pending order can't be cancelled from this list. */
export function statusesFor(current?: string) {
  const { X: _cancelled, ...course } = ORDER_STATUSES;
  return current === 'P' ? course : ORDER_STATUSES;
}

type State = Partial<Pick<SalesOrderRecord, 'status' | 'is_paid'>>;

/** Lines, discount and shipping cost are locked once an order is paid or confirmed. */
export const canChangeLines = ({ status, is_paid }: State) => status === 'P' && !isOn(is_paid);

export const isClosed = ({ status }: State) => status === 'X' || status === 'Z';

/** Open, completed and cancelled orders have separate endpoints, so the caller passes the status. */
export function readOrderOf(status?: string) {
  if (status === 'X') return GET_CANCELLED_ORDER_ACTION;
  return status === 'Z' ? GET_COMPLETED_ORDER_ACTION : GET_OPEN_ORDER_ACTION;
}
