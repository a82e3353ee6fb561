/*
 * Lists Shopee orders and leads to the screens that work on them. The filter state feeds the
 * list's query, and OrderList shows both and opens an order's detail. The header menu starts the
 * two syncs, which need the shops first, and the two multi-select screens, which need nothing.
 */
import { conditions, GET_SHOPEE_ORDERS_ACTION, periodConditions } from '@/actions/ServiceFacade';
import { usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { HeaderMenu, menuEntry } from '../shared/HeaderMenu';
import { SHOPEE } from '../markets';
import { OrderList } from '../OrderList';
import { readShopeeShops } from '../shared/shops';
import { useOrderFilter } from '../useOrderFilter';

/** The entry with the id 0 stands for all statuses. */
const STATUSES: { id: number; name: string; status_code_shopee?: string }[] = [
  { id: 0, name: 'status_all' },
  { id: 1, name: 'marketplaces.stateNew', status_code_shopee: 'READY_TO_SHIP' },
  { id: 2, name: 'marketplaces.stateAccepted', status_code_shopee: 'PROCESSED' },
  { id: 3, name: 'marketplaces.stateDelivered', status_code_shopee: 'SHIPPED' },
  { id: 4, name: 'marketplaces.stateRemitted', status_code_shopee: 'COMPLETED' },
  { id: 5, name: 'marketplaces.stateRejected', status_code_shopee: 'CANCELLED' },
];

/** The sales navigator shows this list too, so each route is opened with its navigator. */
const STACK = 'MARKETPLACE_SALES_NAVIGATOR';

export function ShopeeOrder() {
  // This one object is shared: the query below reads its choices, OrderList receives it, and
  // `sync` gets the shops through it.
  const filter = useOrderFilter({
    readShops: readShopeeShops,
    statuses: STATUSES,
  });
  // The query is rebuilt from the filter on each render. Choosing the new orders sends
  // READY_TO_SHIP as `status_code_shopee`, while the entry for all statuses has no such code and
  // leaves the value undefined, as does a shop that is not chosen.
  const list = usePagedList(GET_SHOPEE_ORDERS_ACTION, {
    query: {
      search: '',
      ...conditions([
        ...periodConditions('buy_date_formatted', filter.period),
        ['shop_id', filter.shop?.shop_id],
        ['status_save', filter.save],
        ['status_code_shopee', filter.status?.status_code_shopee],
      ]),
    },
  });
  // Navigation happens inside the callback because the sync screens take the shops as their `data`
  // param. The promise is not awaited, since a menu handler returns nothing.
  const sync = (screen: 'SHOPEE_SYNC_ORDER' | 'SHOPEE_SYNC_PRODUCT') =>
    void filter.withShops((data) => NavigationService.navigate(STACK, { screen, params: { data } }));
  // These screens take no params. The explicit undefined is passed along with the screen name
  // because the target is nested in STACK.
  const pick = (screen: 'SHOPEE_ORDER_MULTI_SELECT_SAVE' | 'SHOPEE_ORDER_MULTI_SELECT_DELETE') =>
    NavigationService.navigate(STACK, { screen, params: undefined });
  const texts = language.marketplaces;
  return (
    <>
      <OrderList
        market={SHOPEE}
        list={list}
        filter={filter}
        onOpen={(dataOrder) =>
          NavigationService.navigate(STACK, {
            screen: 'SHOPEE_ORDER_DETAIL',
            params: { title: language.modGlobal.orderDetails, dataOrder },
          })
        }
      />
      <HeaderMenu
        options={[
          menuEntry(texts.sync_order, 'refresh-cw', () => sync('SHOPEE_SYNC_ORDER')),
          menuEntry(texts.sync_product, 'package', () => sync('SHOPEE_SYNC_PRODUCT')),
          menuEntry(texts.save_order, 'save', () => pick('SHOPEE_ORDER_MULTI_SELECT_SAVE')),
          menuEntry(texts.delete_trans_modal, 'trash-2', () => pick('SHOPEE_ORDER_MULTI_SELECT_DELETE')),
        ]}
      />
    </>
  );
}
