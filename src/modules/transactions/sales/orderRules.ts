import {
  GET_CANCELLED_ORDER_ACTION,
  GET_COMPLETED_ORDER_ACTION,
  GET_OPEN_ORDER_ACTION,
  type OrderStatus,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import { isOn, readNumber } from '@/utils';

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

/** An order on credit can read as paid while some of it is outstanding. */
export const isPaid = ({ is_paid, credit_outstanding_amount }: SalesOrderRecord) =>
  isOn(is_paid) && readNumber(credit_outstanding_amount) <= 0;

export const isClosed = ({ status }: State) => status === 'X' || status === 'Z';

/** Names an order, and says where it was found last. */
export type OrderPlace = { id: Id; status?: string };

/**
 * Open, completed and cancelled orders have separate endpoints: an order that has changed its status since then is found
 * at another one.
 */
export async function readOrder({ id, status }: OrderPlace) {
  const inStore = pinStore();
  const isAt = { X: GET_CANCELLED_ORDER_ACTION, Z: GET_COMPLETED_ORDER_ACTION }[String(status)];
  const first = isAt ?? GET_OPEN_ORDER_ACTION;
  let order = await first(id);
  for (const read of [GET_OPEN_ORDER_ACTION, GET_COMPLETED_ORDER_ACTION, GET_CANCELLED_ORDER_ACTION])
    if (order.isGone && read !== first) order = await inStore(() => read(id));
  return order;
}
