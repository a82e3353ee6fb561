import type { Named, SalesDiscountRecord } from '@/actions/ServiceFacade';
import { isAmountDiscount, readNumber } from '@/utils';
import { idsOf, NO_AMOUNT, periodOf } from '../discount';

export const salesDiscountOf = (record?: SalesDiscountRecord) => ({
  ...periodOf(record),
  min_order_amount: record ? record.min_order_amount : NO_AMOUNT,
  isPercentage: !record || !isAmountDiscount(record),
  discount_amount: record ? record.discount_amount : NO_AMOUNT,
  discount_percent: record ? record.discount_percent : NO_AMOUNT,
  valid_customer_types: record?.valid_customer_types ?? ([] as Named[]),
  valid_for_brands: record?.valid_for_brands ?? ([] as Named[]),
});

export type SalesDiscount = ReturnType<typeof salesDiscountOf>;

export const salesDiscountBody = (discount: SalesDiscount) => ({
  active_date: discount.active_date,
  min_order_amount: discount.min_order_amount,
  // A left-over percentage would turn an amount below 1 into one.
  discount_amount: discount.isPercentage ? NO_AMOUNT : discount.discount_amount,
  discount_percent: discount.isPercentage ? discount.discount_percent : NO_AMOUNT,
  valid_customer_types: idsOf(discount.valid_customer_types),
  valid_for_brands: idsOf(discount.valid_for_brands),
  ...(discount.no_expiry ? { no_expiry: 1 } : { expiry_date: discount.expiry_date }),
});

/** A discount without any condition would apply to every order. */
export const hasCondition = (discount: SalesDiscount) =>
  readNumber(discount.min_order_amount) > 0 ||
  discount.valid_customer_types.length > 0 ||
  discount.valid_for_brands.length > 0;
