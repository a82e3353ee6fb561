import {
  GET_CANCELLED_ORDER_ACTION,
  GET_COMPLETED_ORDER_ACTION,
  GET_OPEN_ORDER_ACTION,
  type OrderStatus,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';
import { isOn } from '@/utils';

/** The states of an order in their usual course; it may also be called off. */
export const ORDER_STATUSES = {
  P: 'pending',
  A: 'confirmed',
  S: 'shipp',
  T: 'shipped',
  Z: 'completed',
  X: 'cancelled',
} as const satisfies Record<OrderStatus, TextKey>;

/** What an order may become. One that nobody has confirmed yet is not called off by this list. */
export function statusesFor(current?: string) {
  const { X: _cancelled, ...course } = ORDER_STATUSES;
  return current === 'P' ? course : ORDER_STATUSES;
}

type State = Partial<Pick<SalesOrderRecord, 'status' | 'is_paid'>>;

/** Lines, discount and shipping cost are settled once an order is paid or confirmed. */
export const canChangeLines = ({ status, is_paid }: State) => status === 'P' && !isOn(is_paid);

export const isClosed = ({ status }: State) => status === 'X' || status === 'Z';

/** The service keeps closed orders apart; whoever opens an order says which kind it was. */
export function readOrderOf(status?: string) {
  if (status === 'X') return GET_CANCELLED_ORDER_ACTION;
  return status === 'Z' ? GET_COMPLETED_ORDER_ACTION : GET_OPEN_ORDER_ACTION;
}
