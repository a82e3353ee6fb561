import type { OrderPaymentMode, SalesOrderRecord } from '@/actions/ServiceFacade';
import { tryParseInt } from '@/utils';

/** A payment method's label, with the bank account for a transfer. */
export function modeText({ name, payment_type, payment_type_id, ...mode }: OrderPaymentMode) {
  const text = name || payment_type || '';
  const account = [mode.bt_bank_name, mode.bt_account_no].filter(Boolean).join(' - ');
  return payment_type_id === 'BT' && account ? `${text} (${account})` : text;
}

type Order = Pick<SalesOrderRecord, 'payment_type_id' | 'credit_outstanding_amount'>;

/** Identifies a bank transfer. A repeated try keeps it, to be known as the same payment. */
export const newTransferCode = () => tryParseInt(Math.random() * 999);

/** `payment_seq` marks an instalment of a credit. */
export const paymentMarks = (order: Order, mode: Partial<OrderPaymentMode>, transferCode: number) => ({
  payment_seq: order.payment_type_id === 'CT' && Number(order.credit_outstanding_amount) > 0 ? '2' : '0',
  unique_payment_code: mode.payment_type_id === 'BT' ? transferCode : 0,
});
