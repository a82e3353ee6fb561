import type { Endpoint, ListQuery } from '@/services/endpoint';
import { readList } from '@/services/makers';
import type { Flag, Id } from '@/state/records';

// What the marketplaces have in common. Where they call the same thing by different names, each name is here.

/** A shop that the store has on a marketplace; with the status "X" it is not connected any more. */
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
  /** 1 when it is paired with a product of the store, 2 when it isn't. */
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
  /** Some marketplaces name their state here by its code, others by its text. */
  status?: string;
  status_desc?: string;
  /** Whether it is in the store's own sales. */
  status_save?: Flag;
  /** The order in the store's own sales that was made from it. */
  order_id_zemtak?: Id | null;
  invoice_zemtak?: string | null;
  status_code_zemtak?: string | null;
  shop_id?: Id;
  shop_name?: string | null;
  /** The picture of the first product. */
  logo?: string | null;
  image?: string | null;
  /** The buyer wants to call it off. */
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

/** A product of the store that can be paired with one of a marketplace. */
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

/** How many orders are in the store's sales, and how many wait for it. */
export type SavedTotals = { total_saved?: number; total_unsaved?: number };

/** Reads the orders of a marketplace, and how many of them are in the store's sales. */
export function readMarketplaceOrders<Order extends MarketplaceOrder>(endpoint: Endpoint, name: string) {
  const read = readList<Order>(endpoint, { name });
  return async (query?: ListQuery) => {
    const result = await read(query);
    const { total_saved = 0, total_unsaved = 0 } = result.status ? (result.body as SavedTotals) : {};
    const totals = { total_saved, total_unsaved };
    return { ...result, ...totals, summary: totals };
  };
}
