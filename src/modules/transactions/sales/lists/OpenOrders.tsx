/*
 * Lists the open sales orders, with the marketplace strip on top and an add button that leads to
 * the order form. FilteredList reads the data and hands over each order, which is drawn as an
 * OrderRow with an OrderBadge.
 */
import { GET_OPEN_ORDERS_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { FilteredList } from '../../shared/FilteredList';
import { OrderBadge } from '../StatusBadges';
import { ModalFilterOpenOrder } from './filters';
import { MarketplaceStrip } from './MarketplaceStrip';
import { OPEN_SOURCES, OrderRow } from './OrderRow';

/**
 * The rows need OPEN_SOURCES, because the closed orders' map gives some codes another logo.
 */
export const OpenOrders = () => (
  <FilteredList
    read={GET_OPEN_ORDERS_ACTION}
    Filter={ModalFilterOpenOrder}
    empty={language.emptyLists.openOrders}
    top={<MarketplaceStrip />}
    addLabel="newOrder"
    onAdd={() => NavigationService.navigate('TRANSACTION_NAVIGATOR', { screen: 'FORM_ORDER_SCREEN' })}
  >
    {(order) => <OrderRow order={order} sources={OPEN_SOURCES} status={<OrderBadge document={order} />} />}
  </FilteredList>
);
