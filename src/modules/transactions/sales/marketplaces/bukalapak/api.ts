import {
  GET_SALES_BUKALAPAK_ORDER_DETAIL_ACTION,
  GET_SALES_BUKALAPAK_ORDERS_ACTION,
  GET_SALES_BUKALAPAK_SYNC_PRODUCT_ACTION,
  POST_SALES_BUKALAPAK_BULK_DELETE_ACTION,
  POST_SALES_BUKALAPAK_BULK_SAVE_ACTION,
  POST_SALES_BUKALAPAK_SYNC_ORDER_ACTION,
  searchCondition,
  shopOf,
  type BukalapakOrder,
  type MarketplaceApi,
} from '@/actions/ServiceFacade';

const keysOf = ({ id, seller_bukalapak_id }: BukalapakOrder) => ({
  id,
  store_seller_id: seller_bukalapak_id,
});

export const readBukalapakOrder = (order: BukalapakOrder) =>
  GET_SALES_BUKALAPAK_ORDER_DETAIL_ACTION({ id: order.id, ...shopOf(order) });

export const bukalapakApi: MarketplaceApi = {
  readOrders: GET_SALES_BUKALAPAK_ORDERS_ACTION,
  filterQuery: ({ shop, isSaved, isForDelete }) => ({
    ...searchCondition(0, 'status_save', isSaved === undefined ? undefined : Number(isSaved)),
    ...searchCondition(
      1,
      isForDelete ? 'store_seller_id' : 'seller_bukalapak_id',
      shop?.store_seller_id,
      '=',
    ),
  }),
  syncOrders: ({ store_seller_id, shop_name }, { start, end }, silent) =>
    POST_SALES_BUKALAPAK_SYNC_ORDER_ACTION(
      { store_seller_id, end_time: end, start_time: start },
      shop_name,
      silent,
    ),
  syncProducts: ({ store_seller_id, shop_name }, silent) =>
    GET_SALES_BUKALAPAK_SYNC_PRODUCT_ACTION({ store_seller_id }, shop_name, silent),
  saveOrders: (orders) => POST_SALES_BUKALAPAK_BULK_SAVE_ACTION(orders.map(keysOf)),
  deleteOrders: (orders, onlySales) =>
    POST_SALES_BUKALAPAK_BULK_DELETE_ACTION(
      orders.map((order) => ({ ...keysOf(order), only_delete_order_zemtak: onlySales ? 1 : 0 })),
    ),
};
