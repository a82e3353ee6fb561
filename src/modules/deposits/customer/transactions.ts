import type { DepositTransactionRecord } from '@/actions/ServiceFacade';
import { BLACK, GREEN1, ORANGE } from '@/theme';
import { formatWithLocale, toMoney, tryParseInt } from '@/utils';

/** Deposits are always in rupiah, whatever the store's currency. */
export const idr = (amount: unknown) => `IDR ${toMoney(amount ?? 0)}`;

export const dayText = (date?: string | null) => (date ? formatWithLocale(date, 'dd MMM yyyy') : '') || '-';

export const balanceOf = ({ deposit_amount, use_deposit_amount }: DepositTransactionRecord) =>
  tryParseInt(deposit_amount) - tryParseInt(use_deposit_amount);

export function expiryState({ expired_status }: DepositTransactionRecord) {
  if (String(expired_status) === '0') return { text: 'Aktif', color: GREEN1 };
  if (String(expired_status) === '1') return { text: 'Hangus', color: BLACK };
  return { text: 'Segera hangus', color: ORANGE };
}
