import {
  GET_SALES_SHOPEE_PRODUCT_SEARCH_ACTION,
  POST_SALES_SHOPEE_CONNECT_PRODUCT_ACTION,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SHOPEE } from '../markets';
import { priceText } from '../shared/price';
import { PairProduct } from './PairProduct';
import { ProductFacts } from './ProductFacts';
import { detailOf, factsOf, searchBy } from './texts';

export function ShopeeOrderConnectProduct() {
  const { itemPair } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'SHOPEE_ORDER_CONNECT_PRODUCT');
  const { product_id_shopee, type, pictures, name, qty, sku, price } = itemPair;
  return (
    <PairProduct
      market={SHOPEE}
      search={GET_SALES_SHOPEE_PRODUCT_SEARCH_ACTION}
      searchBy={searchBy}
      detailOf={detailOf}
      factsOf={factsOf}
      saveLabel={language.modGlobal.save}
      connect={({ id, type: source_product }) =>
        POST_SALES_SHOPEE_CONNECT_PRODUCT_ACTION({
          product_id: product_id_shopee,
          type,
          product_id_zemtak: id,
          source_product,
        })
      }
    >
      <ProductFacts
        market={SHOPEE}
        picture={pictures}
        name={name}
        detail={[qty, sku]}
        facts={[
          [language.modMarketplace.unitPrice, priceText(price)],
          [language.modGlobal.qtyFW, qty],
          [language.modGlobal.sku, sku],
        ]}
      />
    </PairProduct>
  );
}
