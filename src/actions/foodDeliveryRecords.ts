import type { Flag, Id } from '@/state/records';

// Weekdays are 1 to 7, starting on Sunday. Fields that begin with `f` are formatted by the service.

/** Times are "HH:mm". */
export type GrabFoodWindow = { fstart_time: string; fend_time: string };

/** The store's listing at the delivery partner. Every write sends its id as `store_grabfood_id`. */
export type GrabFoodStoreRecord = {
  id: Id;
  isPause?: Flag;
  /** "30min", "1h" or "24h"; empty until the store is reopened by hand. */
  duration_pause?: string | null;
  pause_start_date?: string | null;
  group_menu?: GrabFoodSectionRecord[] | null;
};

type GrabFoodSectionDay = {
  day_id: number;
  day_name: string;
  /** Each `id` is the `time_id` of the opening hours. */
  times: (GrabFoodWindow & { id: Id })[] | null;
};

/** A menu section with its own hours. */
export type GrabFoodSectionRecord = {
  id: Id;
  name: string;
  days_available: GrabFoodSectionDay[];
  categories: GrabFoodCategoryRecord[];
};

export type GrabFoodCategoryRecord = {
  id: Id;
  name: string;
  /** 0 for one of the store's own categories, 1 for one that only the partner's menu has. */
  is_alias: Flag;
  origin_category_id?: Id | null;
  is_available: Flag;
  menus: GrabFoodItemRecord[];
};

export type GrabFoodCategoryRef = { id?: Id; is_alias: Flag; name?: string };

/** The store's own product behind a menu item. */
export type GrabFoodProductDetail = {
  name: string;
  default_photo?: string | null;
  has_variant?: Flag;
  track_inventory?: Flag;
  stock_qty?: string | number | null;
  low_stock_alert?: string | number | null;
  hold_qty?: string | number | null;
};

/** How the partner's price is derived from the regular price. */
export type GrabFoodPriceValues = {
  /** 1 adds a mark-up, 2 absorbs the partner's commission. */
  formula_type: 1 | 2;
  is_percentage: Flag;
  percentage: number | string;
  amount: number | string;
  alias_price: number | string;
};

export type GrabFoodItemRecord = Partial<GrabFoodPriceValues> & {
  id: Id;
  product_id: Id;
  /** "Product", "Variant" or another kind. */
  product_type: string;
  alias_name: string;
  alias_price: number | string;
  falias_price?: string;
  original_price?: string | number | null;
  foriginal_price?: string;
  fcommission_amount?: string;
  formula_type_label?: string | null;
  is_available: Flag;
  description?: string | null;
  addon_group?: GrabFoodAddOnGroupRecord[] | null;
  detail?: GrabFoodProductDetail | null;
  photo_md?: string | null;
  name?: string;
};

/** A menu item as the picker for campaigns lists it. Only an item that a campaign has tells whether it is available. */
export type GrabFoodShortItem = Pick<GrabFoodItemRecord, 'id' | 'alias_name' | 'falias_price' | 'detail'> & {
  is_available?: Flag;
};

/** A product that is not on the partner's menu yet. */
export type GrabFoodProduct = {
  id: Id;
  name: string;
  type: string;
  sell_price_pos: number | string;
  photo_md?: string | null;
};

export type GrabFoodNewItem = Partial<GrabFoodPriceValues> & {
  product_id: Id;
  product_type: string;
  alias_name: string;
  alias_price: number | string;
  is_available: Flag;
  description: string | null;
  addon_item?: { id: Id; name: string }[] | null;
};

/** `is_hide` 1 offers an add-on with the item, 0 withdraws it. */
export type GrabFoodAddOnChoice = { id: Id; is_hide: 0 | 1 };

export type GrabFoodMenuEntry = Partial<GrabFoodPriceValues> & {
  id: Id;
  group_id: Id;
  category: GrabFoodCategoryRef | null;
  product_id: Id;
  product_type: 'P' | 'V' | 'C';
  alias_name: string;
  is_available: Flag;
  description?: string | null;
  formula_type_label?: string | null;
  addon_item?: GrabFoodAddOnChoice[] | null;
};

export type GrabFoodAddOnGroupRecord = {
  id: Id;
  name: string;
  is_must_selected: Flag;
  selected_item_min: number | string;
  selected_item_max: number | string;
  view_sort?: number;
  is_available: Flag;
  /** How many more items the group needs. */
  needed_items?: number;
  addon_items: GrabFoodAddOnItemRecord[];
};

export type GrabFoodAddOnItemRecord = {
  id: Id;
  name: string;
  price?: number | string;
  /** Falls back to the store's `price`. */
  alias_price?: number | string | null;
  falias_price?: string;
  origin_qty?: string | number;
  is_available: Flag;
  /** Within a menu item: whether the add-on is offered with that item. */
  available_for_menu?: Flag;
  view_sort?: number;
  deleted?: boolean | Flag;
};

export type GrabFoodAddOnGroupForm = {
  store_grabfood_id: Id;
  name: string;
  must_be_selected: Flag;
  selected_item_min: number | string;
  selected_item_max: number | string;
  is_available?: Flag;
  view_sort?: number;
};

export type GrabFoodOriginAddOn = {
  id: Id;
  name: string;
  price?: number | string;
  alias_price?: number | string;
};

/** One weekday's opening hours. */
export type GrabFoodPeriodRecord = {
  day: number;
  fday: string;
  /** 0 for a closed day, which keeps its hours. */
  period_type: number;
  times: (GrabFoodWindow & { time_id: Id })[] | null;
};

/** A day while its hours are edited; "--:--" is an unset time, and a stored window has an `id`. */
export type GrabFoodStagedDay = {
  day_id: number;
  day_ids: { id?: Id; start_time: string; end_time: string }[];
};

export type GrabFoodPeriodForm = {
  store_grabfood_id: Id;
  periods: {
    day: number;
    type: 0 | 1;
    days?: { id?: Id; start_time: string; end_time: string }[];
  }[];
  is_wizard_update?: 1;
};

export type GrabFoodCampaignRecord = {
  id: Id;
  name: string;
  /** "0" over, "1" not started yet, "2" running. */
  camp_status_id: string;
  /** 1 an amount, 2 a percentage, 3 off the delivery fee, 4 a free item. */
  disc_type: 1 | 2 | 3 | 4;
  /** 1 for the whole order, 2 for chosen items. */
  disc_scope_type: 1 | 2;
  disc_scope_items: GrabFoodItemRecord[];
  disc_value: string;
  disc_cap: string;
  min_order_amount: string;
  fmin_order_amount?: string;
  eater_type: string | number;
  start_time: string;
  end_time: string;
  total_count: number;
  total_count_per_user: number;
  periods: {
    day: number | string;
    fday: string;
    period_type: number;
    periods: (GrabFoodWindow & { id: Id })[];
  }[];
};

export type GrabFoodCampaignForm = {
  store_grabfood_id: Id;
  name: string;
  total_count: number;
  total_count_per_user: number;
  start_time: string;
  end_time: string;
  eater_type: string | number;
  min_order_amount: string;
  disc_cap: string;
  disc_value: string;
  is_all_period_days: 0 | 1;
  is_all_periods: 0 | 1;
  periods: Id[];
  disc_type: 1 | 2 | 3 | 4;
  disc_scope_type: 1 | 2;
  disc_items: Id[];
};

export type GrabFoodDocument =
  | 'thumbnail_merc_acc_app_capture'
  | 'thumbnail_ktp'
  | 'thumbnail_selfie_with_ktp'
  | 'thumbnail_front_look_store'
  | 'thumbnail_look_inside_store'
  | 'thumbnail_sampul_tabungan'
  | 'thumbnail_logo'
  | 'thumbnail_menu_1'
  | 'thumbnail_signature_product';

/** The store's application to be listed with the partner. */
export type GrabFoodActivationRecord = {
  document:
    | ({ [Photo in GrabFoodDocument]?: string | null } & {
        owner?: {
          email?: string | null;
          owner_phone_number?: string;
          owner_name?: string | null;
          store_name?: string | null;
        } | null;
        store_address?: {
          address?: string | null;
          rt?: string | number | null;
          rw?: string | number | null;
          postal_code?: string | number | null;
          country_id?: Id | null;
          province_id?: Id | null;
          province_name?: string | null;
          city_id?: Id | null;
          city_name?: string | null;
          district_id?: Id | null;
          district_name?: string | null;
          village?: string | null;
        } | null;
      })
    | null;
  periods?: GrabFoodPeriodRecord[];
};

export type GrabFoodSubmission = {
  thirdparty_service_item_id: 9;
  is_existing_grab: 0 | 1;
  activation_id: Id | null;
  store_id: Id;
  store_name: string;
  owner_name?: string;
  email?: string;
  owner_phone_number?: string;
  address?: string;
  province_id?: Id;
  city_id?: Id;
  subdistrict_id?: Id;
  village?: string;
  postal_code?: string;
  owner_rt_number?: string;
  owner_rw_number?: string;
  periods?: GrabFoodPeriodForm['periods'];
  documents: Record<GrabFoodDocument, string>;
};

/** A log entry for one push of the menu. */
export type GrabFoodLogRecord = { user_name: string | null; action_time: string; faction_time: string };
