/*
 * Turns raw fields of a deposit transaction into what the customer screens show: a date or a dash,
 * the balance, and a label with its colour.
 */
import type { DepositTransactionRecord } from '@/actions/ServiceFacade';
import { BLACK, GREEN1, ORANGE } from '@/theme';
import { formatWithLocale, readNumber } from '@/utils';

export const dayText = (date?: string | null) => (date ? formatWithLocale(date, 'dd MMM yyyy') : '') || '-';

export const balanceOf = ({ deposit_amount, use_deposit_amount }: DepositTransactionRecord) =>
  readNumber(deposit_amount) - readNumber(use_deposit_amount);

/**
 * Any status other than 0 or 1, even a missing one, ends in the orange case.
 */
export function expiryState({ expired_status }: DepositTransactionRecord) {
  if (String(expired_status) === '0') return { text: 'Aktif', color: GREEN1 };
  if (String(expired_status) === '1') return { text: 'Hangus', color: BLACK };
  return { text: 'Segera hangus', color: ORANGE };
}
