import type { Id } from '@/state/records';
import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields, Item, Returns, Shown, Titled } from './params';

type EditsMenu = Partial<Returns> & {
  onSaveEdit?(item: unknown): void;
  onDeleteItem?(item: unknown): void;
  onBackS?: () => void;
};

export type FoodDeliveryRoutes = {
  GRAB_FOOD_INTEGRATION_WIZARD_SCREEN: Titled & { existing_grab?: boolean; activation_id?: Id };
  GRAB_FOOD_PERIOD_SCREEN: Titled & { stagingDay: Fields; onSet(day: unknown): void };
  GRAB_FOOD_MAIN_SCREEN: Titled & Fields;
  GRAB_FOOD_WIZARD_SCREEN: Titled & Fields;
  GRAB_FOOD_EDIT_ITEM_SCREEN: Shown & EditsMenu;
  GRAB_FOOD_PRICE_SCREEN: Titled & { params: { menu: Item } } & Returns;
  GRAB_FOOD_ADD_ON_ITEM_SCREEN: Shown & Partial<Returns>;
  GRAB_FOOD_DISCOUNT_SCREEN: Shown;
  GRAB_FOOD_SELECT_ITEM_SCREEN: Titled & { disc_scope_items: Item[]; onSet(items: unknown): void };
  GRAB_FOOD_ADD_ON_SCREEN: Shown;
  GRAB_FOOD_ADD_ON_REORDER_LIST_SCREEN: Titled;
  GRAB_FOOD_EDIT_MENU_SCREEN: Shown & { grabFoodStoreParent: Fields } & Returns;
  GRAB_FOOD_ADD_SECTION_SCREEN: Titled & { grabFoodStore: Fields } & Returns;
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
