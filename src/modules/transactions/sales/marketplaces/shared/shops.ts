import {
  GET_SALES_BUKALAPAK_MERCHANTS_ACTION,
  GET_SALES_TOKOPEDIA_MERCHANTS_ACTION,
  GET_SHOPEE_MERCHANTS_ACTION,
  type MarketplaceShop,
} from '@/actions/ServiceFacade';
import { readAll } from '@/services/factories';

export type ReadShops = () => Promise<{ status: boolean; data: MarketplaceShop[] }>;

const CONNECTED = { search_column: 'status', search_operator: '!=', search_text: 'X' };

export const readTokopediaShops: ReadShops = () => readAll(GET_SALES_TOKOPEDIA_MERCHANTS_ACTION(CONNECTED));
export const readShopeeShops: ReadShops = () => readAll(GET_SHOPEE_MERCHANTS_ACTION(CONNECTED));

/** The action reports an empty list as a failure; for the screens it means "no shops". */
export const readBukalapakShops: ReadShops = async () => {
  const { status, data, body } = await readAll(GET_SALES_BUKALAPAK_MERCHANTS_ACTION());
  return { status: status || Array.isArray(body?.data), data };
};
