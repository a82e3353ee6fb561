import { GET_CANCELLED_ORDERS_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { FilteredList } from '../../shared/FilteredList';
import { ModalFilterOrder } from './filters';
import { CLOSED_SOURCES, OrderRow } from './OrderRow';

export const CancelledOrderList = () => (
  <FilteredList
    read={GET_CANCELLED_ORDERS_ACTION}
    sort={{ sort_column: 'order_date', sort_type: 'desc' }}
    Filter={ModalFilterOrder}
    empty={language.emptyLists.cancelledOrders}
  >
    {(order) => <OrderRow order={order} sources={CLOSED_SOURCES} />}
  </FilteredList>
);
