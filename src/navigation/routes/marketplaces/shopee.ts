/*
 * Declares the Shopee routes and their lazily imported screens for the merged marketplace sales
 * stack. It reuses the shared titles but only two of the shared param shapes, because its sync,
 * pairing and multi-select routes take different params from those of the other marketplaces. Its
 * route names also drop the _SCREEN ending.
 */
import type { ShopeeOrder } from '@/actions/shopee';
import type { MarketplaceLine, MarketplaceShop } from '@/actions/marketplaceOrders';
import { screen } from '../../screen';
import type { RouteTable } from '../../table';
import { DELETE, ORDERS, PAIR, PRODUCTS, SAVE, type Detail, type OfStore } from './shared';

export type ShopeeRoutes = {
  SHOPEE_ORDER: OfStore;
  SHOPEE_ORDER_DETAIL: Detail<ShopeeOrder>;
  /**
   * The shop list goes under data, whereas the shared Sync shape calls it listStore. Code that
   * opens sync screens for several marketplaces has to switch the key for Shopee.
   */
  SHOPEE_SYNC_ORDER: { data: MarketplaceShop[] };
  SHOPEE_SYNC_PRODUCT: { data: MarketplaceShop[] };
  /**
   * Only the line is passed; the order that the shared Pairing shape would include is absent.
   */
  SHOPEE_ORDER_CONNECT_PRODUCT: { itemPair: MarketplaceLine };
  /**
   * With no params, the selection to save cannot come from navigation and the screen has to obtain
   * it another way. The same holds for the delete route.
   */
  SHOPEE_ORDER_MULTI_SELECT_SAVE: undefined;
  SHOPEE_ORDER_MULTI_SELECT_DELETE: undefined;
};

/**
 * Sync order and sync product are two exports of one module, as are the two multi-select screens;
 * the remaining entries each have a module of their own. The order list title is literal text in {
 * text }, while its siblings use string keys.
 */
export const shopeeRoutes: RouteTable<ShopeeRoutes> = {
  SHOPEE_ORDER: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/shopee/ShopeeOrder'),
      'ShopeeOrder',
    ),
    header: 'detail',
    title: { text: 'Shopee Order' },
  },
  SHOPEE_ORDER_DETAIL: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/shopee/ShopeeOrderDetail'),
      'ShopeeOrderDetail',
    ),
    header: 'detail',
  },
  SHOPEE_SYNC_ORDER: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/sync/ShopeeSync'),
      'ShopeeSyncOrder',
    ),
    header: 'detail',
    title: ORDERS,
  },
  SHOPEE_SYNC_PRODUCT: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/sync/ShopeeSync'),
      'ShopeeSyncProduct',
    ),
    header: 'detail',
    title: PRODUCTS,
  },
  SHOPEE_ORDER_CONNECT_PRODUCT: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/pairing/ShopeeOrderConnectProduct'),
      'ShopeeOrderConnectProduct',
    ),
    header: 'detail',
    title: PAIR,
  },
  SHOPEE_ORDER_MULTI_SELECT_SAVE: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bulk/ShopeeMultiSelect'),
      'ShopeeOrderMultiSelectSave',
    ),
    header: 'detail',
    title: SAVE,
  },
  SHOPEE_ORDER_MULTI_SELECT_DELETE: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bulk/ShopeeMultiSelect'),
      'ShopeeOrderMultiSelectDelete',
    ),
    header: 'detail',
    title: DELETE,
  },
};
