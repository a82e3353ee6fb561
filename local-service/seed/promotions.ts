/*
 * Seeds vouchers, discounts by order amount and point-of-sale promotions from short lists. All
 * three take their validity dates from one helper, relative to the current time, and vouchers and
 * promotions also share a set of fields that opens them to all products and customers. Customer
 * types and products have to be seeded first, because a discount refers to a type and some
 * promotions name goods.
 */
import type { DomainSeed } from '../engine/database';
import { addDays, toDate } from '../engine/dates';
import type { Row } from '../engine/types';

/**
 * Code, title, percent and amount. Each voucher uses one of the two figures and leaves the other
 * 0, and discount_with follows from that: HEMAT15 has an amount and gets 1, PAGI10 has a
 * percentage and gets 2.
 */
const VOUCHERS: [string, string, number, number][] = [
  ['PAGI10', 'Ngopi Pagi', 10, 0],
  ['HEMAT15', 'Potongan Lima Belas Ribu', 0, 15_000],
  ['ULTAH', 'Spesial Ulang Tahun', 20, 0],
  ['TEMAN', 'Ajak Teman', 0, 10_000],
  ['AKHIRPEKAN', 'Akhir Pekan', 12, 0],
  ['GAJIAN', 'Promo Gajian', 15, 0],
];
/**
 * Title and type. The type decides the discount, minimum order and free goods below, and the title
 * is never read for them. The last entry gets its hours from 15:00 to 17:00 by its index, so it
 * has to stay in fifth place.
 */
const PROMOS: [string, string][] = [
  ['Beli 2 gratis 1 croissant', 'BX'],
  ['Diskon 10% untuk 3 minuman', 'DQ'],
  ['Potongan belanja Rp 100.000', 'DA'],
  ['Gratis kue untuk belanja Rp 150.000', 'FI'],
  ['Happy hour sore', 'DQ'],
];

const everywhere = {
  valid_for_all_products: 1,
  valid_for_all_customers: 1,
  valid_for_all_brands: 1,
  valid_for_all_product_combos: 1,
  valid_products: [],
  valid_product_groups: [],
  valid_brands: [],
  valid_product_combos: [],
  valid_customers: [],
  valid_customer_types: [],
};

/**
 * Indexes 0, 3, 6 and so on have an end date, the others run on. Index 0 lasts from 20 days ago to
 * 25 days ahead; index 1 began 29 days ago and has no end.
 */
const period = (now: Date, index: number): Row =>
  index % 3
    ? { active_date: toDate(addDays(now, -30 + index)), no_expiry: 1, expiry_date: null }
    : { active_date: toDate(addDays(now, -20)), no_expiry: 0, expiry_date: toDate(addDays(now, 25 + index)) };

/**
 * Gives a list with the first matching product, or an empty list if no name matches, so a store
 * without such goods still gets the promotion.
 */
const goods = (products: Row[], wanted: RegExp, qty: number) =>
  products
    .filter(({ name }) => wanted.test(name))
    .slice(0, 1)
    .map(({ id, name }) => ({ id, name, qty }));

export const promotions: DomainSeed = {
  store: {
    // Usage falls from 42 for the first voucher to 7 for the last. Every other one has a limit of
    // 100, which the first would pass if the list grew to 15 entries.
    discountvoucher: ({ now }) =>
      VOUCHERS.map(([code, title, discount_percent, discount_amount], index) => ({
        code,
        title,
        ...period(now, index),
        no_usage_limit: index % 2,
        usage_limit: index % 2 ? null : 100,
        usage: 7 * (VOUCHERS.length - index),
        daily_reset_usage: 0,
        show_in_pos: 1,
        show_in_online: 1,
        once_per_customer: 0,
        use_dine_in: 1,
        use_delivery: 1,
        use_take_away: 1,
        use_reservation: 0,
        ...everywhere,
        discount_with: discount_amount ? 1 : 2,
        discount_amount,
        discount_percent,
        max_discount_amount: 50_000,
        min_order_amount: 25_000,
      })),
    // The first discount is tied to the second customer type, so at least two types must exist, or
    // reading the id throws.
    discountsales: ({ now, rows }) =>
      [
        [5, 0, 100_000],
        [0, 20_000, 200_000],
        [10, 0, 350_000],
      ].map(([discount_percent, discount_amount, min_order_amount], index) => ({
        ...period(now, index),
        min_order_amount,
        discount_amount,
        discount_percent,
        valid_customer_types: index ? [] : [rows('customertype')[1]!.id],
        valid_for_brands: [],
      })),
    'promosi-pos': ({ now, rows }) =>
      PROMOS.map(([title, promo_type_id], index) => ({
        title,
        promo_type_id,
        ...period(now, index),
        promo_is_buy_combination: 0,
        promo_multipliable: 1,
        promo_apply_line_item: 0,
        ...everywhere,
        promo_buy_qty: 2,
        discount_amount: promo_type_id === 'DA' ? 10_000 : 0,
        discount_percent: promo_type_id === 'DQ' ? 10 : 0,
        max_discount_amount: 50_000,
        min_order_amount: { DA: 100_000, FI: 150_000 }[promo_type_id] ?? 0,
        promo_start_time: index === 4 ? '15:00:00' : '07:00:00',
        promo_end_time: index === 4 ? '17:00:00' : '21:00:00',
        promo_valid_any_day: 1,
        promo_valid_days: 'mon,tue,wed,thu,fri,sat,sun',
        scopes: {
          ...(promo_type_id === 'BX' && { valid_products: goods(rows('product'), /latte/i, 2) }),
          ...('BX FI'.includes(promo_type_id) && {
            free_products: goods(rows('product'), /croissant|cake/i, 1),
          }),
        },
        status_select_free_product: 0,
        max_can_use_free_product: 0,
      })),
  },
};
