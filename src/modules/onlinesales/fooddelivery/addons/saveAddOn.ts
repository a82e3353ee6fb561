/*
 * Turns add-on records into form values and builds the two savers that write them back. Each saver
 * names how to read the current record, how to turn it into form values and how to build the
 * request body from them.
 */
import {
  GET_GRAB_FOOD_ADD_ON_ACTION,
  UPDATE_GRAB_FOOD_ADD_ON_ITEM_ACTION,
  UPDATE_GRAB_FOOD_GROUP_ADD_ON_ACTION,
  type GrabFoodAddOnGroupRecord,
  type GrabFoodAddOnItemRecord,
} from '@/actions/ServiceFacade';
import { readPart, readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { sameId, toFlag } from '@/utils';

/**
 * Its keys are those of the request body, so the body can spread the values unchanged.
 */
export const groupValues = (group: Omit<GrabFoodAddOnGroupRecord, 'id' | 'addon_items'>) => ({
  name: group.name,
  must_be_selected: group.is_must_selected,
  selected_item_min: group.selected_item_min,
  selected_item_max: group.selected_item_max,
  is_available: group.is_available,
});

/**
 * Only null or undefined falls back to price; an alias_price of 0 is kept.
 */
export const itemValues = ({ alias_price, price, is_available }: GrabFoodAddOnItemRecord) => ({
  alias_price: alias_price ?? price,
  is_available,
});

/** Makes the saves of the add-on groups and their items. */
export const savingAddOns = (store_grabfood_id: Id) => ({
  saveGroup: update(UPDATE_GRAB_FOOD_GROUP_ADD_ON_ACTION, {
    read: (id: Id) => readRow(GET_GRAB_FOOD_ADD_ON_ACTION, id),
    values: groupValues,
    // No form field edits view_sort, so it is taken from the second argument rather than from the
    // values.
    body: (values, { view_sort }) => ({ store_grabfood_id, ...values, view_sort }),
    choices: [['selected_item_min', 'selected_item_max']],
  }),
  saveItem: update(UPDATE_GRAB_FOOD_ADD_ON_ITEM_ACTION, {
    // Items are read as part of their groups, so the lists of all groups are flattened and
    // searched by id.
    read: (id: Id) =>
      readPart<GrabFoodAddOnGroupRecord[], GrabFoodAddOnItemRecord>(GET_GRAB_FOOD_ADD_ON_ACTION(), (groups) =>
        groups.flatMap(({ addon_items }) => addon_items).find((item) => sameId(item.id, id)),
      ),
    values: itemValues,
    body: ({ alias_price, is_available }, { view_sort }) => ({
      store_grabfood_id,
      alias_price,
      is_available: toFlag(is_available),
      view_sort,
    }),
  }),
});
