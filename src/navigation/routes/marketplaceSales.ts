import type { BlibliOrder } from '@/actions/blibli';
import type { BukalapakOrder } from '@/actions/bukalapak';
import type { LazadaOrder, LazadaRejectReason } from '@/actions/lazada';
import type { MarketplaceLine, MarketplaceShop } from '@/actions/marketplaceOrders';
import type { ShopeeOrder } from '@/actions/shopee';
import type { TokopediaOrder } from '@/actions/tokopedia';
import type { Id, StoreRecord } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Returns } from './params';

type OfStore = { store: StoreRecord };
type Order<Record> = { title: string; dataOrder: Record };
type Detail<Record> = Order<Record> & Returns;
type Sync = Returns & { listStore: MarketplaceShop[] };
type Bulk = Returns & { selectedStore: Partial<MarketplaceShop> };
type BulkDelete = Bulk & { delete_type: string };
/** An order line to pair with one of the store's products. */
type Pairing<Record> = Returns & { dataOrder: Record; itemPair: MarketplaceLine };

export type MarketplaceSalesRoutes = {
  BLIBLI_ORDER: OfStore;
  BLIBLI_ORDER_DETAIL_SCREEN: Detail<BlibliOrder>;
  BLIBLI_SYNC_ORDER_SCREEN: Sync;
  BLIBLI_SYNC_PRODUCT_SCREEN: Sync;
  BLIBLI_BULK_SAVE_ORDER_SCREEN: Bulk;
  BLIBLI_BULK_DELETE_ORDER_SCREEN: BulkDelete;
  BLIBLI_ORDER_CONNECT_PRODUCT_SCREEN: Pairing<BlibliOrder>;
  LAZADA_ORDER: OfStore;
  LAZADA_ORDER_DETAIL_SCREEN: Detail<LazadaOrder>;
  LAZADA_SYNC_ORDER_SCREEN: Sync;
  LAZADA_SYNC_PRODUCT_SCREEN: Sync;
  LAZADA_BULK_SAVE_ORDER_SCREEN: Bulk;
  LAZADA_BULK_DELETE_ORDER_SCREEN: BulkDelete;
  LAZADA_BULK_PRINT_ORDER_SCREEN: Bulk;
  LAZADA_REJECT_ORDER_SCREEN: Returns & { dataOrder: LazadaOrder; rejectReasons: LazadaRejectReason[] };
  LAZADA_ORDER_CONNECT_PRODUCT_SCREEN: Pairing<LazadaOrder>;
  BUKALAPAK_ORDER: OfStore;
  BUKALAPAK_ORDER_DETAIL_SCREEN: Detail<BukalapakOrder>;
  BUKALAPAK_SYNC_ORDER_SCREEN: Sync;
  BUKALAPAK_SYNC_PRODUCT_SCREEN: Sync;
  BUKALAPAK_BULK_SAVE_ORDER_SCREEN: Bulk;
  BUKALAPAK_BULK_DELETE_ORDER_SCREEN: BulkDelete;
  BUKALAPAK_BULK_DOWNLOAD_RECEIPT_SCREEN: Bulk;
  BUKALAPAK_REJECT_ORDER_SCREEN: Detail<BukalapakOrder>;
  BUKALAPAK_SHIPPING_ORDER_SCREEN: Detail<BukalapakOrder>;
  BUKALAPAK_FIND_COURIER_SCREEN: Order<BukalapakOrder> & Partial<Returns> & { includeFindCourier?: boolean };
  BUKALAPAK_LIVE_TRACKING_SCREEN: { title: string; dataTracking: string };
  BUKALAPAK_ORDER_CONNECT_PRODUCT_SCREEN: Pairing<BukalapakOrder>;
  BUKALAPAK_SEARCH_PRODUCT_SCREEN: { store_seller_id: string | number };
  BUKALAPAK_SELLER_CENTER_SCREEN: undefined;
  BUKALAPAK_VIEW_LABEL_SCREEN: {
    title?: string;
    data: { order_no_lazada?: Id; seller_lazada_id?: Id };
    doc_type: string;
  };
  SHOPEE_ORDER: OfStore;
  SHOPEE_ORDER_DETAIL: Detail<ShopeeOrder>;
  SHOPEE_SYNC_ORDER: Returns & { data: MarketplaceShop[] };
  SHOPEE_SYNC_PRODUCT: Returns & { data: MarketplaceShop[] };
  SHOPEE_ORDER_CONNECT_PRODUCT: Returns & { itemPair: MarketplaceLine };
  SHOPEE_ORDER_MULTI_SELECT_SAVE: Partial<Returns> | undefined;
  SHOPEE_ORDER_MULTI_SELECT_DELETE: Partial<Returns> | undefined;
  TOKOPEDIA_ORDER: OfStore;
  TOKOPEDIA_ORDER_DETAIL_SCREEN: Detail<TokopediaOrder>;
  TOKOPEDIA_SYNC_ORDER_SCREEN: Sync;
  TOKOPEDIA_SYNC_PRODUCT_SCREEN: Sync;
  TOKOPEDIA_ORDER_CONNECT_PRODUCT_SCREEN: Pairing<TokopediaOrder>;
};

const ORDERS = 'headings.syncOrders';
const PRODUCTS = 'headings.syncProducts';
const PAIR = 'headings.connectProduct';
const SAVE = 'modMarketplace.saveOrder';
const DELETE = 'modMarketplace.deleteOrder';

export const MarketplaceSalesNavigator = makeStack<MarketplaceSalesRoutes>({
  BLIBLI_ORDER: {
    screen: screen(() => import('@/modules/transactions/sales/marketplaces/BlibliScreens'), 'BlibliOrder'),
    header: 'detail',
    title: { text: 'Blibli Order' },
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
  BUKALAPAK_ORDER: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/bukalapak/BukalapakOrder'),
      'BukalapakOrder',
    ),
    header: 'detail',
    title: { text: 'Bukalapak Order' },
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
  TOKOPEDIA_ORDER: {
    screen: screen(
      () => import('@/modules/transactions/sales/marketplaces/tokopedia/TokopediaOrder'),
      'TokopediaOrder',
    ),
    header: 'detail',
    title: { text: 'Tokopedia Order' },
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
});
