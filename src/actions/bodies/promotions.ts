/*
 * Types what is sent to save sales discounts, vouchers and promotions. All three share a period
 * and the discount amounts, and each adds its own limits on stores, products and customers. Most
 * of those limits pair a "for all" flag with a list of ids, and the two have to agree, which the
 * types can't check.
 */
import type { DecimalValue, Flag, Id } from '@/state/records';

/** "Buy X get Y", a discount by quantity or by amount, or a free item. */
export type PromotionType = 'BX' | 'DQ' | 'DA' | 'FI';

/** A required or free item. Unknown fields are sent back unchanged. */
export type ScopeRow = { id?: Id; name?: string; qty?: DecimalValue | null; [more: string]: unknown };

/**
 * `expiry_date` is optional, so a period without an end can be sent with just `no_expiry` and the
 * start.
 */
type Period = { active_date: string; no_expiry?: number; expiry_date?: string };
type Discount = {
  discount_amount: DecimalValue;
  discount_percent: DecimalValue;
  min_order_amount: DecimalValue;
};

/** Ids joined by commas. */
type IdList = string;

export type SalesDiscountBody = Period &
  Discount & { to_store_id?: IdList; valid_customer_types: IdList; valid_for_brands: IdList };

export type VoucherBody = Period &
  Discount & {
    to_store_id: IdList;
    code: string;
    title: string;
    discount_with: number;
    max_discount_amount: DecimalValue;
    no_usage_limit: Flag;
    /**
     * Must be present; null stands for no number, so it goes with `no_usage_limit`.
     */
    usage_limit: number | null;
    daily_reset_usage: Flag;
    once_per_customer: Flag;
    show_in_pos: Flag;
    show_in_online: Flag;
    use_dine_in: Flag;
    use_delivery: Flag;
    use_take_away: Flag;
    use_reservation: Flag;
    valid_for_all_products: Flag;
    /**
     * The key is required even when no products are chosen, in which case it is null.
     */
    valid_products: IdList | null;
    valid_product_groups: IdList | null;
    valid_for_all_brands: Flag;
    valid_brands: IdList | null;
    valid_for_all_product_combos: Flag;
    valid_product_combos: IdList | null;
    valid_for_all_customers: Flag;
    valid_customers: IdList | null;
    valid_for_customer_types: IdList | null;
  };

type ScopeList =
  'free_product_id' | 'buy_product' | 'buy_product_group_id' | 'buy_product_combo_id' | 'buy_brand_id';
/**
 * Builds keys such as `group-promo_buy_product`. The hyphen means that they have to be quoted and
 * read with brackets.
 */
type Scopes = Partial<Record<`group-promo_${ScopeList}`, ScopeRow[]>>;

/**
 * Here the discount fields are optional, since a promotion that gives a free item has no need of
 * them.
 */
export type PromotionBody = Period &
  Scopes &
  Partial<Discount> & {
    to_store_id: IdList;
    title: string;
    promo_type_id: PromotionType;
    promo_is_buy_combination: Flag;
    promo_multipliable: Flag;
    promo_apply_line_item?: Flag;
    promo_buy_qty?: DecimalValue;
    max_discount_amount?: DecimalValue;
    promo_start_time: string;
    promo_end_time: string;
    active24h?: Flag;
    promo_valid_any_day: number;
    promo_valid_days?: string;
    valid_for_all_products: number;
    valid_for_all_customers: Flag;
    valid_for_customers?: IdList;
    valid_for_customer_types?: IdList;
    status_select_free_product?: number;
    max_can_use_free_product?: DecimalValue;
  };
