import { read, readList, readOne, removeByPost, upload, write } from '@/services/makers';
import type { Flag, Id } from '@/state/records';
import type { StoredFile } from './profile';

// Weekdays are numbered 1 to 7, beginning with Sunday. Texts whose names begin with `f` are shown as they come.

/** A span of the day, "HH:mm". */
export type GrabFoodWindow = { fstart_time: string; fend_time: string };

/** The store's listing at the delivery partner. Every write names it by its id, as `store_grabfood_id`. */
export type GrabFoodStoreRecord = {
  id: Id;
  isPause?: Flag;
  /** "30min", "1h" or "24h"; empty until the store is reopened by hand. */
  duration_pause?: string | null;
  pause_start_date?: string | null;
  group_menu?: GrabFoodSectionRecord[] | null;
};

export type GrabFoodSectionDay = {
  day_id: number;
  day_name: string;
  /** Each with the `time_id` of the open hours as its id. */
  times: (GrabFoodWindow & { id: Id })[] | null;
};

/** A part of the partner's menu that is offered at its own hours. */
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

/** How forms name a category. */
export type GrabFoodCategoryRef = { id?: Id; is_alias: Flag; name?: string };

/** The store's own product behind an item of the partner's menu. */
export type GrabFoodProductDetail = {
  name: string;
  default_photo?: string | null;
  has_variant?: Flag;
  track_inventory?: Flag;
  stock_qty?: string | number | null;
  low_stock_alert?: string | number | null;
  hold_qty?: string | number | null;
};

/** How the price at the partner follows from the normal one. */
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
  formula_type_label?: string;
  is_available: Flag;
  description?: string | null;
  addon_group?: GrabFoodAddOnGroupRecord[] | null;
  detail?: GrabFoodProductDetail;
  photo_md?: string | null;
  name?: string;
};

/** A product that is not on the partner's menu yet. */
export type GrabFoodProduct = {
  id: Id;
  name: string;
  type: string;
  sell_price_pos: number | string;
  photo_md?: string | null;
};

/** An item of the partner's menu before it is saved. */
export type GrabFoodNewItem = Partial<GrabFoodPriceValues> & {
  product_id: Id;
  product_type: string;
  alias_name: string;
  alias_price: number | string;
  is_available: Flag;
  description: string;
  addon_item?: { id: Id; name: string }[];
};

/** `is_hide` 1 offers an add-on with the item, 0 withdraws it. */
export type GrabFoodAddOnChoice = { id: Id; is_hide: 0 | 1 };

export type GrabFoodMenuEntry = Partial<GrabFoodPriceValues> & {
  id: Id;
  group_id: Id;
  category: GrabFoodCategoryRef;
  product_id: Id;
  product_type: 'P' | 'V' | 'C';
  alias_name: string;
  is_available: Flag;
  description?: string | null;
  formula_type_label?: string;
  addon_item?: GrabFoodAddOnChoice[];
};

export type GrabFoodAddOnGroupRecord = {
  id: Id;
  name: string;
  is_must_selected: Flag;
  selected_item_min: number | string;
  selected_item_max: number | string;
  view_sort?: number;
  is_available: Flag;
  /** How many items the group still lacks. */
  needed_items?: number;
  addon_items: GrabFoodAddOnItemRecord[];
};

export type GrabFoodAddOnItemRecord = {
  id: Id;
  name: string;
  price?: number | string;
  alias_price?: number | string;
  falias_price?: string;
  origin_qty?: string | number;
  is_available: Flag;
  /** Inside an item of the menu: whether it is offered with that item. */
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

/** One of the store's own add-ons. */
export type GrabFoodOriginAddOn = {
  id: Id;
  name: string;
  price?: number | string;
  alias_price?: number | string;
};

/** The open hours of one weekday at the partner. */
export type GrabFoodPeriodRecord = {
  day: number;
  fday: string;
  /** 0 for a closed day, which keeps its hours. */
  period_type: number;
  times: (GrabFoodWindow & { time_id: Id })[] | null;
};

/** A day while its hours are edited; "--:--" stands for a time that is not set yet. */
export type GrabFoodStagedDay = { day_id: number; day_ids: { start_time: string; end_time: string }[] };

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
  periods: { day: number; fday: string; period_type: number; periods: (GrabFoodWindow & { id: Id })[] }[];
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

/** What the store has told the partner to be listed there. */
export type GrabFoodActivationRecord = {
  document: { [Photo in GrabFoodDocument]?: string | null } & {
    owner?: { email?: string; owner_phone_number?: string; owner_name?: string; store_name?: string };
    store_address?: {
      address?: string | null;
      rt?: string | number | null;
      rw?: string | number | null;
      postal_code?: string | number | null;
      country_id?: Id | null;
      province_id?: Id | null;
      province_name?: string;
      city_id?: Id | null;
      city_name?: string;
      district_id?: Id | null;
      district_name?: string;
      village?: string | null;
    };
  };
  periods: GrabFoodPeriodRecord[];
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

/** One time that the menu was sent to the partner. */
export type GrabFoodLogRecord = { user_name: string; action_time: string; faction_time: string };

type InStore = { store_grabfood_id: Id };
type NewItems = InStore & { group_id: Id; category: GrabFoodCategoryRef; menu: GrabFoodNewItem[] };
type Sorted = { sorted_ids: Id[] };

const loud = { fail: 'both' } as const;
const done = { done: 'success' } as const;
const updated = { done: 'modGlobal.successUpdate' } as const;

/** The stored files come bare or as the answer's data. */
const filesOf = (body: unknown) =>
  (Array.isArray(body) ? body : (body as { data?: unknown }).data) as StoredFile[] | undefined;

/** Keeps a photo that belongs to an application. */
export const UPLOAD_FOOD_DELIVERY_SERVICE_ACTION = upload<StoredFile[]>('FOOD_DELIVERY_SERVICE_UPLOAD', {
  judge: ({ data }) => Boolean(filesOf(data)?.[0]?.photo_md),
  pick: (body) => filesOf(body) ?? [],
});
export const GET_FOOD_DELIVERY_THIRD_PARTY_ACTIVATION = readOne<GrabFoodActivationRecord>(
  'FOOD_DELIVERY_THIRD_PARTY_ACTIVATION',
  loud,
);
export const ADD_FOOD_DELIVERY_SUBMISSION = write<unknown, GrabFoodSubmission>(
  'POST',
  'FOOD_DELIVERY_THIRD_PARTY_ACTIVATION',
  { done: 'modMarketplace.successSumbitInteg' },
);
/** Notes that the merchant has seen what was decided about an application. */
export const POST_GRAB_FOOD_UPDATE_NOTIF_ACTION = write<unknown, { activation_id: Id; status: 0 }>(
  'POST',
  'GRAB_FOOD_UPDATE_NOTIF',
  { overlay: false },
);

export const GET_GRAB_FOOD_MENU_ACTION = read<GrabFoodStoreRecord>('GRAB_FOOD_STORE', loud);
export const GET_GRAB_FOOD_LOGS_ACTION = readList<GrabFoodLogRecord>('GRAB_FOOD_LOGS', loud);
/** Sends the menu to the partner. */
export const POST_GRAB_FOOD_REQ_UPDATE_ACTION = write<GrabFoodStoreRecord, InStore>(
  'POST',
  'GRAB_FOOD_REQ_UPDATE',
  done,
);

export const GET_GRAB_FOOD_MASTER_PERIOD_ACTION = readList<GrabFoodPeriodRecord>('GRAB_FOOD_PERIOD_BYSTORE');
export const UPDATE_GRAB_FOOD_PAUSE_STATUS_ACTION = write<
  GrabFoodStoreRecord,
  InStore & { is_pause: 0 | 1; duration_pause?: string }
>('PUT', 'GRAB_FOOD_UPT_PAUSE', updated);
export const UPDATE_GRAB_FOOD_PAUSE_MASTER_PERIOD_ACTION = write<GrabFoodPeriodRecord[], GrabFoodPeriodForm>(
  'PUT',
  'GRAB_FOOD_UPT_PERIOD',
  updated,
);
export const UPDATE_GRAB_FOOD_MASTER_PERIOD_ACTION = write<GrabFoodPeriodRecord[], GrabFoodPeriodForm>(
  'PUT',
  'GRAB_FOOD_UPT_PERIOD',
  updated,
);
const removeWindow = (feedback: boolean) =>
  removeByPost('GRAB_FOOD_DEL_MASTER_PERIOD', {
    name: 'DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION',
    ...(!feedback && { overlay: false, done: undefined }),
  });
/** A save that removes several windows first does so without feedback; a failure is always told. */
export const DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION = (timeId: Id, feedback = false) =>
  removeWindow(feedback)(timeId);

export const GET_GRAB_FOOD_CATEGORY_ACTION = readList<{ id: Id; name: string }>('GRAB_FOOD_CATEGORY');
export const GET_GRAB_FOOD_PRODUCT_ACTION = readList<GrabFoodProduct>('GRAB_FOOD_PRODUCT');
export const GET_GRAB_FOOD_MIN_MENUS_ACTION = readList<GrabFoodItemRecord>('GRAB_FOOD_MIN_MENU_BYSTORE');

/** A new section with its hours, and in the first menu its category too. */
export const POST_GRAB_FOOD_SAVE_SECTIONTIME_ACTION = write<
  GrabFoodSectionRecord,
  InStore & { name: string; periods: Id[]; category?: GrabFoodCategoryRef }
>('POST', 'GRAB_FOOD_SAVE_SECTIONTIME', done);
export const POST_GRAB_FOOD_PARTIAL_ACTION = write<unknown, NewItems>('POST', 'GRAB_FOOD_PARTIAL', done);
export const POST_GRAB_FOOD_MENU_ITEM_ACTION = write<unknown, NewItems>(
  'POST',
  'GRAB_FOOD_SAVE_MENU_ITEM',
  done,
);
export const POST_GRAB_FOOD_NEW_TIME_ACTION = write<unknown, InStore & { group_id: Id; periods: Id[] }>(
  'POST',
  'GRAB_FOOD_NEW_TIME',
  done,
);
export const POST_GRAB_FOOD_NEW_CATEGORY_ACTION = write<
  unknown,
  InStore & { group_id: Id; category: GrabFoodCategoryRef }
>('POST', 'GRAB_FOOD_SAVE_CATEGORIES', done);
export const POST_GRAB_FOOD_CATEGORIES_SORT_ACTION = write<unknown, Sorted>(
  'POST',
  'GRAB_FOOD_CATEGORIES_SORT',
  done,
);
export const POST_GRAB_FOOD_MENU_SORT_ACTION = write<unknown, Sorted>('POST', 'GRAB_FOOD_MENU_SORT', done);
export const UPDATE_GRAB_FOOD_MENU_ACTION = write<unknown, InStore & { menu: [GrabFoodMenuEntry] }>(
  'PUT',
  'GRAB_FOOD_UPT_MENU',
  updated,
);
export const UPDATE_GRAB_FOOD_CATEGORY_ACTION = write<
  unknown,
  InStore & { category: GrabFoodCategoryRef & { is_available: 0 | 1 } }
>('PUT', 'GRAB_FOOD_UPT_CATEGORY', updated);
export const UPDATE_GRAB_FOOD_GROUP_ACTION = write<unknown, InStore & { name: string }>(
  'PUT',
  'GRAB_FOOD_UPT_GROUP',
  updated,
);
export const UPDATE_GRAB_FOOD_TIME_ACTION = write('PUT', 'GRAB_FOOD_UPT_TIME', updated);
export const DELETE_GRAB_FOOD_MENU_ACTION = removeByPost('GRAB_FOOD_RM_MENU');
export const DELETE_GRAB_FOOD_CATEGORY_ACTION = removeByPost('GRAB_FOOD_RM_CATEGORY');
export const DELETE_GRAB_FOOD_GROUP_ACTION = removeByPost('GRAB_FOOD_RM_GROUP');
export const DELETE_GRAB_FOOD_DAY_ACTION = removeByPost('GRAB_FOOD_RM_DAY');
const removeSectionWindow = removeByPost('GRAB_FOOD_RM_GROUP_PERIOD', {
  name: 'DELETE_GRAB_FOOD_GROUP_PERIOD_ACTION',
  done: undefined,
  fail: 'log',
});
export const DELETE_GRAB_FOOD_GROUP_PERIOD_ACTION = (sectionId: Id, timeId: Id) =>
  removeSectionWindow([sectionId, timeId]);

export const GET_GRAB_FOOD_ADD_ON_ACTION = readList<GrabFoodAddOnGroupRecord>('GRAB_FOOD_ADDON_BYSTORE');
export const GET_GRAB_FOOD_ORIGIN_ADD_ON_ACTION = readList<GrabFoodOriginAddOn>(
  'GRAB_FOOD_ORIGIN_ADDON_BYSTORE',
);
export const POST_GRAB_FOOD_ADD_ON_ACTION = write<unknown, GrabFoodAddOnGroupForm>(
  'POST',
  'GRAB_FOOD_ADD_ON',
  done,
);
export const POST_GRAB_FOOD_ADD_ON_ITEM_ACTION = write<
  unknown,
  InStore & { menu_addon_id: Id; addon_item: { id: Id; alias_price?: number | string }[] }
>('POST', 'GRAB_FOOD_ADD_ON_ITEM', done);
export const POST_GRAB_FOOD_ADD_ON_SORT_ACTION = write<unknown, Sorted>(
  'POST',
  'GRAB_FOOD_ADD_ON_SORT',
  done,
);
export const POST_GRAB_FOOD_ADD_ON_ITEM_SORT_ACTION = write<unknown, Sorted>(
  'POST',
  'GRAB_FOOD_ADD_ON_ITEM_SORT',
  done,
);
export const UPDATE_GRAB_FOOD_GROUP_ADD_ON_ACTION = write<unknown, GrabFoodAddOnGroupForm>(
  'PUT',
  'GRAB_FOOD_UPDATE_ADD_ON',
  updated,
);
export const UPDATE_GRAB_FOOD_ADD_ON_ITEM_ACTION = write<
  unknown,
  InStore & { alias_price?: number | string; is_available: 0 | 1; view_sort?: number }
>('PUT', 'GRAB_FOOD_UPDATE_ADD_ON_ITEM', updated);
export const DELETE_GRAB_FOOD_ADD_ON_ACTION = removeByPost('GRAB_FOOD_ADD_ON');
export const DELETE_GRAB_FOOD_ADD_ON_ITEM_ACTION = removeByPost('GRAB_FOOD_ADD_ON_ITEM');

export const GET_GRAB_FOOD_CAMPAIGN_ACTION = readList<GrabFoodCampaignRecord>(
  'GRAB_FOOD_CAMPAIGN_BYSTORE',
  loud,
);
export const ADD_GRAB_FOOD_CAMPAIGN_ACTION = write<unknown, GrabFoodCampaignForm>(
  'POST',
  'GRAB_FOOD_SAVE_CAMPAIGN',
  done,
);
export const UPDATE_GRAB_FOOD_CAMPAIGN_ACTION = write<unknown, GrabFoodCampaignForm>(
  'PUT',
  'GRAB_FOOD_UPDATE_CAMPAIGN',
  done,
);
export const DELETE_GRAB_FOOD_CAMPAIGN_ACTION = removeByPost('GRAB_FOOD_RM_CAMPAIGN');
