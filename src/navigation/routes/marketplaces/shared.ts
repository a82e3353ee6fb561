/*
 * Holds the param shapes and header titles that the marketplace route files have in common, so one
 * edit here reaches the tables that import them.
 */
import type { MarketplaceLine, MarketplaceShop } from '@/actions/marketplaceOrders';
import type { StoreRecord } from '@/state/records';

export type OfStore = { store: StoreRecord };
/**
 * Record is a type parameter here and hides TypeScript's built-in Record utility within this
 * alias.
 */
export type Detail<Record> = { title: string; dataOrder: Record };
export type Sync = { listStore: MarketplaceShop[] };
/**
 * Partial makes each shop field optional, so readers must handle a selection with missing fields,
 * even an empty object.
 */
export type Bulk = { selectedStore: Partial<MarketplaceShop> };
export type BulkDelete = Bulk & { delete_type: string };
/** An order line to pair with one of the store's products. */
export type Pairing<Record> = { dataOrder: Record; itemPair: MarketplaceLine };

export const ORDERS = 'marketplaces.sync_order';
export const PRODUCTS = 'marketplaces.sync_product';
export const PAIR = 'headings.connectProduct';
export const SAVE = 'modMarketplace.saveOrder';
export const DELETE = 'modMarketplace.deleteOrder';
