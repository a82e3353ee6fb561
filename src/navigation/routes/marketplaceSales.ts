/*
 * Merges the route tables of five marketplaces into one stack, so their screens share a single
 * navigator. Each marketplace keeps its own param types and table; here they are only intersected
 * and spread.
 */
import { makeStack } from '../table';
import { blibliRoutes, type BlibliRoutes } from './marketplaces/blibli';
import { bukalapakRoutes, type BukalapakRoutes } from './marketplaces/bukalapak';
import { lazadaRoutes, type LazadaRoutes } from './marketplaces/lazada';
import { shopeeRoutes, type ShopeeRoutes } from './marketplaces/shopee';
import { tokopediaRoutes, type TokopediaRoutes } from './marketplaces/tokopedia';

export type MarketplaceSalesRoutes = BlibliRoutes &
  LazadaRoutes &
  BukalapakRoutes &
  ShopeeRoutes &
  TokopediaRoutes;

/**
 * A later spread replaces an earlier entry with the same key. The marketplace prefix on the route
 * names keeps the five sets apart, so the spread order does not matter.
 */
export const MarketplaceSalesNavigator = makeStack<MarketplaceSalesRoutes>({
  ...blibliRoutes,
  ...lazadaRoutes,
  ...bukalapakRoutes,
  ...shopeeRoutes,
  ...tokopediaRoutes,
});
