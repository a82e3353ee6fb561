/*
 * Connects the store with Shopee: it lists shops and orders, starts syncs, saves or deletes
 * orders, and links marketplace products to store products. Some exports run a request directly,
 * while the syncs and `SHOPEE_ORDER_SAVE` return an async function that must be dispatched or
 * called before anything is sent.
 */
import type { ListQuery } from '@/services/endpoint';
import { readList, trigger, write, type ActionOptions } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import {
  readMarketplaceOrders,
  type MarketplaceOrder,
  type MarketplaceShop,
  type StoreProductCandidate,
} from './marketplaceOrders';

export type ShopeeOrder = MarketplaceOrder & { shop_id: Id; shopee_shop_name?: string | null };

export const GET_SHOPEE_MERCHANTS_ACTION = readList<MarketplaceShop>('SHOPEE_LIST_MERCHANT');
export const GET_SHOPEE_ORDERS_ACTION = readMarketplaceOrders<ShopeeOrder>(
  'SHOPEE_ORDER',
  'GET_SHOPEE_ORDERS_ACTION',
);

const findOrders = readList<ShopeeOrder>('SHOPEE_ORDER', { name: 'GET_SHOPEE_ORDER_BY_ID' });
/**
 * Reads from the order list endpoint, so `dataRes` is a list even when the query matches one
 * order. `data` is handed on under that name, and just the status and `meta` go with it.
 */
export async function GET_SHOPEE_ORDER_BY_ID(query: ListQuery) {
  const { status, data: dataRes, meta } = await findOrders(query);
  return { status, dataRes, meta };
}

type Period = { shopee_shop_id: Id; create_from: string; create_to: string };
/**
 * The text may be at the top level or inside `data`, and both places are optional.
 */
type News = { message?: string; data?: { message?: string } | null };

/**
 * `named('Synced', 'Shop A')` gives `Synced on Shop A`, while without a shop the message stays as
 * it is.
 */
const named = (message = '', shop = '') => (shop ? `${message} on ${shop}` : message);
const syncOrders = trigger('POST', 'SHOPEE_SYNC_ORDER', { name: 'SHOPEE_SYNC_ORDER' });
const syncProducts = trigger('POST', 'SHOPEE_SYNC_PRODUCT', { name: 'SHOPEE_SYNC_PRODUCT' });

/** Both syncs are thunks that report through a toast only. */
export const SHOPEE_SYNC_ORDER = (query: Period, shop?: string) => async () => {
  await syncOrders(query, undefined, { done: (body) => named(body.message, shop) });
};
/**
 * The source of the text depends on the shop: with one, the top-level message is used and the
 * shop's name added; without one, the message inside `data` is shown.
 */
export const SHOPEE_SYNC_PRODUCT = (query: Period, shop?: string) => async () => {
  await syncProducts(query, undefined, {
    done: (body) => (shop ? named(body.message, shop) : (body as News).data?.message),
  });
};

const told: ActionOptions<unknown> = { done: 'success' };

/**
 * `shop_id` has to be passed even when it is undefined, while the bulk actions below require a
 * real value.
 */
type OrderKeys = { id: Id; shop_id: Id | undefined };
const saveOrder = write<unknown, OrderKeys>('POST', 'SHOPEE_ORDER_SAVE', {
  name: 'SHOPEE_ORDER_SAVE',
  ...told,
});
/** Thunk: saves a marketplace order as a sales order. */
export const SHOPEE_ORDER_SAVE = (body: OrderKeys, onSaved?: () => unknown) => async () => {
  // `onSaved` runs only after a successful save, and is awaited, so the thunk ends when that
  // follow-up work has ended.
  const { status } = await saveOrder(body);
  if (status) await onSaved?.();
};

export const POST_SHOPEE_SAVE_ORDER_BULK = write<unknown, { id: Id; shop_id: Id }[]>(
  'POST',
  'SHOPEE_SAVE_ORDER_BULK',
  told,
);
export const POST_SHOPEE_DELETE_ORDER_BULK = write<
  unknown,
  { id: Id; only_delete_order_zemtak: Flag; shop_id: Id }[]
>('POST', 'SHOPEE_DELETE_ORDER_BULK', told);

export const GET_SALES_SHOPEE_PRODUCT_SEARCH_ACTION = readList<StoreProductCandidate>(
  'SALES_SHOPEE_PRODUCT_SEARCH',
);
/**
 * Carries two product ids, one for each side of the link; the marketplace one may be left out.
 */
export const POST_SALES_SHOPEE_CONNECT_PRODUCT_ACTION = write<
  unknown,
  { product_id?: Id; type?: string; product_id_zemtak: Id; source_product: string }
>('POST', 'SALES_SHOPEE_PRODUCT_CONNECT', told);
