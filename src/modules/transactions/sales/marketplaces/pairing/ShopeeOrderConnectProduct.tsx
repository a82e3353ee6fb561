/*
 * Pairs a line of a Shopee order with a store product. The line comes from the route and fills the
 * card, and the candidate chosen in SimplePairProduct is posted together with the line's Shopee
 * id.
 */
import {
  GET_SALES_SHOPEE_PRODUCT_SEARCH_ACTION,
  POST_SALES_SHOPEE_CONNECT_PRODUCT_ACTION,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { SHOPEE } from '../markets';
import { priceText } from '../shared/price';
import { SimplePairProduct } from './SimplePairProduct';

export function ShopeeOrderConnectProduct() {
  const { itemPair } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'SHOPEE_ORDER_CONNECT_PRODUCT');
  // Both the line and the candidate have a `type`: the line's is sent as `type`, the candidate's
  // as `source_product`.
  const { product_id_shopee, type } = itemPair;
  return (
    <SimplePairProduct
      market={SHOPEE}
      search={GET_SALES_SHOPEE_PRODUCT_SEARCH_ACTION}
      line={itemPair}
      price={priceText(itemPair.price)}
      connect={({ id, type: source_product }) =>
        POST_SALES_SHOPEE_CONNECT_PRODUCT_ACTION({
          product_id: product_id_shopee,
          type,
          product_id_zemtak: id,
          source_product,
        })
      }
    />
  );
}
