import type { DecimalValue, Goods, PurchaseRecord } from '@/actions/ServiceFacade';
import type { Flag, Id } from '@/state/records';
import { roundMoney } from '@/utils';

/** A product as the search finds it, in one of its units where it has some. */
export type FoundGoods = Goods & {
  product_uom?: { id: Id; uom_name?: string; buy_price?: DecimalValue; sell_price?: DecimalValue } | null;
  last_buy_price?: DecimalValue | null;
  buy_price?: DecimalValue;
  sell_price_pos?: DecimalValue;
  is_product_from_franchisor?: Flag;
};

/** What a product cost last time, and what it is sold for. */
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

/** Off the whole purchase: an amount, or a percentage with the amount that it comes to. */
export const discountBody = ({ subtotal }: PurchaseRecord, isPercent: boolean, discount: number) =>
  isPercent
    ? {
        has_discount: true,
        discount_amount: roundMoney((discount * Number(subtotal ?? 0)) / 100),
        discount_percent: discount,
      }
    : { has_discount: false, discount_amount: discount };
