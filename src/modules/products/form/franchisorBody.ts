import type { ProductBody, VariantBody } from '@/actions/ServiceFacade';
import { outletPrices } from '../shared/outletPrices';
import { formatWithLocale, isOn } from '@/utils';

const variantEntry = (variant: VariantBody, hasStock: boolean) => ({
  name: variant.name,
  unit: '',
  sku: variant.sku,
  buy_price: variant.buy_price,
  market_price: '',
  sell_price: '0',
  sell_price_pos: '0',
  stock_qty: hasStock ? (variant.stock_qty ?? '') : '',
  sell_price_branch: variant.sell_to_branch,
  ...outletPrices(variant),
});

/** Price levels are sent on the product, or on its variants if it has any. */
export function franchisorBody(product: ProductBody, variants: VariantBody[]) {
  const { must_buy, sell_to_branch, ...ownLevels } = product.product_franchisor ?? {};
  return {
    product: {
      ...product,
      product_franchisor: {
        publish: 0 as const,
        publish_date: formatWithLocale(new Date(), 'dd-MM-yyyy'),
        must_buy,
        sell_to_branch,
        ...(variants.length === 0 && ownLevels),
      },
    },
    loyaltyPoint: false,
    variant: variants.map((variant) => variantEntry(variant, isOn(product.track_inventory))),
  };
}
