import { GET_COMPLETED_ORDERS_ACTION } from '@/actions/ServiceFacade';
import { DocumentList, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { ModalFilterOrder } from './filters';
import { CLOSED_SOURCES, OrderRow } from './OrderRow';
import { usePeriodBar } from '../../shared/usePeriodBar';

/** A search ignores the period. */
export function CompletedOrderList() {
  const filter = useFilter({ sort_column: 'order_date', sort_type: 'desc' });
  const period = usePeriodBar(language.emptyLists.completedOrders);
  const list = usePagedList(GET_COMPLETED_ORDERS_ACTION, {
    query: { ...filter.sort, ...period.query, search: '' },
    searchBy: (search) => ({ search, start_date: undefined, end_date: undefined }),
    key: filter.value,
  });
  return (
    <>
      <DocumentList list={list} filter={filter} {...period.props}>
        {(order) => <OrderRow order={order} sources={CLOSED_SOURCES} />}
      </DocumentList>
      <ModalFilterOrder {...filter.sheet} />
    </>
  );
}
