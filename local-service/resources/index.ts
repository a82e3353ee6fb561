import type { Declaration } from '../engine/declare';
import { buyPrices } from './buyPrices';
import { cash } from './cash';
import { customers } from './customers';
import { dashboards } from './dashboard';
import { foodDelivery } from './foodDelivery';
import { franchiseMaterials } from './franchiseMaterials';
import { franchiseOutlets } from './franchiseOutlets';
import { franchiseReport } from './franchiseReport';
import { home } from './home';
import { inventory } from './inventory';
import { maps } from './maps';
import { marketplaces } from './marketplaces';
import { mobileStore } from './mobileStore';
import { notices } from './notifications';
import { onlineOrder } from './onlineOrder';
import { payments } from './payments';
import { posSettings } from './posSettings';
import { ppob } from './ppob';
import { productParts } from './productParts';
import { products } from './products';
import { productSearch } from './productSearch';
import { promotions } from './promotions';
import { purchaseReturns } from './purchaseReturns';
import { purchases } from './purchases';
import { receipts } from './receipts';
import { sales } from './sales';
import { salesReturns } from './salesReturns';
import { session } from './session';
import { shipping } from './shipping';
import { specials } from './specials';
import { staff } from './staff';
import { stockReport } from './stockReport';
import { stores } from './stores';
import { structures } from './structures';
import { surveys } from './surveys';
import { website } from './website';

export const resources: Declaration[] = [
  ...buyPrices,
  ...cash,
  ...customers,
  ...dashboards,
  ...foodDelivery,
  ...franchiseMaterials,
  ...franchiseOutlets,
  ...franchiseReport,
  ...home,
  ...inventory,
  ...maps,
  ...marketplaces,
  ...mobileStore,
  ...notices,
  ...onlineOrder,
  ...payments,
  ...posSettings,
  ...receipts,
  ...ppob,
  ...productParts,
  ...products,
  ...productSearch,
  ...promotions,
  ...purchaseReturns,
  ...purchases,
  ...sales,
  ...salesReturns,
  ...session,
  ...shipping,
  ...specials,
  ...staff,
  ...stockReport,
  ...stores,
  ...structures,
  ...surveys,
  ...website,
];
