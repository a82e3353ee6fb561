/*
 * Covers the marketplace's orders from fetching to delivery: shops and orders are read or synced,
 * an order is accepted or rejected, its delivery is started, and it is saved as a sales order of
 * the store. Most actions come straight from the shared factories and return their result to the
 * caller. The product search is different, as it puts its matches in Redux. Ordered products can
 * also be connected to products of the store. Requests name the shop as `store_seller_id`,
 * whichever field the order had it in.
 */
import type { ListQuery } from '@/services/endpoint';
import { byStatus, load, mayBeEmpty, read, readList, write } from '@/services/factories';
import { dispatch } from '@/state';
import type { Flag, Id } from '@/state/records';
import { setBukalapakSearchZemtakProduct, setBukalapakZemtakProduct } from '@/state/setters';
import { saveDocument } from './files';
import {
  readMarketplaceOrders,
  saveMarketplaceOrders,
  syncShop,
  type MarketplaceOrder,
  type MarketplaceShop,
  type StoreProductCandidate,
} from './marketplaceOrders';
import type { OrderStatus } from './orders';

/** With "x" the buyer collects the parcel; "both" leaves the choice to the seller. */
type DeliveryType = 'pick up' | 'drop off' | 'both' | 'x';

export type Driver = {
  name?: string;
  phone?: string | null;
  photo?: string | null;
  live_tracking?: string | null;
};

export type BukalapakOrder = MarketplaceOrder & {
  seller_bukalapak_id?: Id;
  store_seller_id?: Id;
  order_id_bukalapak?: Id;
  package_id?: Id;
  product_type?: string;
  delivery_type?: string;
  /**
   * "both" has to be settled before the delivery is started, because the body of that request
   * excludes it.
   */
  option_shipping?: DeliveryType;
  /** 1 while the service is still fetching the rest from the marketplace. */
  status_update_order_detail?: Flag;
  /** The deadline for accepting the order. */
  estimated_time?: string | null;
  shipping_image?: string | null;
  /** The booking code; empty until a courier is booked. */
  awb?: string;
  instant_pickup?: Flag;
  /** Newest first. */
  history?: { status: string }[] | null;
  delivery_booking?: { driver?: Driver | null } | null;
  address_pickup_shop?: string;
  receiver_name?: string | null;
  payment_method?: string;
  shipping_fee?: number | string;
};

/** List rows and the order detail use different fields for the shop's id. */
export const shopOf = ({ seller_bukalapak_id, store_seller_id }: BukalapakOrder) => ({
  store_seller_id: seller_bukalapak_id || store_seller_id,
});

export const READ_BUKALAPAK_SHOPS_ACTION = readList<MarketplaceShop>('BUKALAPAK_LIST_MERCHANT');
/** Fails if there are none. */
export async function GET_SALES_BUKALAPAK_MERCHANTS_ACTION() {
  const shops = await READ_BUKALAPAK_SHOPS_ACTION();
  // `status` comes after the spread so that it replaces the one from the request: an empty list
  // gives false even if the request itself succeeded.
  return { ...shops, status: shops.data.length > 0 };
}
export const GET_SALES_BUKALAPAK_ORDERS_ACTION = readMarketplaceOrders<BukalapakOrder>(
  'BUKALAPAK_ORDER',
  'GET_SALES_BUKALAPAK_ORDERS_ACTION',
);
export const GET_SALES_BUKALAPAK_ORDER_DETAIL_ACTION = read<BukalapakOrder>('BUKALAPAK_ORDER_DETAIL');

/** Refetches one order from the marketplace. */
export const GET_SALES_BUKALAPAK_SYNC_SINGLE_ACTION = read('BUKALAPAK_SYNC_SINGLE', {
  overlay: true,
  fail: 'both',
  // Shows the service's own message, but only if it is text; anything else gives undefined.
  done: ({ message }) => (typeof message === 'string' ? message : undefined),
  isCommand: true,
  ifMissing: {},
});

export const POST_SALES_BUKALAPAK_SYNC_ORDER_ACTION = syncShop(
  'POST_SALES_BUKALAPAK_SYNC_ORDER_ACTION',
  'POST',
  'BUKALAPAK_SYNC_MULTI_ORDER',
  'wait10SyncOrder',
);
export const GET_SALES_BUKALAPAK_SYNC_PRODUCT_ACTION = syncShop(
  'GET_SALES_BUKALAPAK_SYNC_PRODUCT_ACTION',
  'GET',
  'BUKALAPAK_SYNC_PRODUCT',
  'wait10SyncProducts',
);

/**
 * `as const` keeps the type at the literal 'success' instead of widening it to string. The object
 * is shared by the writes below, so changing it changes the message of them all.
 */
const done = { done: 'success' } as const;

export const POST_SALES_BUKALAPAK_SET_ACCEPTED_ACTION = write<unknown, { id: Id }>(
  'POST',
  'BUKALAPAK_SET_STATUS_ACCEPTED',
  done,
);
/** Starts the delivery; for "pick up" it books the courier. */
export const POST_SALES_BUKALAPAK_SET_DELIVERY_TYPE_ACTION = write<
  unknown,
  { id: Id; option_shipping: Exclude<DeliveryType, 'both'> }
>('POST', 'BUKALAPAK_SET_DELIVERY_TYPE', done);

/**
 * `name` is set because the exported action is a wrapper, and the endpoint key differs from its
 * name.
 */
const readReasons = read<string[]>('BUKALAPAK_REJECT_REASON_LIST', {
  name: 'GET_SALES_BUKALAPAK_REJECT_REASON_LIST_ACTION',
  // An empty list counts as a failure, since a rejection needs a reason to choose. The array check
  // has to come before `length`, which would throw on null.
  judge: (response) =>
    byStatus(response) && Array.isArray(response.data.data) && response.data.data.length > 0,
});
/**
 * Takes no parameters, so whatever a caller passes, an event for instance, never reaches the
 * request.
 */
export const GET_SALES_BUKALAPAK_REJECT_REASON_LIST_ACTION = () => readReasons();
/**
 * Both `reason` and `reject_reason` are required, and the type doesn't let one stand in for the
 * other.
 */
export const POST_SALES_BUKALAPAK_SET_REJECTED_ACTION = write<
  unknown,
  { id: Id; reason: string; reject_reason: string }
>('POST', 'BUKALAPAK_SET_STATUS_REJECTED', done);

/**
 * Bulk requests name the shop with each order, so one request can mix orders of several shops.
 */
type OrderKey = { id: Id; store_seller_id?: Id };

export const POST_SALES_BUKALAPAK_SAVE_SINGLE_ORDER_ACTION = write<unknown, { id: Id }>(
  'POST',
  'BUKALAPAK_SAVE_ORDER',
  done,
);
export const POST_SALES_BUKALAPAK_BULK_SAVE_ACTION = saveMarketplaceOrders<OrderKey>(
  'BUKALAPAK_BULK_SAVE_ORDERS',
  'POST_SALES_BUKALAPAK_BULK_SAVE_ACTION',
);
/**
 * The body is a bare array, and `only_delete_order_zemtak` is set for each order, not once for the
 * request.
 */
export const POST_SALES_BUKALAPAK_BULK_DELETE_ACTION = write<
  unknown,
  (OrderKey & { only_delete_order_zemtak: 0 | 1 })[]
>('POST', 'BUKALAPAK_BULK_DELETE_ORDERS', done);
/** Sets the status of the linked sales order. */
export const POST_SALES_BUKALAPAK_UPDATE_STATUS_ORDER_ACTION = write<
  unknown,
  { order_id_zemtak?: Id | null; status_code_zemtak: OrderStatus }
>('POST', 'BUKALAPAK_UPDATE_STATUS_ZEMTAK', done);
/**
 * `status` can only be 1, so a caution can be set through this action but not reset.
 */
export const SALES_BUKALAPAK_UPDATE_CAUTION_ACTION = write<
  unknown,
  { id: Id; status: 1; type: string | number }
>('POST', 'BUKALAPAK_UPDATE_CAUTION', { overlay: false, done: 'successfully_updated' });

const saveTransaction = saveDocument('BUKALAPAK_DOWNLOAD_ORDER');
/**
 * Renames the order's shop field to the one that the request expects. An invoice number of 12
 * gives the file name Bukalapak_12_12.pdf.
 */
export const DOWNLOAD_BUKALAPAK_ORDER_ACTION = ({
  seller_bukalapak_id,
  order_id_bukalapak,
  invoice_num,
}: BukalapakOrder) =>
  saveTransaction(
    { store_seller_id: seller_bukalapak_id, order_id_bukalapak },
    `Bukalapak_${invoice_num}_${invoice_num}.pdf`,
  );

/**
 * Uses the same endpoint as the two searches below, but returns the matches to the caller and
 * leaves Redux alone.
 */
export const GET_SALES_BUKALAPAK_PRODUCT_SEARCH_ACTION = readList<StoreProductCandidate>(
  'BUKALAPAK_SEARCH_ZEMTAK_PRODUCT',
);
const searchAll = load<StoreProductCandidate[]>(
  'BUKALAPAK_SEARCH_ZEMTAK_PRODUCT',
  setBukalapakSearchZemtakProduct,
  { name: 'BUKALAPAK_SEARCH_ZEMTAK_PRODUCT', ...mayBeEmpty },
);
/**
 * Keeps only the first match: from [a, b] it stores a. With an empty list `first` is undefined.
 */
const searchFirst = load<StoreProductCandidate[]>(
  'BUKALAPAK_SEARCH_ZEMTAK_PRODUCT',
  ([first]) => setBukalapakZemtakProduct(first),
  { name: 'BUKALAPAK_SEARCH_ZEMTAK_PRODUCT', ...mayBeEmpty },
);
/** Thunk: searches the store's products and puts the first match, or all of them, in Redux. */
export const BUKALAPAK_SEARCH_ZEMTAK_PRODUCT = (query: ListQuery, isSingle: boolean) => async () => {
  // Both searches take the same query and differ only in what they store. The await is needed
  // because the status is known only after the response.
  const { status } = await (isSingle ? searchFirst : searchAll)(query);
  if (!status) dispatch(setBukalapakZemtakProduct([]));
};

const readProduct = read<{ price?: number | string }>('BUKALAPAK_PRODUCT_SINGLE_DETAIL', {
  name: 'GET_SALES_BUKALAPAK_PRODUCT_SINGLE_DETAIL_ACTION',
});
/**
 * The id and the type go in a list apart from the query, and their order matters: product 5 of
 * type "x" is passed as [5, "x"].
 */
export const GET_SALES_BUKALAPAK_PRODUCT_SINGLE_DETAIL_ACTION = (query: ListQuery, id: Id, type: string) =>
  readProduct(query, [id, type]);
/**
 * Links two ids that are easily confused: `product_id` is the marketplace's product,
 * `product_id_zemtak` the store's own.
 */
export const POST_SALES_BUKALAPAK_CONNECT_PRODUCT_ACTION = write<
  unknown,
  { product_id: Id; type: string; product_id_zemtak: Id; source_product: string; store_seller_id?: Id }
>('POST', 'BUKALAPAK_CONNECT_PRODUCT', done);
