import { useRef } from 'react';
import {
  POST_PRODUCT_UNIT_PRICE_ACTION,
  type ProductRecord,
  type ProductUnitRecord,
  type UnitPrices,
} from '@/actions/ServiceFacade';
import { pinStore } from '@/services/pinStore';
import { isOn, wait } from '@/utils';

/** The press that blurred the converter may be the one on Save: the busy overlay must not swallow it. */
const AFTER_PRESS = 200;

/** The prices that the service suggests for a converter. `onResponse` gets null after a failure. */
export function useUnitPrices(
  product: ProductRecord,
  unit: ProductUnitRecord | undefined,
  onResponse: (prices: UnitPrices | null) => void,
) {
  const hasVariant = isOn(product.has_variant);
  const pending = useRef<Promise<UnitPrices | null>>(undefined);
  const latest = useRef<{ converter: number; hasFailed: boolean }>(undefined);

  async function request(converter: number | string) {
    const inStore = pinStore();
    const attempt = { converter: Number(converter), hasFailed: false };
    latest.current = attempt;
    await wait(AFTER_PRESS);
    const { status, data } = await inStore(() =>
      POST_PRODUCT_UNIT_PRICE_ACTION({
        product_id: product.id,
        converter,
        ...(unit && hasVariant && { product_variant_id: unit.product_variant_id }),
      }),
    );
    const prices =
      status && data
        ? { buy_price: data.buy_price, sell_price: data.sell_price, sell_price_pos: data.sell_price_pos }
        : null;
    attempt.hasFailed = !prices;
    onResponse(prices);
    return prices;
  }

  function suggest(converter: number | string) {
    const mine = request(converter).finally(() => {
      if (pending.current === mine) pending.current = undefined;
    });
    pending.current = mine;
  }

  return {
    suggest,
    /** Skips the converter that the prices are already for, so that typed prices stay. */
    suggestIfChanged(converter: number, storedConverter: number) {
      const last = latest.current ?? { converter: storedConverter, hasFailed: false };
      if (last.hasFailed || last.converter !== converter) suggest(converter);
    },
    retryIfFailed() {
      if (latest.current?.hasFailed) suggest(latest.current.converter);
    },
    /** The in-flight suggestion, which a save must await; null if it fails. */
    pending: async () => pending.current,
  };
}
