import type { DiscountVoucherRecord, Named } from '@/actions/ServiceFacade';
import { amount, flag, idsOf, periodOf } from '../discount';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789';

export const newCode = () =>
  Array.from({ length: 12 }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');

/** A voucher as its form holds it; without a record, a new one. */
export const voucherOf = (record?: DiscountVoucherRecord) => ({
  code: record?.code ?? '',
  title: record?.title ?? '',
  ...periodOf(record),
  no_usage_limit: record ? flag(record.no_usage_limit) : 1,
  usage_limit: record ? String(record.usage_limit ?? '') : '0',
  daily_reset_usage: record ? flag(record.daily_reset_usage) : 1,
  show_in_pos: flag(record?.show_in_pos),
  show_in_online: flag(record?.show_in_online),
  once_per_customer: flag(record?.once_per_customer),
  use_dine_in: flag(record?.use_dine_in),
  use_delivery: flag(record?.use_delivery),
  use_take_away: flag(record?.use_take_away),
  use_reservation: flag(record?.use_reservation),
  valid_for_all_products: record ? flag(record.valid_for_all_products) : 1,
  valid_products: record?.valid_products ?? ([] as Named[]),
  valid_product_groups: record?.valid_product_groups ?? ([] as Named[]),
  valid_for_all_brands: record ? flag(record.valid_for_all_brands) : 1,
  valid_brands: record?.valid_brands ?? ([] as Named[]),
  valid_for_all_product_combos: record ? flag(record.valid_for_all_product_combos) : 1,
  valid_product_combos: record?.valid_product_combos ?? ([] as Named[]),
  valid_for_all_customers: record ? flag(record.valid_for_all_customers) : 1,
  valid_customers: record?.valid_customers ?? ([] as Named[]),
  valid_customer_types: record?.valid_customer_types ?? ([] as Named[]),
  isPercentage: record ? Number(record.discount_with) === 2 : true,
  discount_amount: amount(record?.discount_amount),
  discount_percent: amount(record?.discount_percent),
  max_discount_amount: amount(record?.max_discount_amount),
  min_order_amount: amount(record?.min_order_amount),
});

export type Voucher = ReturnType<typeof voucherOf>;

/** Lists whose "all" is on travel as null, whatever was picked before. */
export function voucherBody(voucher: Voucher, to_store_id: string) {
  const {
    isPercentage,
    expiry_date,
    usage_limit,
    valid_products,
    valid_product_groups,
    valid_brands,
    valid_product_combos,
    valid_customers,
    valid_customer_types,
    ...values
  } = voucher;
  const unless = (all: number, chosen: Named[]) => (all ? null : idsOf(chosen));
  return {
    ...values,
    ...(!values.no_expiry && { expiry_date }),
    usage_limit: values.no_usage_limit ? null : usage_limit,
    valid_products: unless(values.valid_for_all_products, valid_products),
    valid_product_groups: unless(values.valid_for_all_products, valid_product_groups),
    valid_product_combos: unless(values.valid_for_all_product_combos, valid_product_combos),
    valid_customers: unless(values.valid_for_all_customers, valid_customers),
    valid_for_customer_types: unless(values.valid_for_all_customers, valid_customer_types),
    valid_brands: unless(values.valid_for_all_brands, valid_brands),
    discount_with: isPercentage ? 2 : 1,
    to_store_id,
  };
}
