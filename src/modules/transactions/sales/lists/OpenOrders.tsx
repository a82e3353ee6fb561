import { GET_OPEN_ORDERS_ACTION } from '@/actions/ServiceFacade';
import { DocumentList, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { OrderBadge } from '../StatusBadges';
import { ModalFilterOpenOrder } from './filters';
import { MarketplaceStrip } from './MarketplaceStrip';
import { OPEN_SOURCES, OrderRow } from './OrderRow';

export function OpenOrders() {
  const filter = useFilter();
  const status = filter.value?.status;
  const list = usePagedList(GET_OPEN_ORDERS_ACTION, {
    query: {
      ...filter.sort,
      search: '',
      ...(status && { search_column: 'status', search_text: status }),
    },
    key: filter.value,
  });
  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        empty={language.emptyLists.openOrders}
        top={<MarketplaceStrip />}
        addLabel="newOrder"
        onAdd={() =>
          NavigationService.navigate('TRANSACTION_NAVIGATOR', {
            screen: 'FORM_ORDER_SCREEN',
            params: undefined,
          })
        }
      >
        {(order) => (
          <OrderRow order={order} sources={OPEN_SOURCES} status={<OrderBadge document={order} />} />
        )}
      </DocumentList>
      <ModalFilterOpenOrder {...filter.sheet} />
    </>
  );
}
