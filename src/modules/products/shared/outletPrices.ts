import type { PriceLevelsBody, ProductFranchisor } from '@/actions/ServiceFacade';
import { toMoney } from '@/utils/money';
import { isOn } from '@/utils/values';

export const PRICE_LEVELS = [1, 2, 3, 4, 5] as const;
export type PriceLevel = (typeof PRICE_LEVELS)[number];

/** The outlets' price range, without the levels that aren't set. */
export function levelRange(prices?: ProductFranchisor | null) {
  const set = PRICE_LEVELS.flatMap((level) => Number(prices?.[`sell_price_level_${level}`]) || []);
  const levels = set.length > 0 ? set : [0];
  return `${toMoney(Math.min(...levels))} - ${toMoney(Math.max(...levels))}`;
}

/** The request fields for a variant's prices at each outlet level of a franchisor. */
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
