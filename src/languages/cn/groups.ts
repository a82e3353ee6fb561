import { modAccounting } from './modAccounting';
import { modAttend } from './modAttend';
import { modCustomer } from './modCustomer';
import { modDashboard } from './modDashboard';
import { modDeposit } from './modDeposit';
import { modDigitalPay } from './modDigitalPay';
import { modDiscount } from './modDiscount';
import { modFranchise } from './modFranchise';
import { modGlobal } from './modGlobal';
import { modIncomeExpense } from './modIncomeExpense';
import { modInventory } from './modInventory';
import { modMarketplace } from './modMarketplace';
import { modMobileStore } from './modMobileStore';
import { modNotification } from './modNotification';
import { modOnlineOrder } from './modOnlineOrder';
import { modPOS } from './modPOS';
import { modPartner } from './modPartner';
import { modProduct } from './modProduct';
import { modProfile } from './modProfile';
import { modPurchase } from './modPurchase';
import { modSalesReceipt } from './modSalesReceipt';
import { modSetting } from './modSetting';
import { modSettlement } from './modSettlement';
import { modSite } from './modSite';
import { modSpecialType } from './modSpecialType';
import { modStore } from './modStore';

export const groups = {
  modAccounting,
  modAttend,
  modCustomer,
  modDashboard,
  modDeposit,
  modDigitalPay,
  modDiscount,
  modFranchise,
  modGlobal,
  modIncomeExpense,
  modInventory,
  modMarketplace,
  modMobileStore,
  modNotification,
  modOnlineOrder,
  modPOS,
  modPartner,
  modProduct,
  modProfile,
  modPurchase,
  modSalesReceipt,
  modSetting,
  modSettlement,
  modSite,
  modSpecialType,
  modStore,
};
