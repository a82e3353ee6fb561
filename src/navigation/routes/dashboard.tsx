import { SideBar } from '@/components/menu/SideBar';
import { screen } from '../screen';
import { makeDrawer } from '../drawer';

/** Params that select one of the screen's tabs. */
type Tab<Name extends string> = { screen?: Name } | undefined;

export type DashboardRoutes = {
  NEWS_SCREEN: { slug?: string } | undefined;
  DASHBOARD_SCREEN: undefined;
  STORE_SCREEN: undefined;
  STORES_SCREEN: undefined;
  PRODUCTS_SCREEN: Tab<'PRODUCT_SCREEN'>;
  INVENTORY_SCREEN: Tab<'INCOMING_SCREEN'>;
  DEPOSIT_SCREEN: undefined;
  SPECIAL_SCREEN: undefined;
  BRANCH_SCREEN: undefined;
  LOYALTY_POINT_SCREEN: undefined;
  PROMOTION_MATERIALS_SCREEN: undefined;
  VOUCHER_DISCOUNT_SCREEN: undefined;
  CUSTOMER_SUPPLIERS_SCREEN: Tab<'SUPPLIER_SCREEN'>;
  SALES_SCREEN: undefined;
  PURCHASE_SCREEN: undefined;
  DIGITAL_PAYMENT_SCREEN: undefined;
  ONLINE_ORDERS_SCREEN: undefined;
  ONLINE_STORE_SCREEN: undefined;
  MOBILE_STORE_SCREEN: undefined;
  MOBILE_STORE_SCREEN_V2: undefined;
  FOOD_DELIVERY_SCREEN: undefined;
  MARKETPLACES_SCREEN: undefined;
  STAFF_SCREEN: undefined;
  STAFF_ROLE_SCREEN: undefined;
  ATTENDANCE_SCREEN: undefined;
  INCOME_EXPENSES_SCREEN: undefined;
  SETTLEMENT_SCREEN: undefined;
  REPORT_SCREEN: { notificationParams?: 'product-expired' | 'product-warning' } | undefined;
  PPOB_SCREEN: undefined;
  ACCOUNTANCY_SCREEN: undefined;
  ACCOUNTANCY_THIRDPARTY_SCREEN: undefined;
  POS_SCREEN: Tab<'CUSTOMER_SATISFACTION_SCREEN'>;
  NOTIFICATION_SETTING_SCREEN: undefined;
  KIOSK_SCREEN: undefined;
  CURRENCY_SCREEN: undefined;
  SHIPPING_SCREEN: undefined;
  ROUNDING_SCREEN: undefined;
  TAX_FEES_SCREEN: undefined;
  SUPPORT_ACCESS_SCREEN: undefined;
  SALES_RECEIPT_SCREEN: undefined;
  PARTNER_CAPITAL_SCREEN: undefined;
  HELP_CENTER_SCREEN: undefined;
  NOTIFICATION_SCREEN: undefined;
  SMARTFINDER_SCREEN: undefined;
  MAILS_SCREEN: undefined;
  FRANCHISE_SCREEN: undefined;
};

export const DashboardNavigator = makeDrawer<DashboardRoutes>(
  {
    NEWS_SCREEN: {
      screen: screen(() => import('@/modules/home/news/News'), 'News'),
      header: 'dashboard',
      title: 'news',
    },
    DASHBOARD_SCREEN: {
      screen: screen(() => import('@/modules/home/dashboard/Dashboard'), 'Dashboard'),
      header: 'dashboard',
      title: 'dashboard',
    },
    STORE_SCREEN: {
      screen: screen(() => import('@/modules/store/Store'), 'Store'),
      header: 'dashboard',
      title: 'store',
    },
    STORES_SCREEN: {
      screen: screen(() => import('@/modules/store/Stores'), 'Stores'),
      header: 'dashboard',
      title: 'your_stores',
    },
    PRODUCTS_SCREEN: {
      screen: screen(() => import('@/modules/products/Products'), 'Products'),
      header: 'dashboard',
      title: 'sections.products',
    },
    INVENTORY_SCREEN: {
      screen: screen(() => import('@/modules/inventory/Inventory'), 'Inventory'),
      header: 'dashboard',
      title: 'inventory',
    },
    DEPOSIT_SCREEN: {
      screen: screen(() => import('@/modules/deposits/Deposits'), 'Deposits'),
      header: 'dashboard',
      title: 'deposit',
    },
    SPECIAL_SCREEN: {
      screen: screen(() => import('@/modules/specials/Specials'), 'Specials'),
      header: 'dashboard',
      title: 'special',
    },
    BRANCH_SCREEN: {
      screen: screen(() => import('@/modules/store/branches/Branchs'), 'Branchs'),
      header: 'dashboard',
      title: 'crm',
    },
    LOYALTY_POINT_SCREEN: {
      screen: screen(() => import('@/modules/loyalty/LoyaltyPoint'), 'LoyaltyPoint'),
      header: 'dashboard',
      title: 'loyaltyPoint',
    },
    PROMOTION_MATERIALS_SCREEN: {
      screen: screen(() => import('@/modules/promotions/PromotionMaterials'), 'PromotionMaterials'),
      header: 'dashboard',
      title: 'downloadMaterialPromotion',
    },
    VOUCHER_DISCOUNT_SCREEN: {
      screen: screen(() => import('@/modules/promotions/VoucherDiscounts'), 'VoucherDiscounts'),
      header: 'dashboard',
      title: 'voucherDiscount',
    },
    CUSTOMER_SUPPLIERS_SCREEN: {
      screen: screen(() => import('@/modules/people/CustomerSuppliers'), 'CustomerSuppliers'),
      header: 'dashboard',
      title: 'customerSupplier',
    },
    SALES_SCREEN: {
      screen: screen(() => import('@/modules/transactions/sales/Sales'), 'Sales'),
      header: 'dashboard',
      title: 'sales',
    },
    PURCHASE_SCREEN: {
      screen: screen(() => import('@/modules/transactions/purchases/Purchases'), 'Purchases'),
      header: 'dashboard',
      title: 'purchase',
    },
    DIGITAL_PAYMENT_SCREEN: {
      screen: screen(() => import('@/modules/payments/digital/DigitalPayment'), 'DigitalPayment'),
      header: 'dashboard',
      title: 'digitalPayment',
    },
    ONLINE_ORDERS_SCREEN: {
      screen: screen(() => import('@/modules/onlinesales/onlineorder/OnlineOrders'), 'OnlineOrders'),
      header: 'dashboard',
      title: 'onlineOrder',
    },
    ONLINE_STORE_SCREEN: {
      screen: screen(() => import('@/modules/onlinesales/onlinestore/OnlineStore'), 'OnlineStore'),
      header: 'dashboard',
      title: 'onlineStore',
    },
    MOBILE_STORE_SCREEN: {
      screen: screen(() => import('@/modules/onlinesales/mobilestore/v1/MobileStoreV1'), 'MobileStoreV1'),
      header: 'dashboard',
      title: 'mobileStore1',
    },
    MOBILE_STORE_SCREEN_V2: {
      screen: screen(
        () => import('@/modules/onlinesales/mobilestore/builder/hub/HomeMobileStore'),
        'HomeMobileStore',
      ),
      header: 'dashboard',
      title: 'mobileStore2',
    },
    FOOD_DELIVERY_SCREEN: {
      screen: screen(() => import('@/modules/onlinesales/fooddelivery/list/FoodDelivery'), 'FoodDelivery'),
      header: 'dashboard',
      title: 'foodDelivery',
    },
    MARKETPLACES_SCREEN: {
      screen: screen(
        () => import('@/modules/transactions/sales/marketplaces/hub/Marketplaces'),
        'Marketplaces',
      ),
      header: 'dashboard',
      title: 'marketplace',
    },
    STAFF_SCREEN: {
      screen: screen(() => import('@/modules/staff/Staff'), 'Staff'),
      header: 'dashboard',
      title: 'staff',
    },
    STAFF_ROLE_SCREEN: {
      screen: screen(() => import('@/modules/staff/roles/StaffRole'), 'StaffRole'),
      header: 'dashboard',
      title: 'staffRole',
    },
    ATTENDANCE_SCREEN: {
      screen: screen(() => import('@/modules/attendance/Attendance'), 'Attendance'),
      header: 'dashboard',
      title: 'presence',
    },
    INCOME_EXPENSES_SCREEN: {
      screen: screen(() => import('@/modules/transactions/cash/IncomeExpenses'), 'IncomeExpenses'),
      header: 'dashboard',
      title: 'incomeExpense',
    },
    SETTLEMENT_SCREEN: {
      screen: screen(() => import('@/modules/payments/settlements/Settlements'), 'Settlements'),
      header: 'dashboard',
      title: 'settlement',
    },
    REPORT_SCREEN: {
      screen: screen(() => import('@/modules/home/reports/Reports'), 'Reports'),
      header: 'dashboard',
      title: 'report',
    },
    PPOB_SCREEN: {
      screen: screen(() => import('@/modules/payments/ppob/PPOBActivation'), 'PPOBActivation'),
      header: 'dashboard',
      title: 'ppob',
    },
    ACCOUNTANCY_SCREEN: {
      screen: screen(() => import('@/modules/home/accountancy/Accountancy'), 'Accountancy'),
      header: 'dashboard',
      title: 'accountancy',
    },
    ACCOUNTANCY_THIRDPARTY_SCREEN: {
      screen: screen(
        () => import('@/modules/home/accountancy/ThirdpartyAccountancy'),
        'ThirdpartyAccountancy',
      ),
      header: 'dashboard',
      title: 'thirdpartyAccountancy',
    },
    POS_SCREEN: {
      screen: screen(() => import('@/modules/settings/pos/POS'), 'POS'),
      header: 'dashboard',
      title: 'pos',
    },
    NOTIFICATION_SETTING_SCREEN: {
      screen: screen(() => import('@/modules/home/templates/NotificationSetting'), 'NotificationSetting'),
      header: 'dashboard',
      title: 'notification',
    },
    KIOSK_SCREEN: {
      screen: screen(() => import('@/modules/settings/kiosk/Kiosk'), 'Kiosk'),
      header: 'dashboard',
      title: 'kiosk',
    },
    CURRENCY_SCREEN: {
      screen: screen(() => import('@/modules/settings/currencies/Currency'), 'Currency'),
      header: 'dashboard',
      title: 'currency',
    },
    SHIPPING_SCREEN: {
      screen: screen(() => import('@/modules/onlinesales/shipping/Shipping'), 'Shipping'),
      header: 'dashboard',
      title: 'shipping',
    },
    ROUNDING_SCREEN: {
      screen: screen(() => import('@/modules/settings/rounding/Rounding'), 'Rounding'),
      header: 'dashboard',
      title: 'rounding',
    },
    TAX_FEES_SCREEN: {
      screen: screen(() => import('@/modules/settings/taxes/TaxFees'), 'TaxFees'),
      header: 'dashboard',
      title: 'taxFees',
    },
    SUPPORT_ACCESS_SCREEN: {
      screen: screen(() => import('@/modules/settings/support/SupportAccess'), 'SupportAccess'),
      header: 'dashboard',
      title: 'supportAccess',
    },
    SALES_RECEIPT_SCREEN: {
      screen: screen(() => import('@/modules/settings/receipt/SalesReceipt'), 'SalesReceipt'),
      header: 'dashboard',
      title: 'salesReceipt',
    },
    PARTNER_CAPITAL_SCREEN: {
      screen: screen(() => import('@/modules/payments/partner/PartnerCapitals'), 'PartnerCapitals'),
      header: 'dashboard',
      title: 'joinPartnerCapital',
    },
    HELP_CENTER_SCREEN: {
      screen: screen(() => import('@/modules/home/help/HelpCenter'), 'HelpCenter'),
      header: 'dashboard',
      title: 'helpCenter',
    },
    NOTIFICATION_SCREEN: {
      screen: screen(() => import('@/modules/home/notifications/Notifications'), 'Notifications'),
      header: 'dashboard',
      title: 'notification',
    },
    SMARTFINDER_SCREEN: {
      screen: screen(() => import('@/modules/home/finder/SmartFinders'), 'SmartFinders'),
      header: 'dashboard',
      title: 'smartfinder',
    },
    MAILS_SCREEN: {
      screen: screen(() => import('@/modules/profile/Mails'), 'Mails'),
      header: 'dashboard',
      title: 'mail',
    },
    FRANCHISE_SCREEN: {
      screen: screen(() => import('@/modules/franchise/myfranchise/Franchise'), 'Franchise'),
      header: 'dashboard',
      title: 'franchise',
    },
  },
  {
    initialRouteName: 'NEWS_SCREEN',
    drawerContent: (props) => <SideBar {...props} />,
    screenOptions: { drawerType: 'front', overlayColor: '#0000004D', freezeOnBlur: false },
  },
);
