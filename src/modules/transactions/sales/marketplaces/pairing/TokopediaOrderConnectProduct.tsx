import {
  GET_SALES_TOKOPEDIA_PRODUCT_SEARCH_ACTION,
  POST_SALES_TOKOPEDIA_CONNECT_PRODUCT_ACTION,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { TOKOPEDIA } from '../markets';
import { priceText } from '../shared/price';
import { PairProduct } from './PairProduct';
import { ProductFacts } from './ProductFacts';
import { detailOf, factsOf, searchBy } from './texts';

export function TokopediaOrderConnectProduct() {
  const { itemPair, dataOrder } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    'TOKOPEDIA_ORDER_CONNECT_PRODUCT_SCREEN',
  );
  const currency = useSelectedStore().currency_id;
  const { product_id_tokopedia, type, pictures, name, qty, sku, price } = itemPair;
  return (
    <PairProduct
      market={TOKOPEDIA}
      search={GET_SALES_TOKOPEDIA_PRODUCT_SEARCH_ACTION}
      searchBy={searchBy}
      detailOf={detailOf}
      factsOf={factsOf}
      saveLabel={language.modGlobal.save}
      connect={({ id, type: source_product }) =>
        POST_SALES_TOKOPEDIA_CONNECT_PRODUCT_ACTION({
          product_id_tokopedia,
          type,
          product_id_zemtak: id,
          source_product,
          merchant_tokopedia_id: dataOrder.merchant_tokopedia_id,
        })
      }
    >
      <ProductFacts
        market={TOKOPEDIA}
        picture={pictures}
        name={name}
        detail={[qty, sku]}
        facts={[
          [language.modMarketplace.unitPrice, priceText(price ?? 0, currency)],
          [language.modGlobal.qtyFW, qty],
          [language.modGlobal.sku, sku],
        ]}
      />
    </PairProduct>
  );
}
