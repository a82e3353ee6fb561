import type { CustomerTypeRecord, LoyaltyRuleRecord } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { isAmountDiscount, readNumber, toFlag, tryParseInt } from '@/utils';

/** A redeem amount other than 0 takes precedence over the percentage. */
export const rulesOf = (record: Partial<LoyaltyRuleRecord> = {}) => ({
  with_lpoint: toFlag(record.with_lpoint),
  lpoint_redeem_point: record.lpoint_redeem_point ?? 0,
  lpoint_redeem_amount: readNumber(record.lpoint_redeem_amount),
  lpoint_redeem_discount_pct: String(record.lpoint_redeem_discount_pct ?? '0'),
  isPercentage: readNumber(record.lpoint_redeem_amount) === 0,
  valid_all_customer_types: toFlag(record.valid_all_customer_types),
  valid_customer_types: (record.valid_customer_types ?? []) as CustomerTypeRecord[],
  lpoint_earn_by_order_amount: toFlag(record.lpoint_earn_by_order_amount),
  lpoint_earn_points: readNumber(record.lpoint_earn_points),
  lpoint_earn_spend_amount: readNumber(record.lpoint_earn_spend_amount),
  lpoint_earn_multipliable: record.lpoint_earn_multipliable === 1 ? 1 : 0,
});

export type LoyaltyRules = ReturnType<typeof rulesOf>;

export function rulesBody(rules: LoyaltyRules) {
  const { valid_customer_types, lpoint_earn_by_order_amount, valid_all_customer_types } = rules;
  const amount = rules.isPercentage ? 0 : rules.lpoint_redeem_amount;
  return {
    with_lpoint: rules.with_lpoint,
    lpoint_redeem_amount: String(amount),
    lpoint_redeem_point: rules.lpoint_redeem_point,
    valid_all_customer_types,
    // Without an amount, a left-over percentage would count.
    lpoint_redeem_discount_pct: rules.isPercentage || amount ? rules.lpoint_redeem_discount_pct : '0',
    lpoint_earn_by_order_amount,
    ...(lpoint_earn_by_order_amount && {
      lpoint_earn_points: rules.lpoint_earn_points,
      lpoint_earn_multipliable: rules.lpoint_earn_multipliable,
      lpoint_earn_spend_amount: rules.lpoint_earn_spend_amount,
    }),
    ...(!valid_all_customer_types &&
      valid_customer_types.length > 0 && {
        valid_customer_types: valid_customer_types.map(({ id }) => id).join(','),
      }),
  };
}

/** The 100% cap applies only to stores without rewards. */
export function rulesError(rules: LoyaltyRules, hasRewards: boolean) {
  const percentage = readNumber(rules.lpoint_redeem_discount_pct);
  if (rules.isPercentage && percentage > 100 && !hasRewards) return language.maxDiscount100;
  if (!rules.with_lpoint) return undefined;
  const worth = rules.isPercentage ? percentage : rules.lpoint_redeem_amount;
  if (worth > 0 && readNumber(rules.lpoint_redeem_point) < 1) return language.loyalty.noPoints;
  // An empty list isn't sent, so the types that were removed would go on collecting points.
  const hasNobody = !rules.valid_all_customer_types && !rules.valid_customer_types.length;
  return hasNobody ? language.modGlobal.selectCustomerType : undefined;
}

type Discount = { discount_amount?: unknown; discount_rate?: unknown };

export const isAmountReward = ({ discount_amount, discount_rate }: Discount) =>
  isAmountDiscount({ discount_amount, discount_percent: discount_rate });

export const rewardOf = (record: Record<string, unknown> = {}) => ({
  redeemed_points: tryParseInt(record.redeemed_points),
  discount_rate: readNumber(record.discount_rate),
  discount_amount: readNumber(record.discount_amount),
  max_discount_amount: readNumber(record.max_discount_amount),
  isPercentage: 'id' in record && !isAmountReward(record),
  product: record.merge_product_id
    ? { id: record.merge_product_id as string | number, name: String(record.product_name ?? '') }
    : undefined,
  qty: readNumber(record.qty) || 1,
});

export type Reward = ReturnType<typeof rewardOf>;

export function rewardError(type: 'D' | 'P', reward: Reward) {
  const { redeemed_points, isPercentage, discount_rate, discount_amount, product } = reward;
  if (redeemed_points < 1) return language.loyalty.noPoints;
  if (type === 'P') return product ? undefined : language.modGlobal.chooseProduct;
  if (!(isPercentage ? discount_rate : discount_amount)) return language.loyalty.noDiscount;
  // Decimals don't count.
  return isPercentage && discount_rate >= 101 ? language.modSetting.maxDisc100 : undefined;
}

export function rewardBody(type: 'D' | 'P', reward: Reward) {
  const { redeemed_points, isPercentage, max_discount_amount, product, qty } = reward;
  // A left-over rate would turn an amount below 1 into a percentage.
  const discount_rate = isPercentage ? reward.discount_rate : 0;
  const discount_amount = isPercentage ? 0 : reward.discount_amount;
  return type === 'D'
    ? { type, discount_rate, discount_amount, redeemed_points, max_discount_amount }
    : { type, redeemed_points, ...(product && { product_id: product.id }), qty };
}
