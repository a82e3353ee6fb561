import type { Id } from '@/state/records';
import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields, Item, Returns, Titled } from './params';

/** The partner's record of the store. */
type InStore = { title: string; grabFoodStore: Item };

type EditedItem = InStore &
  Partial<Returns> & {
    menu: Fields;
    linkProduct: Fields;
    category: Fields;
    section: Fields;
    /** An item that is not saved yet; its opener keeps it. */
    modeAdd: boolean;
    onSaveEdit?(item: unknown): void;
    onDeleteItem?: () => void;
    isOnBack?: boolean;
    onBackS?: () => void;
  };

type ItemAddOns = InStore &
  Returns & {
    linkProduct?: Fields;
    assignedAddOn?: Fields[];
    originAddons?: Fields[];
    saveMode?: boolean;
    item?: Fields;
    category?: Fields;
    section?: Fields;
    filterOriginAddon?(groups: unknown): void;
  };

type Section = InStore &
  Returns & {
    grabFoodStoreParent: Fields;
    activeGroupMenu: Fields;
    masterPeriodes: Fields[];
    selectedPeriodes: Fields[];
  };

export type FoodDeliveryRoutes = {
  GRAB_FOOD_INTEGRATION_WIZARD_SCREEN: Titled & { existing_grab?: boolean; activation_id?: Id | null };
  GRAB_FOOD_PERIOD_SCREEN: { title: string; stagingDay: Fields; onSet(day: unknown): void };
  GRAB_FOOD_MAIN_SCREEN: Titled & Fields;
  GRAB_FOOD_WIZARD_SCREEN: Titled & Fields;
  GRAB_FOOD_EDIT_ITEM_SCREEN: EditedItem;
  GRAB_FOOD_PRICE_SCREEN: { title: string; params: { menu: Fields } } & Partial<Returns>;
  GRAB_FOOD_ADD_ON_ITEM_SCREEN: ItemAddOns;
  GRAB_FOOD_DISCOUNT_SCREEN: InStore & Returns & { disc_type: 1 | 2 | 3 | 4; campaign?: Item };
  GRAB_FOOD_SELECT_ITEM_SCREEN: { title: string; disc_scope_items: Item[]; onSet(items: unknown): void };
  GRAB_FOOD_ADD_ON_SCREEN: InStore & Partial<Returns> & { assignMode?: boolean; assignedAddOn?: Fields[] };
  GRAB_FOOD_ADD_ON_REORDER_LIST_SCREEN: { title: string };
  GRAB_FOOD_EDIT_MENU_SCREEN: Section;
  GRAB_FOOD_ADD_SECTION_SCREEN: InStore & Partial<Returns>;
};

/** The menu, hours and offers at a food-delivery partner. */
export const FoodDeliveryNavigator = makeStack<FoodDeliveryRoutes>({
  GRAB_FOOD_INTEGRATION_WIZARD_SCREEN: { screen: later, header: 'form' },
  GRAB_FOOD_PERIOD_SCREEN: { screen: later, header: 'detail' },
  GRAB_FOOD_MAIN_SCREEN: { screen: later, header: 'detail' },
  GRAB_FOOD_WIZARD_SCREEN: { screen: later, header: 'form' },
  GRAB_FOOD_EDIT_ITEM_SCREEN: { screen: later, header: 'detail' },
  GRAB_FOOD_PRICE_SCREEN: { screen: later, header: 'detail' },
  GRAB_FOOD_ADD_ON_ITEM_SCREEN: { screen: later, header: 'detail' },
  GRAB_FOOD_DISCOUNT_SCREEN: { screen: later, header: 'detail' },
  GRAB_FOOD_SELECT_ITEM_SCREEN: { screen: later, header: 'detail' },
  GRAB_FOOD_ADD_ON_SCREEN: { screen: later, header: 'detail' },
  GRAB_FOOD_ADD_ON_REORDER_LIST_SCREEN: { screen: later, header: 'form' },
  GRAB_FOOD_EDIT_MENU_SCREEN: { screen: later, header: 'form' },
  GRAB_FOOD_ADD_SECTION_SCREEN: { screen: later, header: 'detail' },
});
