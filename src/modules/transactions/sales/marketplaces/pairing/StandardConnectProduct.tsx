/*
 * Pairing screen for the markets that share the StandardMarket API. The order and line come from
 * the route, and `readProduct` may replace the line's price and stock with current ones.
 * PairProduct then searches the store's products and passes the chosen candidate to
 * `market.api.pair`, with a notice where the stocks differ.
 */
import type { MarketplaceLine, MarketplaceOrder } from '@/actions/ServiceFacade';
import { Notice, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import type { StandardMarket } from '../markets';
import { priceText } from '../shared/price';
import { PairProduct } from './PairProduct';
import { hasOtherStock } from './stock';

type Product = Pick<MarketplaceLine, 'price' | 'stock'>;

type Props = {
  market: StandardMarket;
  skuLabel: string;
  stockNotice: string;
  /** Reads the product's current price and stock; without it, or if it fails, the line's own are shown. */
  readProduct?: (
    order: MarketplaceOrder,
    line: MarketplaceLine,
  ) => Promise<{ status: boolean; data: Product }>;
};

export function StandardConnectProduct({ market, skuLabel, stockNotice, readProduct }: Props) {
  // The route name is built from the market's prefix, so a market needs a route registered under
  // exactly that name.
  const { dataOrder, itemPair } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    `${market.prefix}_ORDER_CONNECT_PRODUCT_SCREEN`,
  );
  const currency = useSelectedStore().currency_id;
  // Without `readProduct` the record succeeds with empty data, so the fallbacks to the line's own
  // values below apply.
  const product = useRecord<Product>(
    async () => readProduct?.(dataOrder, itemPair) ?? { status: true, data: {} },
  );
  // Only null or undefined falls back to the line: a stock of 0 that was read stays 0 even if the
  // line says 5. The card and the notice both use this value, so a stock of 5 against a
  // candidate's 8 shows the notice, and 5 against 5 does not.
  const stock = product.data?.stock ?? itemPair.stock;
  const { modGlobal, modMarketplace } = language;
  return (
    <PairProduct
      market={market}
      product={{
        picture: itemPair.pictures,
        name: itemPair.name,
        detail: [itemPair.qty, itemPair.sku],
        facts: [
          [modMarketplace.unitPrice, priceText(product.data?.price ?? itemPair.price, currency)],
          [modMarketplace.prodStock, stock],
          [skuLabel, itemPair.sku],
        ],
      }}
      isLoading={product.phase === 'loading'}
      search={(query) => market.api.searchProducts(dataOrder, query)}
      query={{ search: '' }}
      detailOf={({ qty, sku }) => [qty, sku]}
      factsOf={({ sell_price, qty, sku }) => [
        [modMarketplace.unitPrice, priceText(sell_price, currency)],
        [modMarketplace.prodStock, qty],
        [modGlobal.sku, sku],
      ]}
      noticeOf={(candidate) => hasOtherStock({ stock }, candidate) && <Notice text={stockNotice} />}
      saveLabel={modMarketplace.connect}
      connect={(candidate) => market.api.pair(dataOrder, itemPair, candidate)}
    />
  );
}
