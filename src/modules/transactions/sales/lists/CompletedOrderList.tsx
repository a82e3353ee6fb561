import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GET_COMPLETED_ORDERS_ACTION } from '@/actions/ServiceFacade';
import {
  DocumentList,
  InputDateRange,
  readyPeriod,
  useFilter,
  usePagedList,
} from '@/components/SharedComponents';
import { formatWithLocale } from '@/utils';
import { ModalFilterOrder } from './filters';
import { CLOSED_SOURCES, OrderRow } from './OrderRow';

const LAST_SEVEN_DAYS = 3;

/** What was sold in a period; a search looks through all that was ever sold. */
export function CompletedOrderList() {
  const filter = useFilter({ sort_column: 'order_date', sort_type: 'desc' });
  const [period, setPeriod] = useState(() => readyPeriod(LAST_SEVEN_DAYS));
  const list = usePagedList(GET_COMPLETED_ORDERS_ACTION, {
    query: {
      ...filter.sort,
      start_date: period?.startDate ?? formatWithLocale(),
      end_date: period?.endDate ?? formatWithLocale(),
      search: '',
    },
    searchBy: (search) => ({ search, start_date: undefined, end_date: undefined }),
    key: filter.value,
  });
  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        top={
          <InputDateRange
            type={1}
            filter={LAST_SEVEN_DAYS}
            disableAll
            range={period}
            onChange={setPeriod}
            container={styles.period}
          />
        }
      >
        {(order) => <OrderRow order={order} sources={CLOSED_SOURCES} reload={list.reload} />}
      </DocumentList>
      <ModalFilterOrder {...filter.sheet} />
    </>
  );
}

const styles = StyleSheet.create({ period: { marginBottom: 12 } });
