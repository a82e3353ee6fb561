import { products, catalogueMasters, productSpecials } from './catalogue';
import {
  depositMasterAndSettings,
  loyaltyPoints,
  customers,
  suppliers,
  customerDepositTransactions,
} from './customers';
import { foodDelivery } from './foodDelivery';
import {
  franchiseMarketingMaterials,
  franchiseTrainingMaterials,
  franchiseIdentities,
  franchiseOutletReport,
  franchiseOutlets,
  franchiseRegions,
  franchisorDashboards,
} from './franchise';
import { inventory } from './inventory';
import { blibliOrders, lazadaOrders, shopeeOrders, tokopediaOrders, bukalapakOrders } from './marketplaces';
import { mobileStoreBuilder } from './mobileStore';
import { onlineOrdering } from './onlineOrder';
import { settlements, partnerProgramme, ppob, digitalPaymentSubmissions } from './payments';
import { posSettings } from './pos';
import { discountsAndPromotions } from './promotions';
import {
  generalLookups,
  session,
  userAndProfile,
  maps,
  notificationsAndStockInOut,
  newsAndDashboard,
  integrations,
  campaigns,
  customerSatisfactionSurveys,
  netPromoterSurveys,
} from './session';
import { shipping } from './shipping';
import { staffAttendanceAndRoles } from './staff';
import { storeSettings, supportAccess, satisfactionMeasures } from './store';
import { transactions, receiptSettings } from './transactions';
import { onlineWebsite } from './website';

export const ENDPOINTS = {
  ...generalLookups,
  ...session,
  ...blibliOrders,
  ...storeSettings,
  ...userAndProfile,
  ...shipping,
  ...settlements,
  ...maps,
  ...notificationsAndStockInOut,
  ...newsAndDashboard,
  ...products,
  ...depositMasterAndSettings,
  ...loyaltyPoints,
  ...customers,
  ...catalogueMasters,
  ...partnerProgramme,
  ...suppliers,
  ...discountsAndPromotions,
  ...mobileStoreBuilder,
  ...staffAttendanceAndRoles,
  ...inventory,
  ...posSettings,
  ...onlineWebsite,
  ...integrations,
  ...productSpecials,
  ...transactions,
  ...receiptSettings,
  ...supportAccess,
  ...onlineOrdering,
  ...foodDelivery,
  ...ppob,
  ...lazadaOrders,
  ...shopeeOrders,
  ...digitalPaymentSubmissions,
  ...satisfactionMeasures,
  ...tokopediaOrders,
  ...bukalapakOrders,
  ...franchiseMarketingMaterials,
  ...franchiseTrainingMaterials,
  ...franchiseIdentities,
  ...franchiseOutletReport,
  ...franchiseOutlets,
  ...franchiseRegions,
  ...franchisorDashboards,
  ...customerDepositTransactions,
  ...campaigns,
  ...customerSatisfactionSurveys,
  ...netPromoterSurveys,
} as const;

export type EndpointKey = keyof typeof ENDPOINTS;
