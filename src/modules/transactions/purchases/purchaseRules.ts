import {
  GET_CANCELLED_PURCHASE_ACTION,
  GET_COMPLETED_PURCHASE_ACTION,
  GET_OPEN_PURCHASE_ACTION,
  type PurchaseRecord,
  type PurchaseStatus,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';

/** The states of a purchase in their usual course; it may also be called off. */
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

/** The service keeps closed purchases apart; whoever opens one says which kind it was. */
export function readPurchaseOf(status?: string) {
  if (status === 'X') return GET_CANCELLED_PURCHASE_ACTION;
  return status === 'Z' ? GET_COMPLETED_PURCHASE_ACTION : GET_OPEN_PURCHASE_ACTION;
}
