/*
 * Declares the Lazada part of the marketplace sales stack, pairing route params with lazily
 * imported screens. Common shapes and titles come from shared.ts, while printing in bulk and
 * rejecting an order are added with their own modules. The table is exported as a plain object for
 * marketplaceSales.ts to merge.
 */
import type { LazadaOrder, LazadaRejectReason } from '@/actions/lazada';
import { screen } from '../../screen';
import type { RouteTable } from '../../table';
import {
  DELETE,
  ORDERS,
  PAIR,
  PRODUCTS,
  SAVE,
  type Bulk,
  type BulkDelete,
  type Detail,
  type OfStore,
  type Pairing,
  type Sync,
} from './shared';

/**
 * Order detail is the one route here that needs a title in its params, since the other table
 * entries carry their own.
 */
export type LazadaRoutes = {
  LAZADA_ORDER: OfStore;
  LAZADA_ORDER_DETAIL_SCREEN: Detail<LazadaOrder>;
  LAZADA_SYNC_ORDER_SCREEN: Sync;
  LAZADA_SYNC_PRODUCT_SCREEN: Sync;
  LAZADA_BULK_SAVE_ORDER_SCREEN: Bulk;
  LAZADA_BULK_DELETE_ORDER_SCREEN: BulkDelete;
  /**
   * Printing works from a store selection, the same shape as bulk save, so no list of orders is
   * part of the params.
   */
  LAZADA_BULK_PRINT_ORDER_SCREEN: Bulk;
  /**
   * The caller passes the reject reasons along with the order, so it must have them before
   * navigating. The array may be empty as far as the type goes. Unlike the Bukalapak reject route
   * there is no title param, because the table sets one.
   */
  LAZADA_REJECT_ORDER_SCREEN: { dataOrder: LazadaOrder; rejectReasons: LazadaRejectReason[] };
  /**
   * Carries both the order and the line being paired, so the screen does not have to find the
   * line's order.
   */
  LAZADA_ORDER_CONNECT_PRODUCT_SCREEN: Pairing<LazadaOrder>;
};

/**
 * Seven of the nine entries load from LazadaScreens, so the first one opened fetches the code for
 * all seven. Bulk print and reject live in separate modules and load on their own.
 */
export const lazadaRoutes: RouteTable<LazadaRoutes> = {
  LAZADA_ORDER: {
    screen: screen(() => import('@/modules/transactions/sales/marketplaces/LazadaScreens'), 'LazadaOrder'),
    header: 'detail',
    title: 'lazada_order',
  },
  LAZADA_ORDER_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/LazadaScreens'),
      'LazadaOrderDetail',
    ),
    header: 'detail',
  },
  LAZADA_SYNC_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/LazadaScreens'),
      'LazadaSyncOrder',
    ),
    header: 'detail',
    title: ORDERS,
  },
  LAZADA_SYNC_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/LazadaScreens'),
      'LazadaSyncProduct',
    ),
    header: 'detail',
    title: PRODUCTS,
  },
  LAZADA_BULK_SAVE_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/LazadaScreens'),
      'LazadaBulkSaveOrder',
    ),
    header: 'detail',
    title: SAVE,
  },
  LAZADA_BULK_DELETE_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/LazadaScreens'),
      'LazadaBulkDeleteOrder',
    ),
    header: 'detail',
    title: DELETE,
  },
  LAZADA_ORDER_CONNECT_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/LazadaScreens'),
      'LazadaOrderConnectProduct',
    ),
    header: 'detail',
    title: PAIR,
  },
  LAZADA_BULK_PRINT_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bulk/LazadaBulkPrintOrder'),
      'LazadaBulkPrintOrder',
    ),
    header: 'detail',
    title: 'headings.printOrders',
  },
  LAZADA_REJECT_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/lazada/LazadaRejectOrder'),
      'LazadaRejectOrder',
    ),
    header: 'detail',
    title: 'modMarketplace.rejectOrder',
  },
};
