import { GET_COMPLETED_ORDERS_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { FilteredList } from '../../shared/FilteredList';
import { usePeriodBar } from '../../shared/usePeriodBar';
import { ModalFilterOrder } from './filters';
import { CLOSED_SOURCES, OrderRow } from './OrderRow';

/** A search ignores the period. */
export const CompletedOrderList = () => (
  <FilteredList
    read={GET_COMPLETED_ORDERS_ACTION}
    searchBy={(search) => ({ search, start_date: undefined, end_date: undefined })}
    sort={{ sort_column: 'order_date', sort_type: 'desc' }}
    Filter={ModalFilterOrder}
    {...usePeriodBar(language.emptyLists.completedOrders)}
  >
    {(order) => <OrderRow order={order} sources={CLOSED_SOURCES} />}
  </FilteredList>
);
