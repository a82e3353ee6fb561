/*
 * Types what is sent when an order and its lines, discount, shipping, payment, messages and
 * returns are changed. There is no code to run, so these shapes protect callers only at compile
 * time. Mind what `id` means, since it is the line in one body and the return in another.
 */
import type { DecimalValue, Id } from '@/state/records';

type NewCustomer = {
  customer_name: string;
  customer_code: string;
  customer_email: string;
  customer_phone: string;
  customer_type_id?: Id | null;
};

/**
 * Takes either the details of a new customer or the id of an existing one. The `customer_id` key
 * must be written out even if its value is undefined, and JSON then drops it.
 */
export type NewOrderBody = (NewCustomer | { customer_id: Id | undefined }) & {
  order_date: string;
  currency_id?: string;
  notes: string;
};

/** `id` is the line. */
type LinePlace = { order_id: Id; id: Id };
/** Removes the line. */
export type OrderLineRemoval = LinePlace & { qty: 0 };
/**
 * Carries every editable field of the line, not only the changed one.
 */
export type OrderLineBody = LinePlace & {
  qty: DecimalValue;
  price: DecimalValue;
  discount: number;
  note: string;
  serial_no: string;
};

/** `pk` is the order; `value` is an amount or a voucher code. */
export type OrderDiscountBody = { pk: Id; value?: DecimalValue };

export type OrderShippingBody = {
  order_id: Id;
  shipping_to?: string | null;
  shipping_address: string;
  shipping_country_id: Id;
  shipping_state_id: Id;
  shipping_city_id: Id;
  shipping_subdistrict_id: Id;
  shipping_postal_code?: string | null;
  shipping_phone?: string | null;
  drop_ship_store_name?: string | null;
  drop_ship_sender_name?: string | null;
  drop_ship_contact_phone?: string | null;
};

export type OrderPaymentBody = {
  order_id: Id;
  payment_amount: DecimalValue;
  payment_currency_id?: Id | null;
  payment_date: string;
  payment_mode_id?: Id;
  payment_from_bank: string;
  payment_payee: string;
  payment_ref: string;
  payment_seq: string;
  unique_payment_code: number;
};

export type OrderMessageBody = { order_id: Id; sms_type_id: Id };

export type NewOrderReturnBody = {
  return_date: string;
  currency_id?: string;
  customer_id?: Id;
  order_id: Id;
  order_no: string;
  notes: string;
};

/** `id` is the return. */
export type OrderReturnLineBody = {
  id: Id;
  item_id: string;
  qty: string;
  product_uom_id: string;
  reason_id?: Id | null;
  restore_to_stock: number;
};

/**
 * Changes one attribute at a time, such as { return_id: 7, name: 'notes', value: 'torn' }; a new
 * date needs a second body.
 */
export type ReturnAttributeBody = { return_id: Id; name: 'notes' | 'return_date'; value: string };
