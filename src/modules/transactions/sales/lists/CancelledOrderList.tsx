import { GET_CANCELLED_ORDERS_ACTION } from '@/actions/ServiceFacade';
import { DocumentList, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { ModalFilterOrder } from './filters';
import { CLOSED_SOURCES, OrderRow } from './OrderRow';

export function CancelledOrderList() {
  const filter = useFilter({ sort_column: 'order_date', sort_type: 'desc' });
  const list = usePagedList(GET_CANCELLED_ORDERS_ACTION, {
    query: { ...filter.sort, search: '' },
    key: filter.value,
  });
  return (
    <>
      <DocumentList list={list} filter={filter} empty={language.emptyLists.cancelledOrders}>
        {(order) => <OrderRow order={order} sources={CLOSED_SOURCES} />}
      </DocumentList>
      <ModalFilterOrder {...filter.sheet} />
    </>
  );
}
