import type { Named, PromotionRecord, PromotionType, ScopeRow } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { formatWithLocale, isOn, tryParseInt } from '@/utils';
import { amount, flag, idsOf, percentFault, periodOf } from '../discount';
import { namedRow, scopeNames, scopes, withoutQuantity, withOwnQuantity, type ScopeName } from './scopes';

export const TYPES: PromotionType[] = ['BX', 'DQ', 'DA', 'FI'];
export const DAYS = ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'] as const;
export type Day = (typeof DAYS)[number];

/** The editor that app stores carry, and the one that is to follow it. */
export type Generation = 'classic' | 'new';

const ALL_DAY = { promo_start_time: '00:00', promo_end_time: '23:59' };
const OPENING_HOURS = { promo_start_time: '08:00', promo_end_time: '21:00' };

const minutes = (time: string) => formatWithLocale(`2000-01-01 ${time}`, 'HH:mm');

function daysOf({ promo_valid_any_day, promo_valid_days }: PromotionRecord) {
  if (promo_valid_any_day === 1) return { isAnyDay: true, days: [...DAYS] };
  const named = (promo_valid_days ?? '').split(',');
  return { isAnyDay: false, days: DAYS.filter((day) => named.includes(day)) };
}

/** A promotion as its editor holds it; without a record, a new one. */
export const promotionOf = (record?: PromotionRecord) => ({
  title: record?.title ?? '',
  promo_type_id: TYPES.find((type) => type === record?.promo_type_id) ?? ('DQ' as PromotionType),
  promo_is_buy_combination: flag(record?.promo_is_buy_combination),
  promo_multipliable: flag(record?.promo_multipliable),
  promo_apply_line_item: flag(record?.promo_apply_line_item),
  valid_for_all_products: record ? flag(record.valid_for_all_products) : 1,
  promo_buy_qty: record && isOn(record.valid_for_all_products) ? amount(record.promo_buy_qty) : 1,
  isPercentage: tryParseInt(record?.discount_amount) === 0,
  discount_amount: amount(record?.discount_amount),
  discount_percent: amount(record?.discount_percent),
  max_discount_amount: amount(record?.max_discount_amount),
  min_order_amount: amount(record?.min_order_amount),
  ...periodOf(record),
  ...(record
    ? {
        promo_start_time: minutes(record.promo_start_time),
        promo_end_time: minutes(record.promo_end_time),
        ...daysOf(record),
      }
    : { ...ALL_DAY, isAnyDay: true, days: [...DAYS] as Day[] }),
  valid_for_all_customers: record ? flag(record.valid_for_all_customers) : 1,
  valid_customer_types: record?.valid_customer_types ?? ([] as Named[]),
  valid_customers: record?.valid_customers ?? ([] as Named[]),
  ...(Object.fromEntries(scopeNames.map((name) => [name, record?.[name] ?? []])) as Record<
    ScopeName,
    ScopeRow[]
  >),
  status_select_free_product: tryParseInt(record?.status_select_free_product) ? 1 : 0,
  max_can_use_free_product: tryParseInt(record?.status_select_free_product)
    ? tryParseInt(record?.max_can_use_free_product)
    : 1,
});

export type PromotionFormValues = ReturnType<typeof promotionOf>;

export const isAllDay = ({ promo_start_time, promo_end_time }: PromotionFormValues) =>
  promo_start_time === ALL_DAY.promo_start_time && promo_end_time === ALL_DAY.promo_end_time;

/** Whether one quantity holds for all that must be bought; a discount by amount knows no other way. */
export const hasOneQuantity = ({ promo_type_id, valid_for_all_products }: PromotionFormValues) =>
  promo_type_id === 'DA' || valid_for_all_products === 1;

export const hoursOf = (isWhole: boolean) => (isWhole ? ALL_DAY : OPENING_HOURS);

/** All days together turn over at once; one that is pressed ends "every day". */
export function pressDay({ isAnyDay, days }: Pick<PromotionFormValues, 'isAnyDay' | 'days'>, day?: Day) {
  if (!day) return { isAnyDay: !isAnyDay, days: isAnyDay ? [] : [...DAYS] };
  const isOn = days.includes(day);
  return { isAnyDay: false, days: DAYS.filter((one) => (one === day ? !isOn : days.includes(one))) };
}

type Way = { generation: Generation; isNew: boolean };

export function promotionFault(promotion: PromotionFormValues, { generation, isNew }: Way) {
  const wrong = promotion.promo_type_id === 'BX' ? undefined : percentFault(promotion);
  // A promotion of the classic editor is put to rest by taking all its days away.
  const needsDay = generation === 'new' || isNew;
  return wrong ?? (needsDay && !promotion.days.length ? language.modDiscount.selectValidDay : undefined);
}

function discountOf(promotion: PromotionFormValues) {
  const { promo_type_id: type, isPercentage, max_discount_amount, min_order_amount } = promotion;
  return {
    ...(type !== 'BX' && {
      discount_amount: isPercentage ? '' : promotion.discount_amount,
      discount_percent: isPercentage ? promotion.discount_percent : '',
      max_discount_amount,
    }),
    ...((type === 'DA' || type === 'FI') && { min_order_amount }),
    ...(type === 'DQ' && { promo_apply_line_item: promotion.promo_apply_line_item }),
  };
}

function scopesOf(promotion: PromotionFormValues, { generation, isNew }: Way) {
  const lists: Record<string, ScopeRow[]> = {};
  for (const name of scopeNames) {
    const scope = scopes[name];
    const sharesQuantity = 'sharesQuantity' in scope && hasOneQuantity(promotion);
    const isRenamed = generation === 'classic' && !isNew && name === 'valid_products';
    const rows = promotion[name]
      .map((row) => (sharesQuantity ? withoutQuantity(row, scope) : withOwnQuantity(row, scope)))
      .map((row) => (isRenamed ? namedRow(row, scope) : row));
    if (rows.length) lists[scope.list] = rows;
  }
  return lists;
}

/** What the new editor sends beside the classic one. */
function moreOf(promotion: PromotionFormValues, { isNew }: Way) {
  const { status_select_free_product, max_can_use_free_product } = promotion;
  const isWhole = isAllDay(promotion);
  return {
    ...(isWhole && !isNew && { promo_start_time: '00:00:00', promo_end_time: '23:59:00' }),
    active24h: isWhole ? 1 : 0,
    max_can_use_free_product: status_select_free_product ? max_can_use_free_product : 0,
    ...(!isNew && { status_select_free_product }),
  };
}

export function promotionBody(promotion: PromotionFormValues, to_store_id: string, way: Way) {
  const { promo_type_id, days, isAnyDay, no_expiry, valid_for_all_customers } = promotion;
  const isByAmount = promo_type_id === 'DA';
  const valid_for_all_products = hasOneQuantity(promotion) ? 1 : 0;
  return {
    title: promotion.title,
    promo_type_id,
    promo_is_buy_combination: promotion.promo_is_buy_combination,
    promo_multipliable: promotion.promo_multipliable,
    active_date: promotion.active_date,
    promo_start_time: promotion.promo_start_time,
    promo_end_time: promotion.promo_end_time,
    to_store_id,
    promo_valid_any_day: isAnyDay || days.length === DAYS.length ? 1 : 0,
    ...(days.length > 0 && { promo_valid_days: days.join(',') }),
    ...scopesOf(promotion, way),
    valid_for_all_products,
    ...(valid_for_all_products && { promo_buy_qty: isByAmount ? 1 : promotion.promo_buy_qty }),
    no_expiry,
    ...(!no_expiry && { expiry_date: promotion.expiry_date }),
    valid_for_all_customers,
    ...(!valid_for_all_customers && {
      valid_for_customers: idsOf(promotion.valid_customers),
      valid_for_customer_types: idsOf(promotion.valid_customer_types),
    }),
    ...discountOf(promotion),
    ...(way.generation === 'new' && moreOf(promotion, way)),
  };
}
