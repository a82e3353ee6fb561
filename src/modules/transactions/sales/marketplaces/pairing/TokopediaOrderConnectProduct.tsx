/*
 * Pairs a line of a Tokopedia order with a store product through SimplePairProduct. The line
 * supplies the Tokopedia product id, the chosen candidate the store's id, and the order the
 * merchant id that the connect request also carries.
 */
import {
  GET_SALES_TOKOPEDIA_PRODUCT_SEARCH_ACTION,
  POST_SALES_TOKOPEDIA_CONNECT_PRODUCT_ACTION,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { useSelectedStore } from '@/state/hooks';
import { TOKOPEDIA } from '../markets';
import { priceText } from '../shared/price';
import { SimplePairProduct } from './SimplePairProduct';

export function TokopediaOrderConnectProduct() {
  const { itemPair, dataOrder } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    'TOKOPEDIA_ORDER_CONNECT_PRODUCT_SCREEN',
  );
  // The line's price is formatted with this currency. A missing price is passed as 0 and so shows
  // as an amount, where priceText alone would give "-".
  const currency = useSelectedStore().currency_id;
  const { product_id_tokopedia, type } = itemPair;
  return (
    <SimplePairProduct
      market={TOKOPEDIA}
      search={GET_SALES_TOKOPEDIA_PRODUCT_SEARCH_ACTION}
      line={itemPair}
      price={priceText(itemPair.price ?? 0, currency)}
      connect={({ id, type: source_product }) =>
        POST_SALES_TOKOPEDIA_CONNECT_PRODUCT_ACTION({
          product_id_tokopedia,
          type,
          product_id_zemtak: id,
          source_product,
          merchant_tokopedia_id: dataOrder.merchant_tokopedia_id,
        })
      }
    />
  );
}
