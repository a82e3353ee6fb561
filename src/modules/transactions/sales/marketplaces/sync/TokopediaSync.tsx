import {
  GET_SALES_TOKOPEDIA_SYNC_ORDER_ACTION,
  GET_SALES_TOKOPEDIA_SYNC_PRODUCT_ACTION,
  type MarketplaceShop,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { TOKOPEDIA } from '../markets';
import { ShopSync } from './ShopSync';

const countOf = ({ total_products }: MarketplaceShop) => total_products;

/** The sync runs in the background; reload shortly before the action hides its overlay. */
const ARRIVED = 8000;

async function followed(sync: Promise<{ status: boolean }>, reload?: () => void) {
  const { status } = await sync;
  if (status) setTimeout(() => reload?.(), ARRIVED);
}

export function TokopediaSyncOrder() {
  const { listStore, returnData } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'TOKOPEDIA_SYNC_ORDER_SCREEN');
  return (
    <ShopSync
      market={TOKOPEDIA}
      shops={listStore}
      countOf={countOf}
      hasDays
      onSync={({ id }, { start, end }) =>
        followed(
          GET_SALES_TOKOPEDIA_SYNC_ORDER_ACTION({
            merchant_tokopedia_id: id,
            to_date: end,
            from_date: start,
          }),
          returnData,
        )
      }
    />
  );
}

export function TokopediaSyncProduct() {
  const { listStore, returnData } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'TOKOPEDIA_SYNC_PRODUCT_SCREEN');
  return (
    <ShopSync
      market={TOKOPEDIA}
      shops={listStore}
      countOf={countOf}
      onSync={({ id }) =>
        followed(GET_SALES_TOKOPEDIA_SYNC_PRODUCT_ACTION({ merchant_tokopedia_id: id }), returnData)
      }
    />
  );
}
