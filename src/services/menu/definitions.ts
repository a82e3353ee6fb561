import type { TextKey } from '@/languages';
import type { ScreenName } from '../NavigationService';
import type { SidebarMenuItem } from './item';
import { modulesOf } from './screenRights';

type Extra = Partial<SidebarMenuItem>;
type Home = ScreenName<'DASHBOARD_NAVIGATOR'>;

/** A menu item that opens a drawer screen, shown only if the user has the right to it. */
function to(route: Home, name: TextKey, extra: Extra = {}): SidebarMenuItem {
  const [module] = modulesOf(route);
  return { name, stack: 'DASHBOARD_NAVIGATOR', route, ...(module && { module, disabled: 0 }), ...extra };
}

const icon = (name: string, source?: string): Extra => ({ icon: name, source });

const group = (name: TextKey, glyph: Extra, menus: SidebarMenuItem[]): SidebarMenuItem => ({
  name,
  ...glyph,
  menus,
});

const forTill = { pos_required: true };

export const SIDEBAR_MENU: SidebarMenuItem[][] = [
  [
    to('DASHBOARD_SCREEN', 'dashboard', icon('home')),
    to('NEWS_SCREEN', 'news', icon('gift')),
    to('NOTIFICATION_SCREEN', 'notification', icon('bell')),
    to('SMARTFINDER_SCREEN', 'smartfinder', icon('search')),
  ],
  [
    group('sections.products', icon('box'), [
      to('PRODUCTS_SCREEN', 'sections.products'),
      to('INVENTORY_SCREEN', 'inventory'),
      to('SPECIAL_SCREEN', 'special'),
    ]),
    group('transaction', icon('shopping-cart'), [
      to('SALES_SCREEN', 'sales'),
      to('PURCHASE_SCREEN', 'purchase'),
      to('INCOME_EXPENSES_SCREEN', 'incomeExpense'),
    ]),
    group('customerSupplier', icon('users'), [
      to('CUSTOMER_SUPPLIERS_SCREEN', 'customerSupplier'),
      to('DEPOSIT_SCREEN', 'deposit'),
      to('LOYALTY_POINT_SCREEN', 'loyaltyPoint'),
      to('BRANCH_SCREEN', 'crm'),
    ]),
    group('sections.discounts', icon('percent'), [
      to('VOUCHER_DISCOUNT_SCREEN', 'voucherDiscount'),
      to('PROMOTION_MATERIALS_SCREEN', 'downloadMaterialPromotion', { disabled: 1 }),
    ]),
  ],
  [
    group('onlineSales', icon('globe'), [
      to('ONLINE_ORDERS_SCREEN', 'onlineOrder'),
      to('ONLINE_STORE_SCREEN', 'onlineStore'),
      group('mobileApp', {}, [
        to('MOBILE_STORE_SCREEN', 'mobileStore1'),
        to('MOBILE_STORE_SCREEN_V2', 'mobileStore2'),
      ]),
      to('MARKETPLACES_SCREEN', 'marketplace'),
      to('FOOD_DELIVERY_SCREEN', 'foodDelivery'),
    ]),
    group('sections.payments', icon('credit-card'), [
      to('DIGITAL_PAYMENT_SCREEN', 'digitalPayment'),
      to('SETTLEMENT_SCREEN', 'settlement'),
      to('PPOB_SCREEN', 'ppob'),
    ]),
    group('report', icon('bar-chart-2'), [
      to('REPORT_SCREEN', 'report'),
      to('ACCOUNTANCY_SCREEN', 'accountancy'),
      to('ACCOUNTANCY_THIRDPARTY_SCREEN', 'thirdpartyAccountancy'),
    ]),
    group('staff', icon('user-check'), [
      to('STAFF_SCREEN', 'staff'),
      to('STAFF_ROLE_SCREEN', 'staffRole'),
      to('ATTENDANCE_SCREEN', 'presence'),
    ]),
    to('FRANCHISE_SCREEN', 'franchise', icon('share-2')),
  ],
  [
    group('setting', icon('settings'), [
      to('STORE_SCREEN', 'store'),
      to('STORES_SCREEN', 'your_stores'),
      to('POS_SCREEN', 'pos', forTill),
      to('KIOSK_SCREEN', 'kiosk', forTill),
      to('TAX_FEES_SCREEN', 'taxFees'),
      to('ROUNDING_SCREEN', 'rounding'),
      to('CURRENCY_SCREEN', 'currency'),
      to('SHIPPING_SCREEN', 'shipping'),
      to('SALES_RECEIPT_SCREEN', 'salesReceipt'),
      to('NOTIFICATION_SETTING_SCREEN', 'notification'),
      to('SUPPORT_ACCESS_SCREEN', 'supportAccess'),
    ]),
    to('PARTNER_CAPITAL_SCREEN', 'joinPartnerCapital', icon('trending-up')),
    to('MAILS_SCREEN', 'mail', { ...icon('mail'), disabled: 1 }),
    to('HELP_CENTER_SCREEN', 'helpCenter', icon('help-circle')),
    { name: 'version', icon: 'info', version: true },
  ],
];

export const SIDEBAR_MENU_FRANCHISOR: SidebarMenuItem[][] = [
  [
    to('DASHBOARD_SCREEN', 'dashboard', icon('home')),
    to('REPORTS_SCREEN', 'reports', icon('bar-chart-2')),
    to('OUTLETS_SCREEN', 'outlets', icon('map-pin')),
  ],
  [
    to('PRODUCTS_SCREEN', 'sections.products', icon('box')),
    to('INVENTORY_SCREEN', 'inventory', icon('archive')),
    to('SALES_SCREEN', 'sales', icon('shopping-cart')),
  ],
  [
    to('MYBRANDS_SCREEN', 'myBrand', icon('award')),
    to('MATERIAL_MARKETING_SCREEN', 'materialMarketing', icon('image')),
    to('MATERIAL_TRAINING_SCREEN', 'materialTraining', icon('book-open')),
    to('NEWS_SCREEN', 'mail', icon('gift')),
  ],
  [{ name: 'version', icon: 'info', version: true }],
];
