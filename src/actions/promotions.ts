import { readList, readOne, removeByPost, write } from '@/services/factories';
import type {
  PromotionBody,
  PromotionType,
  SalesDiscountBody,
  ScopeRow,
  VoucherBody,
} from './bodies/promotions';
import type { DecimalValue, Flag, Id } from '@/state/records';
import type { Named } from './products';

type Period = { active_date: string; no_expiry: Flag; expiry_date?: string | null };
type PeriodTexts = { factive_date?: string; fexpiry_date?: string };

/** An order-level discount in the web shop. */
export type SalesDiscountRecord = Period &
  PeriodTexts & {
    id: Id;
    min_order_amount: DecimalValue;
    /** 0 for a percentage. */
    discount_amount: DecimalValue;
    discount_percent: DecimalValue;
    valid_customer_types?: Named[];
    valid_for_brands?: Named[];
    fmin_order_amount?: string;
    fdiscount_amount?: string;
    fdiscount_percent?: string;
    /** Formatted; only for a percentage. */
    fdiscount?: string;
  };

export type DiscountVoucherRecord = Period &
  PeriodTexts & {
    id: Id;
    code: string;
    title: string;
    no_usage_limit: Flag;
    usage_limit?: DecimalValue | null;
    daily_reset_usage: Flag;
    show_in_pos: Flag;
    show_in_online: Flag;
    once_per_customer: Flag;
    use_dine_in: Flag;
    use_delivery: Flag;
    use_take_away: Flag;
    use_reservation: Flag;
    valid_for_all_products: Flag;
    valid_products?: Named[];
    valid_product_groups?: Named[];
    valid_for_all_brands: Flag;
    valid_brands?: Named[];
    valid_for_all_product_combos: Flag;
    valid_product_combos?: Named[];
    valid_for_all_customers: Flag;
    valid_customers?: Named[];
    valid_customer_types?: Named[];
    /** 1 is an amount, 2 a percentage. */
    discount_with: 1 | 2 | '1' | '2';
    discount_amount: DecimalValue;
    discount_percent: DecimalValue;
    max_discount_amount: DecimalValue;
    min_order_amount: DecimalValue;
    fdiscount_amount?: string;
    fdiscount_percent?: string;
    usage?: string | number;
  };

/** A POS promotion. */
export type PromotionRecord = Period &
  PeriodTexts & {
    id: Id;
    title: string;
    promo_type_id: PromotionType;
    /** 1 requires all listed items, 0 any one of them. */
    promo_is_buy_combination: Flag;
    promo_multipliable: Flag;
    promo_apply_line_item: Flag;
    /** One quantity for all listed items instead of one per row. */
    valid_for_all_products: Flag;
    promo_buy_qty: DecimalValue;
    discount_amount: DecimalValue;
    discount_percent: DecimalValue;
    max_discount_amount: DecimalValue;
    min_order_amount: DecimalValue;
    promo_start_time: string | null;
    promo_end_time: string | null;
    promo_valid_any_day: Flag;
    /** "mon,tue,wed" */
    promo_valid_days?: string | null;
    valid_for_all_customers: Flag;
    valid_customer_types?: Named[];
    valid_customers?: Named[];
    valid_products?: ScopeRow[];
    valid_product_groups?: ScopeRow[];
    valid_products_combos?: ScopeRow[];
    valid_brand?: ScopeRow[];
    free_products?: ScopeRow[];
    status_select_free_product?: Flag;
    max_can_use_free_product?: DecimalValue;
  };

export const GET_DISCOUNT_SALES_ACTION = readList<SalesDiscountRecord>('DISCOUNT_SALES');
export const GET_DISCOUNT_VOUCHER_ACTION = readList<DiscountVoucherRecord>('DISCOUNT_VOUCHER');
export const GET_PROMOTION_POS_ACTION = readList<PromotionRecord>('PROMOTION_POS');

/** These read from another store, given in the query. */
export const GET_DISCOUNT_SALE_FROM_ACTION = readList<SalesDiscountRecord>('DISCOUNT_SALES');
export const GET_DISCOUNT_VOUCHER_FROM_ACTION = readList<DiscountVoucherRecord>('DISCOUNT_VOUCHER');
export const GET_PROMOTION_POS_FROM_ACTION = readList<PromotionRecord>('PROMOTION_POS');

export const GET_COMBO_ACTION = readList<Named>('PRODUCT_COMBO');

const told = { fail: 'both' } as const;
export const GET_DISCOUNT_SALE_DETAIL_ACTION = readOne<SalesDiscountRecord>('DISCOUNT_SALES', told);
export const GET_DISCOUNT_VOUCHER_DETAIL_ACTION = readOne<DiscountVoucherRecord>('DISCOUNT_VOUCHER', told);
export const GET_PROMOTION_POS_DETAIL_ACTION = readOne<PromotionRecord>('PROMOTION_POS/detail', told);

const added = { done: 'success' } as const;
export const ADD_DISCOUNT_SALE_ACTION = write<unknown, SalesDiscountBody>('POST', 'DISCOUNT_SALES', added);
export const ADD_DISCOUNT_VOUCHER_ACTION = write<unknown, VoucherBody>('POST', 'DISCOUNT_VOUCHER', added);
export const ADD_PROMOTION_POS_ACTION = write<unknown, PromotionBody>('POST', 'PROMOTION_POS/store', added);

export const EDIT_DISCOUNT_SALE_ACTION = write<SalesDiscountRecord, SalesDiscountBody>(
  'PUT',
  'DISCOUNT_SALES',
  {
    done: 'modDiscount.successUpdateDiscSale',
  },
);
export const EDIT_DISCOUNT_VOUCHER_ACTION = write<DiscountVoucherRecord, VoucherBody>(
  'PUT',
  'DISCOUNT_VOUCHER',
  {
    done: 'modDiscount.successUpdateVoucher',
  },
);
export const EDIT_PROMOTION_POS_ACTION = write<PromotionRecord, PromotionBody>(
  'PUT',
  'PROMOTION_POS/update',
  {
    done: 'modDiscount.successUpdatePromo',
  },
);

export const DELETE_DISCOUNT_SALE_ACTION = removeByPost('DISCOUNT_SALES', {
  done: 'modDiscount.successDeleteDiscSale',
});
export const DELETE_DISCOUNT_VOUCHER_ACTION = removeByPost('DISCOUNT_VOUCHER', {
  done: 'modDiscount.successDeleteVoucher',
});
export const DELETE_PROMOTION_POS_ACTION = removeByPost('PROMOTION_POS/delete', {
  done: 'modDiscount.successDeletePromo',
});

export type DiscountKind = 'discount' | 'sales' | 'promotion';

/** Copies discounts from another store into the current one. */
export const CLONE_DISCOUNT_ALL_ACTION = write<
  unknown,
  { store_id?: Id; discount_id: string; type_voc: DiscountKind }
>('POST', 'CLONE_DISCOUNT_SALES', added);
