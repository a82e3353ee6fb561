/*
 * Prepares the shared pairing screen for a Bukalapak order line. It reads the product's current
 * price, supplies the search among the store's products, and maps both sides to the rows that
 * PairProduct shows. The seller id from the order goes into the price lookup, the search and the
 * final connect call alike, so all three concern the same shop.
 */
import {
  GET_SALES_BUKALAPAK_PRODUCT_SEARCH_ACTION,
  GET_SALES_BUKALAPAK_PRODUCT_SINGLE_DETAIL_ACTION,
  POST_SALES_BUKALAPAK_CONNECT_PRODUCT_ACTION,
} from '@/actions/ServiceFacade';
import { Notice, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { BUKALAPAK } from '../markets';
import { priceText } from '../shared/price';
import { PairProduct } from './PairProduct';
import { hasOtherStock } from './stock';

export function BukalapakConnectProduct() {
  const { itemPair, dataOrder } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    'BUKALAPAK_ORDER_CONNECT_PRODUCT_SCREEN',
  );
  const currency = useSelectedStore().currency_id;
  // The ids default to '' so that the lookup and the connect call get strings even when the line
  // lacks them.
  const { product_id = '', type = '', name, image, quantity, sku, category } = itemPair;
  const shop = { store_seller_id: dataOrder.seller_bukalapak_id };
  // The line has the price at the time of sale; this reads the current one.
  const product = useRecord<{ price?: number | string }>(() =>
    GET_SALES_BUKALAPAK_PRODUCT_SINGLE_DETAIL_ACTION(shop, product_id, type),
  );
  const texts = { ...language.modMarketplace, ...language.modGlobal };
  // Only null or undefined falls through: a price read as 0 stays 0, a missing one with 15000 on
  // the line gives 15000, and with neither it is 0. While the lookup runs, the line's price is
  // used.
  const price = product.data?.price ?? itemPair.price ?? 0;
  return (
    <PairProduct
      market={BUKALAPAK}
      product={{
        picture: image,
        name,
        detail: [quantity, sku || texts.noSKU],
        facts: [
          [texts.unitPrice, priceText(price, currency)],
          [texts.prodStock, itemPair.stock ?? quantity],
          [texts.productCat, category],
        ],
      }}
      isLoading={product.phase === 'loading'}
      search={GET_SALES_BUKALAPAK_PRODUCT_SEARCH_ACTION}
      query={{ search: '', ...shop }}
      detailOf={(candidate) => [candidate.qty, candidate.sku || texts.noSKU]}
      factsOf={(candidate) => [
        [texts.unitPrice, priceText(candidate.sell_price, currency)],
        [texts.prodDiscount, candidate.discount_product],
        [texts.prodStock, candidate.qty],
        [texts.productCat, candidate.category],
      ]}
      noticeOf={(candidate) =>
        hasOtherStock(itemPair, candidate) && <Notice text={texts.diffStockBlibliFound} />
      }
      saveLabel={texts.connect}
      connect={({ id, type: source_product }) =>
        POST_SALES_BUKALAPAK_CONNECT_PRODUCT_ACTION({
          ...shop,
          product_id,
          type,
          product_id_zemtak: id,
          source_product,
        })
      }
    />
  );
}
