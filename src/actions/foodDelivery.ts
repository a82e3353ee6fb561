import { read, readList, readOne, removeByPost, upload, write, type Prepared } from '@/services/factories';
import type { Id } from '@/state/records';
import { completeAddOnGroup, completeCampaign, completeSection, completeStore } from './foodDeliveryLists';
import type {
  GrabFoodActivationRecord,
  GrabFoodAddOnGroupForm,
  GrabFoodAddOnGroupRecord,
  GrabFoodCampaignForm,
  GrabFoodCampaignRecord,
  GrabFoodCategoryRef,
  GrabFoodLogRecord,
  GrabFoodMenuEntry,
  GrabFoodNewItem,
  GrabFoodOriginAddOn,
  GrabFoodPeriodForm,
  GrabFoodPeriodRecord,
  GrabFoodProduct,
  GrabFoodShortItem,
  GrabFoodSectionRecord,
  GrabFoodStoreRecord,
  GrabFoodSubmission,
} from './foodDeliveryRecords';
import type { StoredFile } from './profile';

type InStore = { store_grabfood_id: Id };
type NewItems = InStore & { group_id: Id; category: GrabFoodCategoryRef; menu: GrabFoodNewItem[] };
type Sorted = Prepared<{ sorted_ids: Id[] }>;

const loud = { fail: 'both' } as const;
const done = { done: 'success' } as const;
const updated = { done: 'modGlobal.successUpdate' } as const;

const record = <Data>(complete: (data: Data) => Data) => ({
  pick: ({ data }: { data?: unknown }) => (data && complete(data as Data)) as Data,
});
const rows = <Row>(complete: (row: Row) => Row) => record((list: Row[]) => list.map(complete));

/** The file list is either the body itself or its `data`. */
const filesOf = (body: unknown) =>
  (Array.isArray(body) ? body : (body as { data?: unknown }).data) as StoredFile[] | undefined;

export const UPLOAD_FOOD_DELIVERY_SERVICE_ACTION = upload<StoredFile[]>('FOOD_DELIVERY_SERVICE_UPLOAD', {
  storesNothing: true,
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
/** Marks the decision on an application as seen. */
export const POST_GRAB_FOOD_UPDATE_NOTIF_ACTION = write<unknown, { activation_id: Id; status: 0 }>(
  'POST',
  'GRAB_FOOD_UPDATE_NOTIF',
  { overlay: false },
);

export const GET_GRAB_FOOD_MENU_ACTION = read<GrabFoodStoreRecord>('GRAB_FOOD_STORE', {
  ...loud,
  ...record(completeStore),
});
export const GET_GRAB_FOOD_LOGS_ACTION = readList<GrabFoodLogRecord>('GRAB_FOOD_LOGS', loud);
/** Pushes the menu to the delivery partner, once everything on it has been saved. */
export const POST_GRAB_FOOD_REQ_UPDATE_ACTION = write<GrabFoodStoreRecord, InStore>(
  'POST',
  'GRAB_FOOD_REQ_UPDATE',
  { ...done, ...record(completeStore), isAboutAll: true },
);

/** Weekdays come as numbers or strings. */
const withDayNumber = (period: GrabFoodPeriodRecord) => ({ ...period, day: Number(period.day) });

export const GET_GRAB_FOOD_MASTER_PERIOD_ACTION = readList<GrabFoodPeriodRecord>(
  'GRAB_FOOD_PERIOD_BYSTORE',
  rows(withDayNumber),
);
export const UPDATE_GRAB_FOOD_PAUSE_STATUS_ACTION = write<
  GrabFoodStoreRecord,
  InStore & { is_pause: 0 | 1; duration_pause?: string }
>('PUT', 'GRAB_FOOD_UPT_PAUSE', { ...updated, ...record(completeStore), onlyChanges: true });
export const UPDATE_GRAB_FOOD_PAUSE_MASTER_PERIOD_ACTION = write<GrabFoodPeriodRecord[], GrabFoodPeriodForm>(
  'PUT',
  'GRAB_FOOD_UPT_PERIOD',
  { ...updated, ...rows(withDayNumber) },
);
export const UPDATE_GRAB_FOOD_MASTER_PERIOD_ACTION = write<
  GrabFoodPeriodRecord[] | undefined,
  GrabFoodPeriodForm
>('PUT', 'GRAB_FOOD_UPT_PERIOD', { ...updated, ...rows(withDayNumber) });
const removeWindow = (feedback: boolean) =>
  removeByPost('GRAB_FOOD_DEL_MASTER_PERIOD', {
    name: 'DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION',
    ...(!feedback && { overlay: false, done: undefined }),
  });
/** Silent by default, for saves that delete several windows first; a failure is always reported. */
export const DELETE_FOOD_DELIVERY_MASTER_ONE_PERIOD_ACTION = (timeId: Id, feedback = false) =>
  removeWindow(feedback)(timeId);

export const GET_GRAB_FOOD_CATEGORY_ACTION = readList<{ id: Id; name: string }>('GRAB_FOOD_CATEGORY');
export const GET_GRAB_FOOD_PRODUCT_ACTION = readList<GrabFoodProduct>('GRAB_FOOD_PRODUCT');
export const GET_GRAB_FOOD_MIN_MENUS_ACTION = readList<GrabFoodShortItem>('GRAB_FOOD_MIN_MENU_BYSTORE');

/** Creates a section with its hours and, for the first menu, its category. */
export const POST_GRAB_FOOD_SAVE_SECTIONTIME_ACTION = write<
  GrabFoodSectionRecord,
  InStore & { name: string; periods: Id[]; category?: GrabFoodCategoryRef }
>('POST', 'GRAB_FOOD_SAVE_SECTIONTIME', { ...done, ...record(completeSection) });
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
export const UPDATE_GRAB_FOOD_MENU_ACTION = write<unknown, InStore & { menu: GrabFoodMenuEntry[] }>(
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
  { ...updated, onlyChanges: true },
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

export const GET_GRAB_FOOD_ADD_ON_ACTION = readList<GrabFoodAddOnGroupRecord>(
  'GRAB_FOOD_ADDON_BYSTORE',
  rows(completeAddOnGroup),
);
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

export const GET_GRAB_FOOD_CAMPAIGN_ACTION = readList<GrabFoodCampaignRecord>('GRAB_FOOD_CAMPAIGN_BYSTORE', {
  ...loud,
  ...rows(completeCampaign),
});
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
