import type { OrderPaymentMode, SalesOrderRecord } from '@/actions/ServiceFacade';
import { isOn, readNumber, tryParseInt } from '@/utils';

/** A payment method's label, with the bank account for a transfer. */
export function modeText({ name, payment_type, payment_type_id, ...account }: OrderPaymentMode) {
  const text = name || payment_type || '';
  return payment_type_id === 'BT'
    ? `${text} (${account.bt_bank_name ?? ''} - ${account.bt_account_no})`
    : text;
}

/** What is left to pay. An order that isn't on credit may only tell whether it is paid. */
export const restOf = ({ is_paid, credit_outstanding_amount, order_amount }: Partial<SalesOrderRecord>) =>
  readNumber(credit_outstanding_amount) || (isOn(is_paid) ? 0 : readNumber(order_amount));

type Order = Pick<SalesOrderRecord, 'payment_type_id' | 'credit_outstanding_amount'>;

/** `payment_seq` marks an instalment of a credit; `unique_payment_code` identifies a bank transfer. */
export const paymentMarks = (order: Order, mode: Partial<OrderPaymentMode>) => ({
  payment_seq: order.payment_type_id === 'CT' && Number(order.credit_outstanding_amount) > 0 ? '2' : '0',
  unique_payment_code: mode.payment_type_id === 'BT' ? tryParseInt(Math.random() * 999) : 0,
});
