import type { PriceLevelsBody, ProductFranchisor } from '@/actions/ServiceFacade';
import { toMoney } from '@/utils/money';
import { isOn } from '@/utils/values';

export const PRICE_LEVELS = [1, 2, 3, 4, 5] as const;
export type PriceLevel = (typeof PRICE_LEVELS)[number];

/** The outlets' price range. It starts at 0 if a level isn't set, since outlets of that level lack a price. */
export function levelRange(prices?: ProductFranchisor | null) {
  const levels = PRICE_LEVELS.map((level) => Number(prices?.[`sell_price_level_${level}`]) || 0);
  return `${toMoney(Math.min(...levels))} - ${toMoney(Math.max(...levels))}`;
}

/** The request fields for a variant's prices at each outlet level of a franchisor. */
export function outletPrices(variant: PriceLevelsBody) {
  const { same_sell_price_online: same } = variant;
  // What a stored variant lacks isn't sent.
  const sameOnline = { same_sell_price_online: same === undefined ? undefined : isOn(same) };
  const price = (level: PriceLevel) => variant[`sell_price_level_${level}`];
  const known = PRICE_LEVELS.filter((level) => price(level) !== undefined);
  return {
    sell_price_outlet: known.map((id) => ({ id, name: `Harga Level ${id}`, price: price(id) })),
    product_franchisor: {
      ...Object.fromEntries(known.map((level) => [`sell_price_level_${level}`, price(level)])),
      ...sameOnline,
    },
    ...sameOnline,
  };
}
