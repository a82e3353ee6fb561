import {
  GET_SALES_TOKOPEDIA_SYNC_ORDER_ACTION,
  GET_SALES_TOKOPEDIA_SYNC_PRODUCT_ACTION,
  type MarketplaceShop,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { TOKOPEDIA } from '../markets';
import { ShopSync } from './ShopSync';

const countOf = ({ total_products }: MarketplaceShop) => total_products;

export function TokopediaSyncOrder() {
  const { listStore } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'TOKOPEDIA_SYNC_ORDER_SCREEN');
  return (
    <ShopSync
      market={TOKOPEDIA}
      shops={listStore}
      countOf={countOf}
      hasDays
      onSync={({ id }, { start, end }) =>
        GET_SALES_TOKOPEDIA_SYNC_ORDER_ACTION({ merchant_tokopedia_id: id, to_date: end, from_date: start })
      }
    />
  );
}

export function TokopediaSyncProduct() {
  const { listStore } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'TOKOPEDIA_SYNC_PRODUCT_SCREEN');
  return (
    <ShopSync
      market={TOKOPEDIA}
      shops={listStore}
      countOf={countOf}
      onSync={({ id }) => GET_SALES_TOKOPEDIA_SYNC_PRODUCT_ACTION({ merchant_tokopedia_id: id })}
    />
  );
}
