import type { Named, PromotionRecord, PromotionType, ScopeRow } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import type { Flag } from '@/state/records';
import { isAmountDiscount, isOn, readNumber, toFlag, tryParseInt } from '@/utils';
import { idsOf, NO_AMOUNT, percentError, periodOf, type Generation } from '../discount';
import { bodyRowOf, itemOf, scopeNames, scopes, type ScopeItem, type ScopeName } from './scopes';

export const TYPES: PromotionType[] = ['BX', 'DQ', 'DA', 'FI'];
export const DAYS = ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'] as const;
export type Day = (typeof DAYS)[number];

const ALL_DAY = { promo_start_time: '00:00', promo_end_time: '23:59' };
const STORED_ALL_DAY = { promo_start_time: '00:00:00', promo_end_time: '23:59:00' };

const hoursOf = ({ promo_start_time, promo_end_time }: PromotionRecord) => ({
  valid_24hours:
    promo_start_time === STORED_ALL_DAY.promo_start_time && promo_end_time === STORED_ALL_DAY.promo_end_time,
  promo_start_time: promo_start_time?.slice(0, 5) ?? '',
  promo_end_time: promo_end_time?.slice(0, 5) ?? '',
});

function daysOf({ promo_valid_any_day, promo_valid_days }: PromotionRecord) {
  if (promo_valid_any_day === 1) return { isAnyDay: true, days: [...DAYS] };
  const named = (promo_valid_days ?? '').split(',');
  return { isAnyDay: false, days: DAYS.filter((day) => named.includes(day)) };
}

type Kind = { promo_type_id: PromotionType; valid_for_all_products: Flag };

/** Whether `promo_buy_qty` applies; type DA always uses it. */
const hasOneQuantity = ({ promo_type_id, valid_for_all_products }: Kind) =>
  promo_type_id === 'DA' || valid_for_all_products === 1;

export const hasOwnQuantities = (kind: Kind, name: ScopeName) =>
  !('sharesQuantity' in scopes[name] && hasOneQuantity(kind));

const kindOf = (record?: PromotionRecord): Kind => ({
  promo_type_id: TYPES.find((type) => type === record?.promo_type_id) ?? 'DQ',
  valid_for_all_products: record ? toFlag(record.valid_for_all_products) : 1,
});

export const promotionOf = (record?: PromotionRecord) => ({
  title: record?.title ?? '',
  ...kindOf(record),
  promo_is_buy_combination: toFlag(record?.promo_is_buy_combination),
  promo_multipliable: toFlag(record?.promo_multipliable),
  promo_apply_line_item: toFlag(record?.promo_apply_line_item),
  promo_buy_qty: record && isOn(record.valid_for_all_products) ? readNumber(record.promo_buy_qty) : '1',
  isPercentage: !record || !isAmountDiscount(record),
  discount_amount: record ? readNumber(record.discount_amount) : NO_AMOUNT,
  discount_percent: record ? readNumber(record.discount_percent) : NO_AMOUNT,
  max_discount_amount: record ? readNumber(record.max_discount_amount) : NO_AMOUNT,
  min_order_amount: record ? readNumber(record.min_order_amount) : NO_AMOUNT,
  ...periodOf(record),
  ...(record ? hoursOf(record) : { ...ALL_DAY, valid_24hours: true }),
  ...(record ? daysOf(record) : { isAnyDay: true, days: [...DAYS] as Day[] }),
  valid_for_all_customers: record ? toFlag(record.valid_for_all_customers) : 1,
  valid_customer_types: record?.valid_customer_types ?? ([] as Named[]),
  valid_customers: record?.valid_customers ?? ([] as Named[]),
  ...(Object.fromEntries(
    scopeNames.map((name) => {
      const hasOwnQuantity = hasOwnQuantities(kindOf(record), name);
      return [name, (record?.[name] ?? []).map((row) => itemOf(row, scopes[name], hasOwnQuantity))];
    }),
  ) as Record<ScopeName, ScopeItem[]>),
  status_select_free_product: tryParseInt(record?.status_select_free_product) ? 1 : 0,
  max_can_use_free_product: tryParseInt(record?.status_select_free_product)
    ? String(tryParseInt(record?.max_can_use_free_product))
    : '1',
});

export type PromotionFormValues = ReturnType<typeof promotionOf>;

/** Without a day, the "All" chip was pressed. */
export function toggleDay({ isAnyDay, days }: Pick<PromotionFormValues, 'isAnyDay' | 'days'>, day?: Day) {
  if (!day) return { isAnyDay: !isAnyDay, days: isAnyDay ? [] : [...DAYS] };
  const isOn = days.includes(day);
  return { isAnyDay: false, days: DAYS.filter((one) => (one === day ? !isOn : days.includes(one))) };
}

/** Checks the visible quantities that were typed; a stored row may have none. */
export function quantityError(promotion: PromotionFormValues, changes: Partial<PromotionFormValues>) {
  const rows = scopeNames.flatMap((name) => (hasOwnQuantities(promotion, name) ? promotion[name] : []));
  const typed = rows.map(({ qty }) => qty);
  if (promotion.promo_type_id !== 'DA' && promotion.valid_for_all_products) typed.push(changes.promo_buy_qty);
  const isRefused = typed.some((qty) => qty !== undefined && readNumber(qty) <= 0);
  return isRefused ? language.modGlobal.notInputQtyYet : undefined;
}

type Way = { generation: Generation; isNew: boolean };

export function promotionError(promotion: PromotionFormValues, { generation, isNew }: Way) {
  if (!promotion.title.trim()) return language.promotions.noTitle;
  const wrong = promotion.promo_type_id === 'BX' ? undefined : percentError(promotion);
  // In the classic editor, clearing all days is how a promotion is paused.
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

function scopesOf(promotion: PromotionFormValues, { generation }: Way) {
  const lists: Record<string, ScopeRow[]> = {};
  for (const name of scopeNames) {
    const scope = scopes[name];
    const options = {
      hasOwnQuantity: hasOwnQuantities(promotion, name),
      namesStored: generation === 'classic' && name === 'valid_products',
    };
    const rows = promotion[name].map((item) => bodyRowOf(item, scope, options));
    if (rows.length) lists[scope.list] = rows;
  }
  return lists;
}

function timesOf(promotion: PromotionFormValues, { generation, isNew }: Way) {
  const { valid_24hours, promo_start_time, promo_end_time } = promotion;
  // The classic body has no `active24h`, so its times must say "all day".
  if (valid_24hours && generation === 'classic') return ALL_DAY;
  return valid_24hours && !isNew ? STORED_ALL_DAY : { promo_start_time, promo_end_time };
}

function newEditorFieldsOf(promotion: PromotionFormValues, { isNew }: Way) {
  const { status_select_free_product, max_can_use_free_product } = promotion;
  return {
    active24h: toFlag(promotion.valid_24hours),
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
    ...timesOf(promotion, way),
    to_store_id,
    promo_valid_any_day: isAnyDay || days.length === DAYS.length ? 1 : 0,
    ...(days.length > 0 && { promo_valid_days: DAYS.filter((day) => days.includes(day)).join(',') }),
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
    ...(way.generation === 'new' && newEditorFieldsOf(promotion, way)),
  };
}
