import { language } from '@/languages';
import type { Endpoint, ListQuery } from '@/services/endpoint';
import {
  byStatus,
  perform,
  readList,
  write,
  type ActionOptions,
  type ListResult,
  type Method,
} from '@/services/factories';
import type { Flag, Id } from '@/state/records';

// Shared by all marketplaces. Where they name the same field differently, the types list every name.

/** Status "X" means disconnected. */
export type MarketplaceShop = {
  id: Id;
  shop_name: string;
  photo?: string | null;
  status?: string;
  /** The marketplace's own key of the shop. */
  shop_id?: Id;
  store_seller_id?: Id;
  total_product_bukalapak?: number | string;
  total_of_product?: number | string;
  total_products?: number | string;
};

export type MarketplaceLine = {
  id?: Id;
  name: string;
  sku?: string | null;
  qty?: number | string | null;
  quantity?: number | string | null;
  image?: string | null;
  pictures?: string | null;
  price?: number | string | null;
  category?: string | null;
  stock?: number | string | null;
  /** 1 when paired with one of the store's products, 2 when not. */
  status_pair: number | string;
  is_edited?: Flag;
  type?: string;
  product_id?: Id;
  product_id_shopee?: Id;
  product_id_tokopedia?: Id;
};

export type MarketplaceOrder = {
  id: Id;
  invoice_num: string;
  /** A status code or a status text, depending on the marketplace. */
  status?: string;
  status_desc?: string;
  /** Whether it has been saved as a sales order. */
  status_save?: Flag;
  /** The sales order created from it. */
  order_id_zemtak?: Id | null;
  invoice_zemtak?: string | null;
  status_code_zemtak?: string | null;
  shop_id?: Id;
  shop_name?: string | null;
  /** The picture of the first product. */
  logo?: string | null;
  image?: string | null;
  /** The buyer has requested a cancellation. */
  is_request_cancel?: Flag;
  buy_date?: string;
  buyer_name?: string | null;
  buyer_phone?: string | null;
  address_full?: string | null;
  shipping_agency?: string | null;
  grand_total?: number | string;
  fgrand_total?: string;
  products?: MarketplaceLine[];
};

/** A store product that can be paired with a marketplace product. */
export type StoreProductCandidate = {
  id: Id;
  type: string;
  name: string;
  photo_md?: string | null;
  /** A number, or "Unlimited". */
  qty?: number | string | null;
  sku?: string | null;
  sell_price?: number | string | null;
  discount_product?: number | string | null;
  category?: string | null;
  fsell_price_pos?: string | null;
  fprice?: string | null;
};

/** How many orders are, and are not, saved into the store's sales. */
export type SavedTotals = { total_saved?: number; total_unsaved?: number };

/** `summary` holds the totals only when the response has them; beside it they default to 0. */
export function readMarketplaceOrders<Order extends MarketplaceOrder>(endpoint: Endpoint, name: string) {
  const read = readList<Order>(endpoint, { name });
  return async (query?: ListQuery) => {
    const result = await read(query);
    const { total_saved: saved, total_unsaved: unsaved } = result.status ? (result.body as SavedTotals) : {};
    const totals = { total_saved: Number(saved ?? 0), total_unsaved: Number(unsaved ?? 0) };
    const hasTotals = [saved, unsaved].every((total) => total !== undefined && total !== null);
    const summary: SavedTotals = hasTotals ? totals : {};
    return { ...result, ...totals, summary };
  };
}

/** Starts a shop's sync. A silent one, for one of several shops, has no overlay and reports only a failure. */
export const syncShop =
  (name: string, method: Method, endpoint: Endpoint, text: 'wait10SyncOrder' | 'wait10SyncProducts') =>
  (query: ListQuery, shopName = '', silent = false) =>
    perform({
      name,
      method,
      endpoint,
      query,
      overlay: !silent,
      isCommand: true,
      ifMissing: {},
      done: silent ? undefined : () => language.modMarketplace[text].join(shopName),
    });

/** For a label or an invoice: any response that is not text counts as a failure. */
export const htmlResponse: ActionOptions<string> = {
  fail: 'both',
  expectsText: true,
  judge: (response) => byStatus(response) && typeof response.data === 'string',
  pick: (body) => body as unknown as string,
};

/** An order that a bulk save skipped. It has too few fields to stand in for the order. */
type SaveFailure = { id: Id; invoice_num?: string; message?: string };

/** Saves what can be saved; `failed_save` counts the rest, and `data` lists it. */
export function saveMarketplaceOrders<Key extends { id: Id }>(endpoint: Endpoint, name: string) {
  const save = write<SaveFailure[], Key[]>('POST', endpoint, {
    name,
    done: ({ failed_save }) => (Number(failed_save) ? undefined : 'success'),
  });
  return async (orders: Key[]) => {
    const result = await save(orders);
    const failed_save = Number((result.body as { failed_save?: number }).failed_save ?? 0);
    const data = result.status && Array.isArray(result.data) ? result.data : [];
    return { status: result.status, isUncertain: result.isUncertain, data, failed_save };
  };
}

/** First and last day of an order sync, as "YYYY-MM-DD". */
export type SyncDays = { start: string; end: string };

/** `shop` is absent for all shops, `isSaved` for both saved and unsaved orders. */
export type MarketplaceFilter = { shop?: Partial<MarketplaceShop>; isSaved?: boolean; isForDelete?: boolean };

type Outcome = Promise<{ status: boolean }>;
type Deletion = { status: boolean; isUncertain?: boolean; deleted?: Id[] };

/** What the shared sync and bulk screens need from a marketplace, whatever it calls its keys. */
export type MarketplaceApi = {
  readOrders: (query: ListQuery) => Promise<ListResult<MarketplaceOrder>>;
  filterQuery: (filter: MarketplaceFilter) => ListQuery;
  syncOrders: (shop: MarketplaceShop, days: SyncDays, silent?: boolean) => Outcome;
  syncProducts: (shop: MarketplaceShop, silent?: boolean) => Outcome;
  saveOrders: (orders: MarketplaceOrder[]) => ReturnType<ReturnType<typeof saveMarketplaceOrders>>;
  /** `onlySales` deletes just the sales orders made from them. Some may be `deleted` before one fails. */
  deleteOrders: (orders: MarketplaceOrder[], onlySales: boolean) => Promise<Deletion>;
};
