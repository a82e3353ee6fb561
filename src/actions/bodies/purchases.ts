/*
 * Types what is sent for purchases: the document, its lines and discount, receipt, payments,
 * refunds and returns. A line is addressed by two ids, the purchase and the line itself, and
 * swapping them still compiles because both have the same type.
 */
import type { DecimalValue, Id } from '@/state/records';

type NewSupplier = { supplier_name: string; supplier_email: string; supplier_phone: string };

/**
 * Either describes a new supplier or points to an existing one, in which case the `supplier_id`
 * key must be written out even if undefined.
 */
export type NewPurchaseBody = (NewSupplier | { supplier_id: Id | undefined }) & {
  purchase_date: string;
  currency_id?: string;
  notes: string;
};

export type PurchaseDiscountBody = {
  has_discount: boolean;
  discount_amount: number;
  discount_percent?: number;
};

export type PurchaseReceiptBody = { received_date: string; received_no: string; add_incoming_stock: number };

/** `id` is the purchase. */
export type NewPurchaseLineBody = {
  id: Id;
  product_ids: Id;
  product_uom_id?: Id;
  qty: number;
  price: string;
  sell_price: string;
  amount: string;
};

/** `id` is the purchase, `pk` the line. */
export type PurchaseLineBody = {
  id: Id;
  pk: Id;
  qty: DecimalValue;
  price: DecimalValue;
  expired_date?: string | null;
};
/**
 * The literal 0 keeps a removal apart from an ordinary change, which also needs a price.
 */
export type PurchaseLineRemoval = { id: Id; pk: Id; qty: 0 };

export type PaymentAccountBody = {
  account_group_id?: Id | null;
  account_name: string;
  account_no: string;
  depreciation_of_account: string;
  ignore_minus_closing: number;
};

/**
 * Payments and refunds share these fields but name the account differently:
 * `payment_account_name_id` for a payment, `account_id` for a refund.
 */
type Payment = { id: Id; payment_date: string; payment_amount: DecimalValue };
export type PurchasePaymentBody = Payment & { payment_account_name_id?: Id | null; payment_ref: string };
export type PurchaseRefundBody = Payment & { account_id?: Id | null };

export type NewPurchaseReturnBody = {
  supplier_id?: Id;
  order_id?: Id | null;
  return_date: string;
  notes: string;
};

/** `id` is the return. */
export type PurchaseReturnLineBody = {
  id: Id;
  item_id: Id | undefined;
  product_uom_id?: Id | null;
  qty: DecimalValue;
  reason?: string;
  restore_to_stock: number;
};
