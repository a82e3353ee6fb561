import { useRef } from 'react';
import {
  POST_PRODUCT_UNIT_PRICE_ACTION,
  type ProductUnitRecord,
  type UnitPrices,
} from '@/actions/ServiceFacade';
import { useOpenProduct } from '@/components/products/useOpenProduct';
import { pinStore } from '@/services/storeScope';
import { isOn, wait } from '@/utils';

/** The press that ended the typing may be the one on save: the busy overlay must not swallow it. */
const AFTER_PRESS = 200;

/** The prices that the service works out from how many base units a unit holds. */
export function useUnitPrices(
  unit: ProductUnitRecord | undefined,
  onAnswer: (prices: UnitPrices | null) => void,
) {
  const { product } = useOpenProduct();
  const hasVariant = isOn(product.has_variant);
  const asked = useRef<Promise<UnitPrices | null>>(undefined);

  async function request(converter: number | string) {
    const inStore = pinStore();
    await wait(AFTER_PRESS);
    const { status, data } = await inStore(() =>
      POST_PRODUCT_UNIT_PRICE_ACTION(
        {
          product_id: product.id,
          converter,
          ...(unit && hasVariant && { product_variant_id: unit.product_variant_id }),
        },
        !unit && !hasVariant,
      ),
    );
    const prices = status
      ? { buy_price: data.buy_price, sell_price: data.sell_price, sell_price_pos: data.sell_price_pos }
      : null;
    onAnswer(prices);
    return prices;
  }

  return {
    ask(converter: number | string) {
      const mine = request(converter).finally(() => {
        if (asked.current === mine) asked.current = undefined;
      });
      asked.current = mine;
    },
    /** Prices that are still on their way, for a save that must not miss them; null when they don't come. */
    late: async () => asked.current,
  };
}
