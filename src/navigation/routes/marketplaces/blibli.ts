/*
 * Declares the Blibli part of the marketplace sales stack: a type mapping route names to params,
 * and a table mapping the same names to screens and headers. The table is a plain object that
 * marketplaceSales.ts spreads into its navigator. Param shapes and common titles come from
 * shared.ts, which keeps them in step with the other marketplaces.
 */
import type { BlibliOrder } from '@/actions/blibli';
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
 * A new route needs a key here and an entry of the same name in the table below.
 */
export type BlibliRoutes = {
  BLIBLI_ORDER: OfStore;
  /**
   * Detail requires a title because this is the one Blibli route whose table entry has none.
   */
  BLIBLI_ORDER_DETAIL_SCREEN: Detail<BlibliOrder>;
  BLIBLI_SYNC_ORDER_SCREEN: Sync;
  BLIBLI_SYNC_PRODUCT_SCREEN: Sync;
  BLIBLI_BULK_SAVE_ORDER_SCREEN: Bulk;
  /**
   * Adds a delete_type string to the store selection that the bulk save route takes.
   */
  BLIBLI_BULK_DELETE_ORDER_SCREEN: BulkDelete;
  BLIBLI_ORDER_CONNECT_PRODUCT_SCREEN: Pairing<BlibliOrder>;
};

/**
 * The loaders here point at one module, BlibliScreens, so opening one of these screens brings in
 * the code for the others too. The import sits inside an arrow function so that building the table
 * does not load it.
 */
export const blibliRoutes: RouteTable<BlibliRoutes> = {
  BLIBLI_ORDER: {
    screen: screen(() => import('@/modules/transactions/sales/marketplaces/BlibliScreens'), 'BlibliOrder'),
    header: 'detail',
    title: 'blibli_order',
  },
  BLIBLI_ORDER_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BlibliScreens'),
      'BlibliOrderDetail',
    ),
    header: 'detail',
  },
  BLIBLI_SYNC_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BlibliScreens'),
      'BlibliSyncOrder',
    ),
    header: 'detail',
    title: ORDERS,
  },
  BLIBLI_SYNC_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BlibliScreens'),
      'BlibliSyncProduct',
    ),
    header: 'detail',
    title: PRODUCTS,
  },
  BLIBLI_BULK_SAVE_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BlibliScreens'),
      'BlibliBulkSaveOrder',
    ),
    header: 'detail',
    title: SAVE,
  },
  BLIBLI_BULK_DELETE_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BlibliScreens'),
      'BlibliBulkDeleteOrder',
    ),
    header: 'detail',
    title: DELETE,
  },
  BLIBLI_ORDER_CONNECT_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BlibliScreens'),
      'BlibliOrderConnectProduct',
    ),
    header: 'detail',
    title: PAIR,
  },
};
