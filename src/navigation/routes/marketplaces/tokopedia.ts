/*
 * Declares the Tokopedia routes for the merged marketplace sales stack: an order list, order
 * detail, order and product sync, and product pairing. It has no bulk routes, so it imports
 * neither the bulk shapes nor the save and delete titles. Params follow the shared shapes without
 * changes.
 */
import type { TokopediaOrder } from '@/actions/tokopedia';
import { screen } from '../../screen';
import type { RouteTable } from '../../table';
import { ORDERS, PAIR, PRODUCTS, type Detail, type OfStore, type Pairing, type Sync } from './shared';

export type TokopediaRoutes = {
  TOKOPEDIA_ORDER: OfStore;
  /**
   * The title must come from the caller, since the table entry for this route leaves it out.
   */
  TOKOPEDIA_ORDER_DETAIL_SCREEN: Detail<TokopediaOrder>;
  TOKOPEDIA_SYNC_ORDER_SCREEN: Sync;
  TOKOPEDIA_SYNC_PRODUCT_SCREEN: Sync;
  /**
   * The order type argument fixes dataOrder to a Tokopedia order, so passing another marketplace's
   * order fails to compile unless its shape is compatible.
   */
  TOKOPEDIA_ORDER_CONNECT_PRODUCT_SCREEN: Pairing<TokopediaOrder>;
};

/**
 * The two sync screens are separate exports of TokopediaSync and load together; the other three
 * entries import one module each. Each name string has to stay in line with its module if a screen
 * is renamed.
 */
export const tokopediaRoutes: RouteTable<TokopediaRoutes> = {
  TOKOPEDIA_ORDER: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/tokopedia/TokopediaOrder'),
      'TokopediaOrder',
    ),
    header: 'detail',
    title: 'tokopedia_order',
  },
  TOKOPEDIA_ORDER_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/tokopedia/TokopediaOrderDetail'),
      'TokopediaOrderDetail',
    ),
    header: 'detail',
  },
  TOKOPEDIA_SYNC_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/sync/TokopediaSync'),
      'TokopediaSyncOrder',
    ),
    header: 'detail',
    title: ORDERS,
  },
  TOKOPEDIA_SYNC_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/sync/TokopediaSync'),
      'TokopediaSyncProduct',
    ),
    header: 'detail',
    title: PRODUCTS,
  },
  TOKOPEDIA_ORDER_CONNECT_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/pairing/TokopediaOrderConnectProduct'),
      'TokopediaOrderConnectProduct',
    ),
    header: 'detail',
    title: PAIR,
  },
};
