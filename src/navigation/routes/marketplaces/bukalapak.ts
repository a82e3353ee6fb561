/*
 * Declares the Bukalapak routes, with their params and lazily imported screens, for
 * marketplaceSales.ts to spread into the sales stack. Beyond the order, sync, bulk and pairing
 * routes, it covers rejecting, shipping, courier search, live tracking, receipts and labels.
 * Routes that act on a single order mostly take the full order record in the params. Where the
 * table gives no title, the params require one.
 */
import type { BukalapakOrder } from '@/actions/bukalapak';
import type { Id } from '@/state/records';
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
 * Title handling is split between this type and the table: order detail, reject, shipping, find
 * courier and live tracking demand a title here because their table entries have none.
 */
export type BukalapakRoutes = {
  BUKALAPAK_ORDER: OfStore;
  BUKALAPAK_ORDER_DETAIL_SCREEN: Detail<BukalapakOrder>;
  BUKALAPAK_SYNC_ORDER_SCREEN: Sync;
  BUKALAPAK_SYNC_PRODUCT_SCREEN: Sync;
  BUKALAPAK_BULK_SAVE_ORDER_SCREEN: Bulk;
  BUKALAPAK_BULK_DELETE_ORDER_SCREEN: BulkDelete;
  /**
   * Takes the same store selection as bulk save, without the delete_type that bulk delete adds.
   */
  BUKALAPAK_BULK_DOWNLOAD_RECEIPT_SCREEN: Bulk;
  BUKALAPAK_REJECT_ORDER_SCREEN: Detail<BukalapakOrder>;
  BUKALAPAK_SHIPPING_ORDER_SCREEN: Detail<BukalapakOrder>;
  /**
   * When includeFindCourier is left out the screen receives undefined, so omission and false
   * differ unless they are compared by truthiness.
   */
  BUKALAPAK_FIND_COURIER_SCREEN: Detail<BukalapakOrder> & { includeFindCourier?: boolean };
  /**
   * Only a string of tracking data is passed, not the order, so whatever the page needs from the
   * order must already be in that string or in the title.
   */
  BUKALAPAK_LIVE_TRACKING_SCREEN: { title: string; dataTracking: string };
  BUKALAPAK_ORDER_CONNECT_PRODUCT_SCREEN: Pairing<BukalapakOrder>;
  /**
   * The id may arrive as a string or a number, so a strict comparison needs converting first: '12'
   * === 12 is false.
   */
  BUKALAPAK_SEARCH_PRODUCT_SCREEN: { store_seller_id: string | number };
  /**
   * Takes no params; the header text is fixed in the table.
   */
  BUKALAPAK_SELLER_CENTER_SCREEN: undefined;
  /**
   * The title is optional because the table already sets 'modMarketplace.shipLabel' for this
   * route.
   */
  BUKALAPAK_VIEW_LABEL_SCREEN: {
    title?: string;
    /**
     * data itself is required but both of its fields are optional, so an empty object satisfies
     * the type and the reader must allow for either id being undefined.
     */
    data: { order_no_lazada?: Id; seller_lazada_id?: Id };
    doc_type: string;
  };
};

/**
 * Screens are spread over several modules here. The two sync and two of the bulk routes share
 * BukalapakScreens, and live tracking shares OutsidePages with the seller center, so changing a
 * path or export name in one entry may call for the same change in its sibling. The seller center
 * title is wrapped as { text } while the other titles in this table are bare strings.
 */
export const bukalapakRoutes: RouteTable<BukalapakRoutes> = {
  BUKALAPAK_ORDER: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bukalapak/BukalapakOrder'),
      'BukalapakOrder',
    ),
    header: 'detail',
    title: 'bukalapak_order',
  },
  BUKALAPAK_ORDER_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bukalapak/BukalapakOrderDetail'),
      'BukalapakOrderDetail',
    ),
    header: 'detail',
  },
  BUKALAPAK_SYNC_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BukalapakScreens'),
      'BukalapakSyncOrder',
    ),
    header: 'detail',
    title: ORDERS,
  },
  BUKALAPAK_SYNC_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BukalapakScreens'),
      'BukalapakSyncProduct',
    ),
    header: 'detail',
    title: PRODUCTS,
  },
  BUKALAPAK_BULK_SAVE_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BukalapakScreens'),
      'BukalapakBulkSaveOrder',
    ),
    header: 'detail',
    title: SAVE,
  },
  BUKALAPAK_BULK_DELETE_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/BukalapakScreens'),
      'BukalapakBulkDeleteOrder',
    ),
    header: 'detail',
    title: DELETE,
  },
  BUKALAPAK_BULK_DOWNLOAD_RECEIPT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bulk/BukalapakBulkDownload'),
      'BukalapakBulkDownload',
    ),
    header: 'detail',
    title: 'modMarketplace.downOrder',
  },
  BUKALAPAK_REJECT_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bukalapak/delivery/BukalapakRejectOrder'),
      'BukalapakRejectOrder',
    ),
    header: 'detail',
  },
  BUKALAPAK_SHIPPING_ORDER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bukalapak/delivery/BukalapakShipping'),
      'BukalapakShipping',
    ),
    header: 'detail',
  },
  BUKALAPAK_FIND_COURIER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bukalapak/delivery/BukalapakFindCourier'),
      'BukalapakFindCourier',
    ),
    header: 'detail',
  },
  BUKALAPAK_LIVE_TRACKING_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/documents/OutsidePages'),
      'BukalapakLiveTracking',
    ),
    header: 'detail',
  },
  BUKALAPAK_ORDER_CONNECT_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/pairing/BukalapakConnectProduct'),
      'BukalapakConnectProduct',
    ),
    header: 'detail',
    title: PAIR,
  },
  BUKALAPAK_SEARCH_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/pairing/BukalapakSearchProduct'),
      'BukalapakSearchProduct',
    ),
    header: 'detail',
    title: 'headings.findProduct',
  },
  BUKALAPAK_SELLER_CENTER_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/documents/OutsidePages'),
      'BukalapakSellerCenter',
    ),
    header: 'detail',
    title: { text: 'Seller Center' },
  },
  BUKALAPAK_VIEW_LABEL_SCREEN: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/documents/BukalapakViewLabel'),
      'BukalapakViewLabel',
    ),
    header: 'detail',
    title: 'modMarketplace.shipLabel',
  },
};
