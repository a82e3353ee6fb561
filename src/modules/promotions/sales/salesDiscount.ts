import type { Named, SalesDiscountRecord } from '@/actions/ServiceFacade';
import { tryParseInt } from '@/utils';
import { amount, idsOf, periodOf } from '../discount';

/** A discount of the web shop as its form holds it; without a record, a new one. */
export const salesDiscountOf = (record?: SalesDiscountRecord) => ({
  ...periodOf(record),
  min_order_amount: amount(record?.min_order_amount),
  // The record does not say which kind it is.
  isPercentage: tryParseInt(record?.discount_amount) === 0,
  discount_amount: amount(record?.discount_amount),
  discount_percent: amount(record?.discount_percent),
  valid_customer_types: record?.valid_customer_types ?? ([] as Named[]),
  valid_for_brands: record?.valid_for_brands ?? ([] as Named[]),
});

export type SalesDiscount = ReturnType<typeof salesDiscountOf>;

export const salesDiscountBody = (discount: SalesDiscount) => ({
  active_date: discount.active_date,
  min_order_amount: discount.min_order_amount,
  discount_amount: discount.discount_amount,
  discount_percent: discount.discount_percent,
  valid_customer_types: idsOf(discount.valid_customer_types),
  valid_for_brands: idsOf(discount.valid_for_brands),
  ...(discount.no_expiry ? { no_expiry: 1 } : { expiry_date: discount.expiry_date }),
});

/** A discount without any condition would hold for every order. */
export const hasCondition = (discount: SalesDiscount) =>
  discount.min_order_amount > 0 ||
  discount.valid_customer_types.length > 0 ||
  discount.valid_for_brands.length > 0;
