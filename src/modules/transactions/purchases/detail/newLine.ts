import type { DecimalValue, Goods, PurchaseRecord } from '@/actions/ServiceFacade';
import type { Flag, Id } from '@/state/records';
import { readNumber, roundMoney } from '@/utils';

/** A product search result, with one of its units if it has any. */
export type FoundGoods = Goods & {
  product_uom?: { id: Id; uom_name?: string; buy_price?: DecimalValue; sell_price?: DecimalValue } | null;
  last_buy_price?: DecimalValue | null;
  buy_price?: DecimalValue;
  sell_price_pos?: DecimalValue;
  is_product_from_franchisor?: Flag;
};

/** Default prices: the unit's if there is one, else the last buy price before the product's own. */
export function pricesOf({ product_uom, ...goods }: FoundGoods) {
  const last = Number(goods.last_buy_price);
  return {
    buyPrice: Number(product_uom?.buy_price ?? (last > 0 ? last : goods.buy_price)) || 0,
    sellPrice: Number(product_uom?.sell_price ?? goods.sell_price_pos) || 0,
  };
}

type Typed = { qty: number; buyPrice: number; sellPrice: number };

export const lineTotal = ({ qty, buyPrice }: Typed) => roundMoney(qty * buyPrice);

export const lineBody = (id: Id, { product_id, product_uom }: FoundGoods, typed: Typed) => ({
  id,
  price: String(typed.buyPrice),
  sell_price: String(typed.sellPrice),
  amount: String(lineTotal(typed)),
  product_ids: product_id,
  qty: typed.qty,
  product_uom_id: product_uom?.id,
});

export type PurchaseDiscount = { isPercent: boolean; discount: number };

/**
 * Request body of a purchase-level discount. A percentage is sent with its computed amount; an amount is at
 * most the subtotal, which may have shrunk since it was typed.
 */
export function discountBody({ isPercent, discount }: PurchaseDiscount, { subtotal }: PurchaseRecord) {
  const whole = readNumber(subtotal);
  if (!isPercent) return { has_discount: false, discount_amount: Math.min(discount, whole || discount) };
  return {
    has_discount: true,
    discount_amount: roundMoney((discount * whole) / 100),
    discount_percent: discount,
  };
}
