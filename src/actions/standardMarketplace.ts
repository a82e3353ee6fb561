import type { TextKey } from '@/languages';
import type { Endpoint, ListQuery } from '@/services/endpoint';
import { perform, read, readAll, readList, type ActionResult, type ListResult } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import {
  readMarketplaceOrders,
  saveMarketplaceOrders,
  syncShop,
  type MarketplaceApi,
  type MarketplaceLine,
  type MarketplaceOrder,
  type MarketplaceShop,
  type StoreProductCandidate,
} from './marketplaceOrders';

// Of Blibli and Lazada only the paths are known. The methods, keys and bodies here and in their two files follow
// the other marketplaces and have not been checked against the real service.

export type StandardApi = MarketplaceApi & {
  readShops: () => Promise<{ status: boolean; data: MarketplaceShop[] }>;
  readOrder: (order: MarketplaceOrder) => Promise<ActionResult<Partial<MarketplaceOrder>>>;
  saveOrder: (order: MarketplaceOrder) => Promise<{ status: boolean }>;
  searchProducts: (order: MarketplaceOrder, query?: ListQuery) => Promise<ListResult<StoreProductCandidate>>;
  pair: (
    order: MarketplaceOrder,
    line: MarketplaceLine,
    product: StoreProductCandidate,
  ) => Promise<{ status: boolean }>;
};

type ShopKeys = { merchant_blibli_id?: Id; seller_lazada_id?: Id };
type OrderKeys = ShopKeys & { id: Id; order_no_lazada?: Id };
type PairBody = ShopKeys &
  Pick<MarketplaceLine, 'product_id' | 'type'> & {
    product_id_zemtak: Id;
    source_product: StoreProductCandidate['type'];
  };

type Declaration = {
  prefix: 'SALES_BLIBLI' | 'SALES_LAZADA';
  /** The field that names the shop: an order carries it, and a shop sends its `id` under it. */
  shopKey: keyof ShopKeys;
  /** The fields that name an order in a request. */
  keysOf: (order: MarketplaceOrder) => OrderKeys;
};

const post = (endpoint: Endpoint, body: OrderKeys | OrderKeys[] | PairBody, done?: TextKey) =>
  perform({ name: endpoint, method: 'POST', endpoint, body, overlay: true, done });

export function createStandardApi({ prefix, shopKey, keysOf }: Declaration): StandardApi {
  const readShops = readList<MarketplaceShop>(`${prefix}_MERCHANTS`, { name: `${prefix}_MERCHANTS` });
  const readOrder = read<Partial<MarketplaceOrder>>(`${prefix}_ORDER_DETAIL`, {
    name: `${prefix}_ORDER_DETAIL`,
  });
  const search = readList<StoreProductCandidate>(`${prefix}_PRODUCT_SEARCH_CONNECT`, {
    name: `${prefix}_PRODUCT_SEARCH_CONNECT`,
  });
  const syncOrders = syncShop(`${prefix}_SYNC_ORDERS`, 'GET', `${prefix}_SYNC_ORDERS`, 'wait10SyncOrder');
  const syncProducts = syncShop(
    `${prefix}_SYNC_PRODUCTS`,
    'GET',
    `${prefix}_SYNC_PRODUCTS`,
    'wait10SyncProducts',
  );
  const saveOrders = saveMarketplaceOrders(`${prefix}_BULK_SAVE_ORDERS`, `${prefix}_BULK_SAVE_ORDERS`);
  const shopOf = (order: MarketplaceOrder): ShopKeys => ({ [shopKey]: keysOf(order)[shopKey] });

  /** One request each: should the bulk endpoint ignore an "only the sale" flag, it would delete whole orders. */
  async function deleteSales(orders: MarketplaceOrder[]) {
    const inStore = pinStore();
    for (const [index, order] of orders.entries()) {
      const done = index === orders.length - 1 ? 'modMarketplace.successDelOrdZmt' : undefined;
      const result = await inStore(() => post(`${prefix}_DELETE_ORDER_ZMT`, keysOf(order), done));
      if (!result.status) return { ...result, deleted: orders.slice(0, index).map(({ id }) => id) };
    }
    return { status: true };
  }

  return {
    async readShops() {
      const { status, data } = await readAll(readShops());
      return { status, data: data.filter((shop) => shop.status !== 'X') };
    },
    readOrders: readMarketplaceOrders(`${prefix}_ORDERS`, `${prefix}_ORDERS`),
    filterQuery: ({ shop, isSaved }) => ({
      [shopKey]: shop?.id,
      status_save: isSaved === undefined ? undefined : Number(isSaved),
    }),
    readOrder: (order) => readOrder(keysOf(order)),
    syncOrders: ({ id, shop_name }, { start, end }) =>
      syncOrders({ [shopKey]: id, from_date: start, to_date: end }, shop_name),
    syncProducts: ({ id, shop_name }) => syncProducts({ [shopKey]: id }, shop_name),
    saveOrder: (order) =>
      post(`${prefix}_SAVE_SINGLE_ORDER`, keysOf(order), 'modMarketplace.successSaveOrder'),
    saveOrders: (orders) => saveOrders(orders.map(keysOf)),
    deleteOrders: (orders, onlySales) =>
      onlySales ? deleteSales(orders) : post(`${prefix}_BULK_DELETE_ORDERS`, orders.map(keysOf), 'success'),
    searchProducts: (order, query) => search({ ...query, ...shopOf(order) }),
    pair: (order, { product_id, type }, product) =>
      post(
        `${prefix}_PRODUCT_CONNECT`,
        { product_id, type, product_id_zemtak: product.id, source_product: product.type, ...shopOf(order) },
        'success',
      ),
  };
}
