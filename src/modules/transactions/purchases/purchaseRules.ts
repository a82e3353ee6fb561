import {
  GET_CANCELLED_PURCHASE_ACTION,
  GET_COMPLETED_PURCHASE_ACTION,
  GET_OPEN_PURCHASE_ACTION,
  type PurchaseRecord,
  type PurchaseStatus,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import { isOn, roundMoney } from '@/utils';
import { shownAmount } from '../shared/shownAmount';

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

/** Purchases come without their receipt, so only the status tells whether the goods have arrived. */
export const awaitsGoods = (purchase: State) => !isClosed(purchase) && purchase.status !== 'R';

/** What is left to pay. The service sends these amounts only as texts. */
export function restOf({ is_paid, ftotal_amount, payments = [] }: PurchaseRecord) {
  const paid = payments.reduce((sum, { fpayment_amount }) => sum + shownAmount(fpayment_amount), 0);
  return isOn(is_paid) ? 0 : Math.max(0, roundMoney(shownAmount(ftotal_amount) - paid));
}

export type PurchasePlace = { id: Id; status?: string };

function readAs(status?: string) {
  if (status === 'X') return GET_CANCELLED_PURCHASE_ACTION;
  return status === 'Z' ? GET_COMPLETED_PURCHASE_ACTION : GET_OPEN_PURCHASE_ACTION;
}

/** Open, completed and cancelled purchases have separate endpoints. Finds one that was closed since, too. */
export async function readPurchase({ id, status }: PurchasePlace) {
  const inStore = pinStore();
  const expected = await readAs(status)(id);
  if (!expected.isGone) return expected;
  const all = await Promise.all(['P', 'Z', 'X'].map((other) => inStore(() => readAs(other)(id))));
  return all.find(({ isGone }) => !isGone) ?? expected;
}
