import type { TextKey } from '@/languages';
import type { ScreenName } from '../NavigationService';
import type { SidebarMenuItem } from './item';

type Extra = Partial<SidebarMenuItem>;
type Home = ScreenName<'DASHBOARD_NAVIGATOR'>;

/** An entry that leads to a screen of the drawer and shows only with the right to it. */
const to = (route: Home, name: TextKey, module?: string, extra: Extra = {}): SidebarMenuItem => ({
  name,
  stack: 'DASHBOARD_NAVIGATOR',
  route,
  ...(module && { module, disabled: 0 }),
  ...extra,
});

const icon = (name: string, source?: string): Extra => ({ icon: name, source });

/** An entry that only holds others. */
const group = (name: TextKey, glyph: Extra, menus: SidebarMenuItem[]): SidebarMenuItem => ({
  name,
  ...glyph,
  menus,
});

const forTill = { pos_required: true };

export const SIDEBAR_MENU: SidebarMenuItem[][] = [
  [
    to('DASHBOARD_SCREEN', 'dashboard', undefined, icon('home')),
    to('NEWS_SCREEN', 'news', undefined, icon('gift')),
    to('NOTIFICATION_SCREEN', 'notification', undefined, icon('bell')),
    to('SMARTFINDER_SCREEN', 'smartfinder', undefined, icon('search')),
  ],
  [
    group('product', icon('box'), [
      to('PRODUCTS_SCREEN', 'product', 'sub_product'),
      to('INVENTORY_SCREEN', 'inventory', 'inventory'),
      to('SPECIAL_SCREEN', 'special', 'special'),
    ]),
    group('transaction', icon('shopping-cart'), [
      to('SALES_SCREEN', 'sales', 'sales'),
      to('PURCHASE_SCREEN', 'purchase', 'purchase'),
      to('INCOME_EXPENSES_SCREEN', 'incomeExpense', 'income_and_expenses'),
    ]),
    group('customerSupplier', icon('users'), [
      to('CUSTOMER_SUPPLIERS_SCREEN', 'customerSupplier', 'customers'),
      to('DEPOSIT_SCREEN', 'deposit', 'deposit'),
      to('LOYALTY_POINT_SCREEN', 'loyaltyPoint', 'loyalty_point'),
      to('BRANCH_SCREEN', 'crm', 'crm'),
    ]),
    group('discount', icon('percent'), [
      to('VOUCHER_DISCOUNT_SCREEN', 'voucherDiscount', 'voucher_and_discount'),
      to('PROMOTION_MATERIALS_SCREEN', 'downloadMaterialPromotion', 'voucher_and_discount'),
    ]),
  ],
  [
    group('onlineSales', icon('globe'), [
      to('ONLINE_ORDERS_SCREEN', 'onlineOrder', 'online_order'),
      to('ONLINE_STORE_SCREEN', 'onlineStore', 'online_store'),
      group('mobileApp', {}, [
        to('MOBILE_STORE_SCREEN', 'mobileStore1', 'mobile_store'),
        to('MOBILE_STORE_SCREEN_V2', 'mobileStore2', 'mobile_store'),
      ]),
      to('MARKETPLACES_SCREEN', 'marketplace', 'marketplace'),
      to('FOOD_DELIVERY_SCREEN', 'foodDelivery', 'food_delivery_courier'),
    ]),
    group('payment', icon('credit-card'), [
      to('DIGITAL_PAYMENT_SCREEN', 'digitalPayment', 'digital_payment'),
      to('SETTLEMENT_SCREEN', 'settlement', 'settlement'),
      to('PPOB_SCREEN', 'ppob', 'ppob'),
    ]),
    group('report', icon('bar-chart-2'), [
      to('REPORT_SCREEN', 'report', 'report'),
      to('ACCOUNTANCY_SCREEN', 'accountancy', 'accountancy'),
      to('ACCOUNTANCY_THIRDPARTY_SCREEN', 'thirdpartyAccountancy', 'third_party_accounting'),
    ]),
    group('staff', icon('user-check'), [
      to('STAFF_SCREEN', 'staff', 'staff'),
      to('STAFF_ROLE_SCREEN', 'staffRole', 'staff_privilage'),
      to('ATTENDANCE_SCREEN', 'presence', 'attendance'),
    ]),
    to('FRANCHISE_SCREEN', 'franchise', 'franchisee', icon('share-2')),
  ],
  [
    group('setting', icon('settings'), [
      to('STORE_SCREEN', 'store', 'store'),
      to('STORES_SCREEN', 'your_stores'),
      to('POS_SCREEN', 'pos', 'point_of_sale', forTill),
      to('KIOSK_SCREEN', 'kiosk', 'kiosk', forTill),
      to('TAX_FEES_SCREEN', 'taxFees', 'taxes_and_fees'),
      to('ROUNDING_SCREEN', 'rounding', 'rounding'),
      to('CURRENCY_SCREEN', 'currency', 'currency'),
      to('SHIPPING_SCREEN', 'shipping', 'shipping'),
      to('SALES_RECEIPT_SCREEN', 'salesReceipt', 'salesinvoice'),
      to('NOTIFICATION_SETTING_SCREEN', 'notification', 'notification'),
      to('SUPPORT_ACCESS_SCREEN', 'supportAccess', 'supportaccess'),
    ]),
    to('PARTNER_CAPITAL_SCREEN', 'joinPartnerCapital', 'funding', icon('trending-up')),
    to('MAILS_SCREEN', 'mail', undefined, { ...icon('mail'), disabled: 1 }),
    to('HELP_CENTER_SCREEN', 'helpCenter', 'help_center', icon('help-circle')),
    { name: 'version', icon: 'info', version: true },
  ],
];

export const SIDEBAR_MENU_FRANCHISOR: SidebarMenuItem[][] = [
  [
    to('DASHBOARD_SCREEN', 'dashboard', undefined, icon('home')),
    to('REPORTS_SCREEN', 'reports', 'report', icon('bar-chart-2')),
    to('OUTLETS_SCREEN', 'outlets', undefined, icon('map-pin')),
  ],
  [
    to('PRODUCTS_SCREEN', 'product', 'sub_product', icon('box')),
    to('INVENTORY_SCREEN', 'inventory', 'inventory', icon('archive')),
    to('SALES_SCREEN', 'sales', 'sales', icon('shopping-cart')),
  ],
  [
    to('MYBRANDS_SCREEN', 'myBrand', undefined, icon('award')),
    to('MATERIAL_MARKETING_SCREEN', 'materialMarketing', undefined, icon('image')),
    to('MATERIAL_TRAINING_SCREEN', 'materialTraining', undefined, icon('book-open')),
    to('NEWS_SCREEN', 'mail', undefined, icon('gift')),
  ],
  [{ name: 'version', icon: 'info', version: true }],
];
