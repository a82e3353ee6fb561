import { isOn } from '@/utils/values';

export const PRICE_LEVELS = [1, 2, 3, 4, 5] as const;
export type PriceLevel = (typeof PRICE_LEVELS)[number];

/** What the outlets of a franchisor sell a variant for, by their level, as the service takes it. */
export function outletPrices(variant: { [field: string]: unknown }) {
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
