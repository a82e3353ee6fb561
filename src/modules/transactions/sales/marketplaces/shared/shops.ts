/*
 * Gives the shop readers of three marketplaces one common signature, so that screens can take any
 * of them.
 */
import {
  GET_SALES_TOKOPEDIA_MERCHANTS_ACTION,
  GET_SHOPEE_MERCHANTS_ACTION,
  READ_BUKALAPAK_SHOPS_ACTION,
  type MarketplaceShop,
} from '@/actions/ServiceFacade';
import { readAll } from '@/services/factories';

export type ReadShops = () => Promise<{ status: boolean; data: MarketplaceShop[] }>;

/**
 * Leaves out shops whose status is X. The Tokopedia and Shopee readers send it, the Bukalapak
 * reader sends no condition.
 */
const CONNECTED = { search_column: 'status', search_operator: '!=', search_text: 'X' };

export const readTokopediaShops: ReadShops = () => readAll(GET_SALES_TOKOPEDIA_MERCHANTS_ACTION(CONNECTED));
export const readShopeeShops: ReadShops = () => readAll(GET_SHOPEE_MERCHANTS_ACTION(CONNECTED));
export const readBukalapakShops: ReadShops = () => readAll(READ_BUKALAPAK_SHOPS_ACTION());
