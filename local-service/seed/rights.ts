import type { Row } from '../engine/types';

/** Top-level modules and their features; each name is a key that the app checks. */
const TREE: Record<string, string> = {
  help_center: '',
  dashboard: '',
  sub_product:
    'product productgroup productcombo brand prodaddon specification collection lookbookgroup productmaterial pricetier',
  inventory:
    'stock_in stock_out_transfer production_stock opname_stock stock_outstanding stock_movement stock_alert_emails',
  special: 'featured new_release sale popular out_of_stock pre_order raw_material',
  crm: '',
  voucher_and_discount: 'discount_coupons sales_discount promotion_pos',
  loyalty_point: '',
  deposit: '',
  funding: '',
  sales: 'open_order completed_order refund_order cancelled_order',
  purchase: 'open_purchases completed_purchases return_purchases cancelled_purchases',
  income_and_expenses: 'transaction type_transaction',
  digital_payment: '',
  settlement: 'sub_settlement settlement_online_order',
  report: '',
  accountancy: '',
  third_party_accounting: '',
  online_order:
    'online_order_service online_order_working_hours online_order_delivery online_order_menu_book online_order_dinein online_order_reservation online_order_setting',
  online_store:
    'online_store_my_site_global online_store_my_site_navigation online_store_my_site_personal_domains online_store_my_site_payment online_store_thirtd_party_integration_gg_login online_store_thirtd_party_integration_fb_store online_store_thirtd_party_integration_fb_login online_store_thirtd_party_integration_fb_pixel online_store_thirtd_party_integration_mailchimps online_store_thirtd_party_integration_gg_analytics online_store_thirtd_party_integration_widget_chating online_store_web_page online_store_articles online_store_frequently_asked_questions online_store_testimonials',
  mobile_store:
    'mobile_store_navigation mobile_store_banner mobile_store_payment mobile_store_additional_settings',
  marketplace: '',
  food_delivery_courier:
    'food_delivery_gofood food_delivery_grabfood food_delivery_shopeefood food_delivery_travelokaeats food_delivery_maximfood',
  ppob: '',
  store: '',
  point_of_sale:
    'rating_customer setting_daily_cash_balance setting_shifts_summary setting_pos_payment setting_pos_devices setting_pos_note_resi setting_pos_email_report setting_pos_pass_key setting_pos_ext_setting setting_pos_shift setting_pos_queue setting_pos_mode_cek_stock setting_resto_table setting_resto_dinein_takeaway setting_resto_bill setting_resto_local_server setting_resto_course_line_grouping',
  kiosk: '',
  rounding: '',
  taxes_and_fees: '',
  shipping: 'shipping_general_Info shipping_postal_code',
  currency: '',
  notification: 'notification_email notification_sms',
  staff_privilage: '',
  franchisee: '',
  customers: '',
  customers_type: '',
  customers_reviews: '',
  customersatisfaction: '',
  suppliers: '',
  staff: '',
  attendance:
    'attendance_employee attendance_shift attendance_precence attendance_devices attendance_setting',
  supportaccess: '',
  salesinvoice: '',
};

/** View-only features. */
const LOOK_ONLY = ['help_center', 'dashboard', 'report', 'stock_movement', 'stock_outstanding'];

/** Only the owner can manage access rights. */
const FIXED = ['staff_privilage'];

const ACCESSES = ['index', 'show', 'store', 'update', 'destroy'];

/** Default rights per role: modules or single features, "*" for all, "!" for view-only. */
const DEFAULTS: Record<string, string> = {
  OW: '*',
  SP: '*',
  AS: '*',
  ST: 'help_center dashboard !product !productgroup open_order !completed_order !stock_in stock_movement customers',
  PO: '',
  PS: '',
  RP: 'help_center dashboard report !accountancy',
  SA: 'help_center dashboard sales customers customers_type !sub_product',
  PT: 'help_center dashboard purchase inventory suppliers sub_product',
  SS: 'help_center dashboard sales inventory !sub_product',
  LW: 'help_center dashboard inventory shipping !open_order',
  PJ: 'help_center dashboard report taxes_and_fees !sales !purchase',
};

export const ROLES = Object.keys(DEFAULTS);

/** The menu checks a module's `index` right, but the rights editor sets it only on the module's features. */
export function deriveParents(tree: Row[]): Row[] {
  const index = (node: Row) => node.accesses.find(({ name }: Row) => name === 'index');
  for (const node of tree.filter(({ child }) => child.length))
    index(node).can_access = deriveParents(node.child).some((child) => index(child).can_access) ? 1 : 0;
  return tree;
}

export function defaultRights(role: string): Row[] {
  const granted = (DEFAULTS[role] ?? '').split(' ');
  const level = (key: string, parent = '') =>
    [key, parent].some((name) => granted.includes(name)) || granted.includes('*')
      ? 5
      : [key, parent].some((name) => granted.includes(`!${name}`))
        ? 2
        : 0;
  const node = (key: string, id_key: string, allowed: number, child: Row[]): Row => ({
    id_key,
    key,
    is_lock: 0,
    is_hidden: 0,
    is_new: key === 'kiosk' ? 1 : 0,
    have_child: child.length ? 1 : 0,
    child,
    accesses: ACCESSES.map((name, index) => ({
      name,
      can_access: index < allowed ? 1 : 0,
      lock: role === 'OW' || FIXED.includes(key) ? 1 : 0,
      is_hidden: LOOK_ONLY.includes(key) && index > 1 ? 1 : 0,
    })),
  });
  const tree = Object.entries(TREE).map(([key, below], index) => {
    const children = below
      .split(' ')
      .filter(Boolean)
      .map((name, place) => node(name, `${index + 1}-${place + 1}`, level(name, key), []));
    return node(key, `${index + 1}`, level(key), children);
  });
  return deriveParents(tree);
}
