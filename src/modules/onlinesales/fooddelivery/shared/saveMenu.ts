import {
  GET_GRAB_FOOD_MENU_ACTION,
  UPDATE_GRAB_FOOD_CATEGORY_ACTION,
  UPDATE_GRAB_FOOD_MENU_ACTION,
  type GrabFoodItemRecord,
  type GrabFoodMenuEntry,
  type GrabFoodStoreRecord,
} from '@/actions/ServiceFacade';
import { readPart } from '@/services/factories';
import { update, type Choice } from '@/services/update';
import type { Id } from '@/state/records';
import { sameId, toFlag } from '@/utils';
import { entryOf } from './menuItems';

const categoriesIn = (store: GrabFoodStoreRecord) =>
  (store.group_menu ?? []).flatMap((section) =>
    section.categories.map((category) => ({ store, section, category })),
  );
const itemsIn = (store: GrabFoodStoreRecord) =>
  categoriesIn(store).flatMap((place) => place.category.menus.map((item) => ({ ...place, item })));

type StoredItem = ReturnType<typeof itemsIn>[number];

export const saveCategory = update(UPDATE_GRAB_FOOD_CATEGORY_ACTION, {
  read: (id: Id) =>
    readPart(GET_GRAB_FOOD_MENU_ACTION(), (store) =>
      categoriesIn(store).find(({ category }) => sameId(category.id, id)),
    ),
  values: ({ category: { name, is_available } }) => ({ name, is_available }),
  body: ({ name, is_available }, { store, category }) => ({
    store_grabfood_id: store.id,
    category: {
      id: category.origin_category_id ?? undefined,
      // A renamed category becomes an alias and no longer follows the store's category.
      is_alias: name === category.name ? category.is_alias : 1,
      is_available: toFlag(is_available),
      name,
    },
  }),
});

type ItemForm<Values> = {
  values: (item: GrabFoodItemRecord) => Values;
  /** What the form sends besides the fields that every save of an item carries. */
  entry: (values: Values, stored: StoredItem) => Partial<GrabFoodMenuEntry> | undefined;
  choices?: readonly Choice<Values>[];
};

/** Makes the save of a menu item. */
export const savingItem = <Values extends object>({ values, entry, choices }: ItemForm<Values>) =>
  update(UPDATE_GRAB_FOOD_MENU_ACTION, {
    read: ({ id }: { id: Id }) =>
      readPart(GET_GRAB_FOOD_MENU_ACTION(), (store) =>
        itemsIn(store).find(({ item }) => sameId(item.id, id)),
      ),
    values: ({ item }) => values(item),
    body: (next, stored) => ({
      store_grabfood_id: stored.store.id,
      menu: [{ ...entryOf(stored), ...entry(next, stored) }],
    }),
    choices,
  });
