import { language } from '@/languages';
import { read, readList, write, type ActionOptions } from '@/services/factories';
import { loading, toast } from '@/state/overlays';
import type { Id } from '@/state/records';
import {
  htmlResponse,
  readMarketplaceOrders,
  type MarketplaceOrder,
  type MarketplaceShop,
  type StoreProductCandidate,
} from './marketplaceOrders';

export type TokopediaOrder = MarketplaceOrder & {
  /** The marketplace's own order number. */
  order_no_tokopedia: Id;
  merchant_tokopedia_id: Id;
  status_code_tokopedia?: Id;
};
export type TokopediaStatus = { id: Id; status_code_tokopedia: Id; name: string | null };
export type RejectReason = { code: number; description: string | null };
export type TokopediaRejection = {
  order_id: Id;
  reason_code: number;
  reason: string | null;
  merchant_tokopedia_id: Id;
  shop_close_note?: string | null;
  shop_close_end_date?: string;
};

export const GET_SALES_TOKOPEDIA_MERCHANTS_ACTION = readList<MarketplaceShop>('SALES_TOKOPEDIA_MERCHANTS');
export const GET_SALES_TOKOPEDIA_STATUSES_ACTION = readList<TokopediaStatus>('SALES_TOKOPEDIA_STATUSES');
export const GET_SALES_TOKOPEDIA_ORDERS_ACTION = readMarketplaceOrders<TokopediaOrder>(
  'SALES_TOKOPEDIA_ORDERS',
  'GET_SALES_TOKOPEDIA_ORDERS_ACTION',
);
export const GET_SALES_TOKOPEDIA_REJECT_REASONS_ACTION = readList<RejectReason>(
  'SALES_TOKOPEDIA_REJECT_REASONS',
);

const told: ActionOptions<unknown> = { done: 'success' };

/** Saves a marketplace order as a sales order. */
export const POST_SALES_TOKOPEDIA_ORDER_ACTION = write<
  unknown,
  Pick<TokopediaOrder, 'order_no_tokopedia' | 'merchant_tokopedia_id'>
>('POST', 'SALES_TOKOPEDIA_ORDER_UPDATE', told);
export const POST_SALES_TOKOPEDIA_REJECT_ACTION = write<unknown, TokopediaRejection>(
  'POST',
  'SALES_TOKOPEDIA_ORDER_REJECT',
  told,
);
export const POST_SALES_TOKOPEDIA_STATUS_ACTION = write('POST', 'SALES_TOKOPEDIA_STATUS_UPDATE', told);
export const POST_SALES_TOKOPEDIA_REQUEST_PICKUP_ACTION = write(
  'POST',
  'SALES_TOKOPEDIA_REQUEST_PICKUP',
  told,
);
export const POST_SALES_TOKOPEDIA_CHANGE_STATUS_ACTION = write('POST', 'SALES_TOKOPEDIA_STATUSES', told);

export const GET_SALES_TOKOPEDIA_DOWNLOAD_HTML_ACTION = read<string>('SALES_TOKOPEDIA_DOWNLOAD_HTML', {
  overlay: true,
  ...htmlResponse,
});

/** How long the overlay stays up while the sync runs in the background. */
const ARRIVAL = 10_000;

const untilArrival: ActionOptions<unknown> = {
  overlay: 'keep',
  fail: 'both',
  isCommand: true,
  ifMissing: {},
  after: () => {
    setTimeout(() => {
      loading.hide();
      toast.success(language.marketplaces.isSyncing);
    }, ARRIVAL);
  },
};
export const GET_SALES_TOKOPEDIA_SYNC_ORDER_ACTION = read('SALES_TOKOPEDIA_SYNC_ORDERS', untilArrival);
export const GET_SALES_TOKOPEDIA_SYNC_PRODUCT_ACTION = read('SALES_TOKOPEDIA_SYNC_PRODUCTS', untilArrival);
export const GET_SALES_TOKOPEDIA_SYNC_ORDER_SINGLE_ACTION = read('SALES_TOKOPEDIA_SYNC_ORDER_SINGLE', {
  overlay: true,
  fail: 'both',
  done: 'modMarketplace.successSync',
  isCommand: true,
  ifMissing: {},
});

export const GET_SALES_TOKOPEDIA_PRODUCT_SEARCH_ACTION = readList<StoreProductCandidate>(
  'SALES_TOKOPEDIA_PRODUCT_SEARCH',
);
export const POST_SALES_TOKOPEDIA_CONNECT_PRODUCT_ACTION = write<
  unknown,
  {
    merchant_tokopedia_id: Id;
    product_id_tokopedia?: Id;
    type?: string;
    product_id_zemtak: Id;
    source_product: string;
  }
>('POST', 'SALES_TOKOPEDIA_PRODUCT_CONNECT', told);
