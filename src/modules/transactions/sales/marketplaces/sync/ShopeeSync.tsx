import {
  dispatch,
  SHOPEE_SYNC_ORDER,
  SHOPEE_SYNC_PRODUCT,
  type MarketplaceShop,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { SHOPEE } from '../markets';
import { ShopSync } from './ShopSync';

type Props = { shops?: MarketplaceShop[]; sync: typeof SHOPEE_SYNC_ORDER };

const ShopeeSync = ({ shops, sync }: Props) => (
  <ShopSync
    market={SHOPEE}
    shops={shops}
    countOf={({ total_of_product }) => total_of_product}
    hasDays
    onSync={({ shop_id = '', shop_name }, { start, end }) =>
      dispatch(sync({ shopee_shop_id: shop_id, create_from: start, create_to: end }, shop_name))
    }
  />
);

export const ShopeeSyncOrder = () => (
  <ShopeeSync
    shops={useParams('MARKETPLACE_SALES_NAVIGATOR', 'SHOPEE_SYNC_ORDER').data}
    sync={SHOPEE_SYNC_ORDER}
  />
);

export const ShopeeSyncProduct = () => (
  <ShopeeSync
    shops={useParams('MARKETPLACE_SALES_NAVIGATOR', 'SHOPEE_SYNC_PRODUCT').data}
    sync={SHOPEE_SYNC_PRODUCT}
  />
);
