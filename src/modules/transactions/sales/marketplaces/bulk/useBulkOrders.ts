import type { MarketplaceFilter, MarketplaceOrder } from '@/actions/ServiceFacade';
import { usePagedList, usePicks } from '@/components/SharedComponents';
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
  const picks = usePicks<MarketplaceOrder>(MAX_PICKS, ({ id }) => id);

  /** Some of the orders may have been done all the same: unticks those that the list no longer has. */
  const afterFailure = () => list.reloadThen((rows) => picks.keep(rows.map(({ id }) => id)));

  return { list, picks, afterFailure };
}
