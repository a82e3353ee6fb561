import {
  conditions,
  GET_SALES_TOKOPEDIA_ORDERS_ACTION,
  GET_SALES_TOKOPEDIA_STATUSES_ACTION,
  periodConditions,
  type TokopediaStatus,
} from '@/actions/ServiceFacade';
import { usePagedList, useRecord, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn } from '@/utils';
import { HeaderMenu, menuEntry } from '../shared/HeaderMenu';
import { TOKOPEDIA } from '../markets';
import type { StateOption } from '../InputFilter';
import { OrderList } from '../OrderList';
import { readTokopediaShops } from '../shared/shops';
import { useOrderFilter } from '../useOrderFilter';

const ALL: StateOption & Partial<TokopediaStatus> = {
  id: 0,
  name: 'modMarketplace.allStatusOrder',
};

export function TokopediaOrder() {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const { data: statuses = [] } = useRecord<TokopediaStatus[]>(() =>
    GET_SALES_TOKOPEDIA_STATUSES_ACTION({ per_page: '100' }),
  );
  const filter = useOrderFilter({
    readShops: readTokopediaShops,
    // A status without a name can't be offered.
    statuses: [ALL, ...statuses.flatMap(({ name, ...status }) => (name ? { ...status, name } : []))],
    allSaves: 'modMarketplace.allStatusSave',
  });
  const list = usePagedList(GET_SALES_TOKOPEDIA_ORDERS_ACTION, {
    query: {
      search: '',
      merchant_tokopedia_id: filter.shop?.id,
      status_save: filter.save,
      status_code_tokopedia: filter.status?.status_code_tokopedia,
      ...conditions(periodConditions('buy_date', filter.period)),
    },
  });
  const sync = (screen: 'TOKOPEDIA_SYNC_ORDER_SCREEN' | 'TOKOPEDIA_SYNC_PRODUCT_SCREEN') =>
    void filter.withShops((listStore) => navigate(screen, { listStore }));
  const { updTokpedProd, updTokpedOrder, saveToZemtak } = language.modMarketplace;
  return (
    <>
      <OrderList
        market={TOKOPEDIA}
        list={list}
        filter={filter}
        onOpen={(dataOrder) =>
          navigate('TOKOPEDIA_ORDER_DETAIL_SCREEN', {
            title: isOn(dataOrder.status_save) ? language.modGlobal.orderDetails : saveToZemtak,
            dataOrder,
          })
        }
      />
      <HeaderMenu
        options={[
          menuEntry(updTokpedProd, 'package', () => sync('TOKOPEDIA_SYNC_PRODUCT_SCREEN')),
          menuEntry(updTokpedOrder, 'refresh-cw', () => sync('TOKOPEDIA_SYNC_ORDER_SCREEN')),
        ]}
      />
    </>
  );
}
