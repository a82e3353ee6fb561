import type {
  GrabFoodAddOnGroupRecord,
  GrabFoodAddOnItemRecord,
  GrabFoodCampaignRecord,
  GrabFoodCategoryRef,
  GrabFoodItemRecord,
  GrabFoodNewItem,
  GrabFoodPriceValues,
  GrabFoodProduct,
  GrabFoodShortItem,
  GrabFoodProductDetail,
  GrabFoodSectionRecord,
  GrabFoodStagedDay,
  GrabFoodStoreRecord,
} from '@/actions/foodDeliveryRecords';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Titled } from './params';

type InStore = { title: string; grabFoodStore: GrabFoodStoreRecord };

type SavedItem = {
  modeAdd: false;
  menu: GrabFoodItemRecord;
  linkProduct?: GrabFoodProductDetail | null;
  category: GrabFoodCategoryRef;
};

/** An unsaved item, held in the opening screen's state. */
type NewItem = {
  modeAdd: true;
  menu: GrabFoodNewItem;
  linkProduct: GrabFoodProduct;
  category?: GrabFoodCategoryRef;
  onSaveEdit?(item: GrabFoodNewItem): void;
  onDeleteItem?(): void;
};

type ItemAddOns = InStore & {
  assignedAddOn?: GrabFoodAddOnItemRecord[];
  /** The item to save. Without it, the opening screen takes the choice. */
  item?: GrabFoodItemRecord;
  returnData?(assigned: GrabFoodAddOnItemRecord[]): void;
  filterOriginAddon?(groups: GrabFoodAddOnGroupRecord[]): void;
};

export type FoodDeliveryRoutes = {
  GRAB_FOOD_INTEGRATION_WIZARD_SCREEN: Titled & { existing_grab: boolean; activation_id: Id | null };
  GRAB_FOOD_PERIOD_SCREEN: {
    title: string;
    stagingDay: GrabFoodStagedDay;
    onSet(day: GrabFoodStagedDay): void;
  };
  GRAB_FOOD_MAIN_SCREEN: { title: string };
  GRAB_FOOD_WIZARD_SCREEN: Titled & { grabFoodStore: GrabFoodStoreRecord };
  GRAB_FOOD_EDIT_ITEM_SCREEN: InStore & (SavedItem | NewItem);
  GRAB_FOOD_PRICE_SCREEN: {
    title: string;
    params: { menu: Partial<GrabFoodItemRecord> };
    returnData?(price: GrabFoodPriceValues): void;
  };
  GRAB_FOOD_ADD_ON_ITEM_SCREEN: ItemAddOns;
  GRAB_FOOD_DISCOUNT_SCREEN: InStore & {
    disc_type: 1 | 2 | 3 | 4;
    campaign?: GrabFoodCampaignRecord;
  };
  GRAB_FOOD_SELECT_ITEM_SCREEN: {
    title: string;
    disc_scope_items?: GrabFoodShortItem[];
    onSet(items: GrabFoodShortItem[]): void;
  };
  GRAB_FOOD_ADD_ON_SCREEN: InStore;
  GRAB_FOOD_ADD_ON_REORDER_LIST_SCREEN: { title: string };
  GRAB_FOOD_EDIT_MENU_SCREEN: InStore & { activeGroupMenu: GrabFoodSectionRecord };
  GRAB_FOOD_ADD_SECTION_SCREEN: InStore & { returnData?(section?: GrabFoodSectionRecord): void };
};

export const FoodDeliveryNavigator = makeStack<FoodDeliveryRoutes>({
  GRAB_FOOD_INTEGRATION_WIZARD_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/fooddelivery/wizards/GrabFoodIntegrationWizard'),
      'GrabFoodIntegrationWizard',
    ),
    header: 'form',
  },
  GRAB_FOOD_PERIOD_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/fooddelivery/hours/GrabFoodPeriod'), 'GrabFoodPeriod'),
    header: 'detail',
  },
  GRAB_FOOD_MAIN_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/fooddelivery/GrabFood'), 'GrabFood'),
    header: 'detail',
  },
  GRAB_FOOD_WIZARD_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/fooddelivery/wizards/GrabFoodWizard'),
      'GrabFoodWizard',
    ),
    header: 'form',
  },
  GRAB_FOOD_EDIT_ITEM_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/fooddelivery/items/GrabFoodEditItem'),
      'GrabFoodEditItem',
    ),
    header: 'detail',
  },
  GRAB_FOOD_PRICE_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/fooddelivery/items/GrabFoodPrice'), 'GrabFoodPrice'),
    header: 'detail',
  },
  GRAB_FOOD_ADD_ON_ITEM_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/fooddelivery/addons/GrabFoodAddOnItem'),
      'GrabFoodAddOnItem',
    ),
    header: 'detail',
  },
  GRAB_FOOD_DISCOUNT_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/fooddelivery/campaigns/GrabFoodDiscount'),
      'GrabFoodDiscount',
    ),
    header: 'detail',
  },
  GRAB_FOOD_SELECT_ITEM_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/fooddelivery/campaigns/GrabFoodSelectItem'),
      'GrabFoodSelectItem',
    ),
    header: 'detail',
  },
  GRAB_FOOD_ADD_ON_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/fooddelivery/addons/GrabFoodAddOn'), 'GrabFoodAddOn'),
    header: 'detail',
  },
  GRAB_FOOD_ADD_ON_REORDER_LIST_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/fooddelivery/addons/GrabFoodAddOnReorderList'),
      'GrabFoodAddOnReorderList',
    ),
    header: 'form',
  },
  GRAB_FOOD_EDIT_MENU_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/fooddelivery/sections/GrabFoodEditMenu'),
      'GrabFoodEditMenu',
    ),
    header: 'form',
  },
  GRAB_FOOD_ADD_SECTION_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/fooddelivery/sections/GrabFoodAddSection'),
      'GrabFoodAddSection',
    ),
    header: 'detail',
  },
});
