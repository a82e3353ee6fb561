import type { DiscountVoucherRecord, Named } from '@/actions/ServiceFacade';
import { readNumber, toFlag } from '@/utils';
import { idsOf, NO_AMOUNT, periodOf } from '../discount';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789';

export const newCode = () =>
  Array.from({ length: 12 }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');

export const voucherOf = (record?: DiscountVoucherRecord) => ({
  code: record?.code ?? '',
  title: record?.title ?? '',
  ...periodOf(record),
  no_usage_limit: record ? toFlag(record.no_usage_limit) : 1,
  // None at all would be a voucher that nobody can use.
  usage_limit: readNumber(record?.usage_limit) || 1,
  daily_reset_usage: record ? toFlag(record.daily_reset_usage) : 1,
  show_in_pos: toFlag(record?.show_in_pos),
  show_in_online: toFlag(record?.show_in_online),
  once_per_customer: toFlag(record?.once_per_customer),
  use_dine_in: toFlag(record?.use_dine_in),
  use_delivery: toFlag(record?.use_delivery),
  use_take_away: toFlag(record?.use_take_away),
  use_reservation: toFlag(record?.use_reservation),
  valid_for_all_products: record ? toFlag(record.valid_for_all_products) : 1,
  valid_products: record?.valid_products ?? ([] as Named[]),
  valid_product_groups: record?.valid_product_groups ?? ([] as Named[]),
  valid_for_all_brands: record ? toFlag(record.valid_for_all_brands) : 1,
  valid_brands: record?.valid_brands ?? ([] as Named[]),
  valid_for_all_product_combos: record ? toFlag(record.valid_for_all_product_combos) : 1,
  valid_product_combos: record?.valid_product_combos ?? ([] as Named[]),
  valid_for_all_customers: record ? toFlag(record.valid_for_all_customers) : 1,
  valid_customers: record?.valid_customers ?? ([] as Named[]),
  valid_customer_types: record?.valid_customer_types ?? ([] as Named[]),
  isPercentage: record ? Number(record.discount_with) === 2 : true,
  discount_amount: record ? record.discount_amount : NO_AMOUNT,
  discount_percent: record ? record.discount_percent : NO_AMOUNT,
  max_discount_amount: record ? readNumber(record.max_discount_amount) : NO_AMOUNT,
  min_order_amount: record ? readNumber(record.min_order_amount) : NO_AMOUNT,
});

export type VoucherValues = ReturnType<typeof voucherOf>;

/** Lists whose "all" is on are sent as null, whatever was picked before. */
export function voucherBody(voucher: VoucherValues, to_store_id: string) {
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
