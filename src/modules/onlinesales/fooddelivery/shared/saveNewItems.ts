import {
  GET_GRAB_FOOD_MENU_ACTION,
  POST_GRAB_FOOD_MENU_ITEM_ACTION,
  type GrabFoodCategoryRef,
} from '@/actions/ServiceFacade';
import { saveLatest } from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import type { NewItem } from './useNewItems';

type Product = { product_id: Id; product_type: string };
type Target = { store_grabfood_id: Id; group_id: Id; category: GrabFoodCategoryRef };

/** Kinds come as "Product" or "P". */
const isSame = (item: Product, other: Product) =>
  sameId(item.product_id, other.product_id) && item.product_type[0] === other.product_type[0];

/** Adds items to a section, except those that an earlier save has added although its response was lost. */
export const saveNewItems = (items: readonly NewItem[], target: Target) =>
  saveLatest(
    () => GET_GRAB_FOOD_MENU_ACTION(),
    async ({ group_menu }): Promise<{ status: boolean }> => {
      const section = group_menu?.find(({ id }) => sameId(id, target.group_id));
      const known = section?.categories.flatMap(({ menus }) => menus) ?? [];
      const menu = items
        .map(({ entry }) => entry)
        .filter((entry) => !known.some((item) => isSame(item, entry)));
      return menu.length ? POST_GRAB_FOOD_MENU_ITEM_ACTION({ ...target, menu }) : { status: true };
    },
  );
