import { conditions, periodConditions, type MarketplaceShop } from '@/actions/ServiceFacade';
import { usePagedList, useStack, type SheetOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StandardMarket } from './markets';
import { OrderList } from './OrderList';
import { OrderMenu } from './OrderMenu';
import { useOrderFilter } from './useOrderFilter';

type Props = {
  market: StandardMarket;
  /** The marketplace's own menu entries, given the params of a bulk screen. */
  bulkActions?: (params: { selectedStore: Partial<MarketplaceShop> }) => SheetOption[];
};

/** There is no status filter: the status codes of these marketplaces are unknown. */
export function StandardOrderList({ market, bulkActions }: Props) {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const { api } = market;
  const filter = useOrderFilter({ readShops: api.readShops, statuses: [] });
  const isSaved = filter.save === undefined ? undefined : filter.save === 1;
  const list = usePagedList(api.readOrders, {
    query: {
      search: '',
      ...api.filterQuery({ shop: filter.shop, isSaved }),
      ...conditions(periodConditions('buy_date', filter.period)),
    },
  });
  return (
    <>
      <OrderList
        market={market}
        list={list}
        filter={filter}
        showsCounts
        onOpen={(dataOrder) =>
          navigate(`${market.prefix}_ORDER_DETAIL_SCREEN`, {
            title: language.modGlobal.orderDetails,
            dataOrder,
          })
        }
      />
      <OrderMenu
        market={market}
        filter={filter}
        bulkActions={bulkActions?.({ selectedStore: filter.selectedStore })}
      />
    </>
  );
}
