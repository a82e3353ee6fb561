/*
 * Shows a marketplace's orders as a searchable list, with a date range and the shop, saved state
 * and status chips above it. The list and the filter state both come from the caller; this
 * component joins them, adds the totals to the saved state options and draws each order as an
 * OrderCard.
 */
import { StyleSheet, View } from 'react-native';
import type { MarketplaceOrder, SavedTotals } from '@/actions/ServiceFacade';
import { InputDateRange, ListScreen, type usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { icNoData, IMG_NO_ORDER_MARKETPLACE, SPACE } from '@/theme';
import { InputFilter, type StateOption } from './InputFilter';
import { TOKOPEDIA, type Market } from './markets';
import { OrderCard } from './OrderCard';
import type { OrderFilter } from './useOrderFilter';

type Props<Order> = {
  market: Market;
  list: ReturnType<typeof usePagedList<Order>>;
  filter: OrderFilter;
  /** Shows the number of saved and unsaved orders in the filter, if the response has them. */
  showsCounts?: boolean;
  /**
   * Receives the order in the caller's own type, not just as a MarketplaceOrder.
   */
  onOpen: (order: Order) => void;
};

export function OrderList<Order extends MarketplaceOrder>({
  market,
  list,
  filter,
  showsCounts,
  onOpen,
}: Props<Order>) {
  // TOKOPEDIA is compared by identity, so callers must pass that constant itself, not a copy, for
  // the count to be left out.
  return (
    <ListScreen
      search
      list={{
        ...list,
        // Must come after the spread to replace the list's own refresh, so that the shops in the
        // filter are reloaded along with the orders.
        refresh: () => {
          list.refresh();
          filter.reloadShops();
        },
      }}
      top={
        <View style={styles.filters}>
          <InputDateRange title={language.purchaseDate} {...filter.dates} />
          <InputFilter
            {...filter.bar}
            dataSave={withTotals(filter, showsCounts ? list.summary : {})}
            logo={market.logo}
          />
        </View>
      }
      count={market === TOKOPEDIA ? undefined : 'orders'}
      empty={language.modMarketplace.zudeNoOrder}
      emptySearch={language.modMarketplace.orderNotFound.join(` "${list.search}" `)}
      emptyPicture={list.search ? icNoData : IMG_NO_ORDER_MARKETPLACE}
    >
      {(order) => <OrderCard market={market} order={order} onPress={() => onOpen(order)} />}
    </ListScreen>
  );
}

function withTotals({ bar }: OrderFilter, { total_saved, total_unsaved }: SavedTotals): StateOption[] {
  // Both totals are needed; otherwise the options stay as they are. The test is against undefined
  // because 0 is a valid total.
  if (total_saved === undefined || total_unsaved === undefined) return bar.dataSave;
  // Matched to the options by position, so `dataSave` must run all, unsaved, saved. With 3 saved
  // and 5 unsaved orders the totals are 8, 5 and 3.
  const totals = [total_saved + total_unsaved, total_unsaved, total_saved];
  return bar.dataSave.map((option, index) => ({ ...option, totalData: totals[index] }));
}

const styles = StyleSheet.create({ filters: { gap: SPACE.m, marginBottom: SPACE.m } });
