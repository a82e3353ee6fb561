const NAMES = `
  accesses addon_group addon_items address_components advance_shift articles attachment attendance_log
  banners billing branchs categories child children cities collections currencies current_period
  current_period_count customersatisfactiondetail day_ids days days_available disc_items disc_scope_items
  expenses expenses_hourly face_photos fcurrent_period_nominal fprev_period_nominal free_products group_menu
  items itemsref languages material_groups materials menus orderitems
  outlet_franchisee_by_category outlet_franchisee_by_city payment_currencies payment_modes payments periods
  photos predictions prev_period prev_period_count prodaddons product_package products relateds results
  returnitems returns revenues revenues_hourly sales_items_pergroup serve_bys service_selected slides states
  subdistricts tag_names thirdparty_items times types uoms users valid_brand valid_brands valid_customer_types
  valid_customers valid_for_brands valid_product_combos valid_product_groups valid_products
  valid_products_combos variants view_stock_customer_types
`;

/**
 * Fields that are lists wherever they occur in a response. A name that is a string or a number elsewhere
 * (`media`, `courier`) doesn't belong here: its type admits null instead. Neither does `permissions`, where
 * an empty list grants every right.
 */
export const LIST_FIELDS = new Set(NAMES.trim().split(/\s+/));
