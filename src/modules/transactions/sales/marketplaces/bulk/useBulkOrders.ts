import type { MarketplaceFilter, MarketplaceOrder } from '@/actions/ServiceFacade';
import { useBulkPicks, usePagedList } from '@/components/SharedComponents';
import type { ManagedMarket } from '../markets';

const MAX_PICKS = 20;

/** The list and the selection of a bulk screen. A `shop` with the id 0 stands for all shops. */
export function useBulkOrders({ api }: ManagedMarket, { shop, ...filter }: MarketplaceFilter) {
  const list = usePagedList(api.readOrders, {
    query: {
      per_page: 15,
      search: '',
      ...api.filterQuery({ ...filter, shop: Number(shop?.id) ? shop : undefined }),
    },
  });
  return { list, picks: useBulkPicks<MarketplaceOrder>(list, MAX_PICKS, ({ id }) => id) };
}
