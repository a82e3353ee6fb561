import {
  config,
  GET_SALES_BUKALAPAK_ORDERS_ACTION,
  searchCondition,
  type ListQuery,
} from '@/actions/ServiceFacade';
import { usePagedList, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BUKALAPAK } from '../markets';
import { OrderList } from '../OrderList';
import { OrderMenu } from '../OrderMenu';
import { menuEntry } from '../shared/HeaderMenu';
import { readBukalapakShops } from '../shared/shops';
import { useOrderFilter } from '../useOrderFilter';

/** The entry with the id 0 stands for all statuses. */
const STATUSES: { id: number; name: string; value_status?: string }[] = [
  { id: 0, name: 'status_all' },
  { id: 1, name: 'marketplaces.stateNew', value_status: 'FP' },
  { id: 2, name: 'marketplaces.stateAccepted', value_status: 'accepted' },
  { id: 3, name: 'marketplaces.stateDelivered', value_status: 'delivered' },
  { id: 4, name: 'marketplaces.stateRemitted', value_status: 'remitted' },
  { id: 5, name: 'marketplaces.stateRejected', value_status: 'rejected' },
];

const useFilter = () => useOrderFilter({ readShops: readBukalapakShops, statuses: STATUSES });

const queryOf = ({ shop, save, status, period }: ReturnType<typeof useFilter>): ListQuery => ({
  search: '',
  sort_column: 'id',
  sort_type: 'desc',
  ...searchCondition(0, 'seller_bukalapak_id', shop?.store_seller_id),
  ...searchCondition(1, 'status_save', save, '='),
  ...searchCondition(2, 'status', status?.value_status, '='),
  ...searchCondition(3, 'buy_date', period?.startDate, '>='),
  ...searchCondition(4, 'buy_date', period?.endDate, '<='),
});

export function BukalapakOrder() {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const filter = useFilter();
  const list = usePagedList(GET_SALES_BUKALAPAK_ORDERS_ACTION, { query: queryOf(filter) });

  const texts = language.marketplaces;
  const sellerCentre = menuEntry(texts.sellerCentre, 'globe', () =>
    navigate('BUKALAPAK_SELLER_CENTER_SCREEN'),
  );
  return (
    <>
      <OrderList
        market={BUKALAPAK}
        list={list}
        filter={filter}
        showsCounts
        onOpen={(dataOrder) =>
          navigate('BUKALAPAK_ORDER_DETAIL_SCREEN', {
            title: language.modGlobal.orderDetails,
            dataOrder,
          })
        }
      />
      <OrderMenu
        market={BUKALAPAK}
        filter={filter}
        bulkActions={[
          menuEntry(texts.download_receipt, 'download', () =>
            navigate('BUKALAPAK_BULK_DOWNLOAD_RECEIPT_SCREEN', { selectedStore: filter.selectedStore }),
          ),
        ]}
        links={config.settings.sellerCentrePage ? [sellerCentre] : []}
      />
    </>
  );
}
