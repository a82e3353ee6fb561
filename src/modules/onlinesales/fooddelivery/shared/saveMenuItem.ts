import {
  GET_GRAB_FOOD_MENU_ACTION,
  UPDATE_GRAB_FOOD_MENU_ACTION,
  type GrabFoodCategoryRef,
  type GrabFoodItemRecord,
  type GrabFoodMenuEntry,
} from '@/actions/ServiceFacade';
import { saveLatest } from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { entryOf } from './menuItems';

type Place = { store_grabfood_id: Id; section: { id: Id }; category: GrabFoodCategoryRef };

async function readItem(id: Id) {
  const { status, data } = await GET_GRAB_FOOD_MENU_ACTION();
  const items = status
    ? (data.group_menu ?? []).flatMap(({ categories }) => categories.flatMap(({ menus }) => menus))
    : [];
  const item = items.find((one) => sameId(one.id, id));
  return item ? ({ status: true, data: item } as const) : ({ status: false } as const);
}

/** Changes a menu item; all other values are sent as they are stored. */
export const saveMenuItem = (
  id: Id,
  { store_grabfood_id, section, category }: Place,
  change: (latest: GrabFoodItemRecord) => Partial<GrabFoodMenuEntry>,
) =>
  saveLatest(
    () => readItem(id),
    (latest: GrabFoodItemRecord) =>
      UPDATE_GRAB_FOOD_MENU_ACTION({
        store_grabfood_id,
        menu: [{ ...entryOf(latest, section, category), ...change(latest) }],
      }),
  );
