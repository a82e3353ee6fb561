import type { PriceLevelsBody } from '@/actions/bodies/products';
import type { ProductFranchisor } from '@/actions/products';
import { toMoney } from '@/utils/money';
import { isOn } from '@/utils/values';

export const PRICE_LEVELS = [1, 2, 3, 4, 5] as const;
export type PriceLevel = (typeof PRICE_LEVELS)[number];

/** From the lowest to the highest price of the outlets; a level that is not set counts as 0. */
export function levelRange(prices?: ProductFranchisor | null) {
  const levels = PRICE_LEVELS.map((level) => Number(prices?.[`sell_price_level_${level}`]) || 0);
  return `${toMoney(Math.min(...levels), 0)} - ${toMoney(Math.max(...levels), 0)}`;
}

/** What the outlets of a franchisor sell a variant for, by their level, as the service takes it. */
export function outletPrices(variant: PriceLevelsBody) {
  const sameOnline = { same_sell_price_online: isOn(variant.same_sell_price_online) };
  const price = (level: PriceLevel) => variant[`sell_price_level_${level}`];
  return {
    sell_price_outlet: PRICE_LEVELS.map((id) => ({ id, name: `Harga Level ${id}`, price: price(id) })),
    product_franchisor: {
      ...Object.fromEntries(PRICE_LEVELS.map((level) => [`sell_price_level_${level}`, price(level)])),
      ...sameOnline,
    },
    ...sameOnline,
  };
}
