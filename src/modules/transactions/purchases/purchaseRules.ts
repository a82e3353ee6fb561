import {
  GET_CANCELLED_PURCHASE_ACTION,
  GET_COMPLETED_PURCHASE_ACTION,
  GET_OPEN_PURCHASE_ACTION,
  type PurchaseRecord,
  type PurchaseStatus,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';

/** In workflow order, followed by cancelled. */
export const PURCHASE_STATUSES = {
  P: 'pending',
  S: 'shipp',
  T: 'shipped',
  R: 'received',
  Z: 'completed',
  X: 'cancelled',
} as const satisfies Record<PurchaseStatus, TextKey>;

type State = Partial<Pick<PurchaseRecord, 'status'>>;

export const isClosed = ({ status }: State) => status === 'X' || status === 'Z';

/** Open, completed and cancelled purchases have separate endpoints, so the caller passes the status. */
export function readPurchaseOf(status?: string) {
  if (status === 'X') return GET_CANCELLED_PURCHASE_ACTION;
  return status === 'Z' ? GET_COMPLETED_PURCHASE_ACTION : GET_OPEN_PURCHASE_ACTION;
}
