import type {
  GrabFoodAddOnGroupRecord,
  GrabFoodAddOnItemRecord,
  GrabFoodCampaignRecord,
  GrabFoodCategoryRef,
  GrabFoodItemRecord,
  GrabFoodNewItem,
  GrabFoodPriceValues,
  GrabFoodProduct,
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
  section: GrabFoodSectionRecord;
  returnData?(): void;
};

/** An unsaved item, held in the opening screen's state. */
type NewItem = {
  modeAdd: true;
  menu: GrabFoodNewItem;
  linkProduct: GrabFoodProduct;
  category?: GrabFoodCategoryRef;
  section?: GrabFoodSectionRecord;
  onSaveEdit?(item: GrabFoodNewItem): void;
  onDeleteItem?(): void;
};

type ItemAddOns = InStore & {
  linkProduct?: GrabFoodProductDetail | GrabFoodProduct | null;
  assignedAddOn?: GrabFoodAddOnItemRecord[];
  originAddons?: GrabFoodAddOnItemRecord[];
  /** The form saves the item itself; otherwise the opening screen does. */
  saveMode?: boolean;
  item?: GrabFoodItemRecord;
  category?: GrabFoodCategoryRef;
  section?: GrabFoodSectionRecord;
  returnData(assigned?: GrabFoodAddOnItemRecord[]): void;
  filterOriginAddon?(groups: GrabFoodAddOnGroupRecord[]): void;
};

type EditedSection = InStore & {
  activeGroupMenu: GrabFoodSectionRecord;
  returnData?(result: { grabFoodStore: GrabFoodStoreRecord }): void;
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
    returnData(): void;
  };
  GRAB_FOOD_SELECT_ITEM_SCREEN: {
    title: string;
    disc_scope_items?: GrabFoodItemRecord[];
    onSet(items: GrabFoodItemRecord[]): void;
  };
  GRAB_FOOD_ADD_ON_SCREEN: InStore & {
    assignMode?: boolean;
    assignedAddOn?: GrabFoodAddOnItemRecord[];
    returnData?(): void;
  };
  GRAB_FOOD_ADD_ON_REORDER_LIST_SCREEN: { title: string };
  GRAB_FOOD_EDIT_MENU_SCREEN: EditedSection;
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
