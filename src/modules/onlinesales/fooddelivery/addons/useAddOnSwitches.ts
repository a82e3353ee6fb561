/*
 * Switches the availability of add-on groups and items, showing the new state before the server
 * confirms it. A single pending change is laid over the stored groups, so the record itself stays
 * untouched until a save succeeds. Switching on sends at once; switching off first asks, and then
 * either drops the change or sends it.
 */
import { useState } from 'react';
import {
  GET_GRAB_FOOD_ADD_ON_ACTION,
  UPDATE_GRAB_FOOD_ADD_ON_ITEM_ACTION,
  UPDATE_GRAB_FOOD_GROUP_ADD_ON_ACTION,
  type GrabFoodAddOnGroupRecord,
  type GrabFoodAddOnItemRecord,
} from '@/actions/ServiceFacade';
import { afterDialog, saveLatest, useSingleFlight } from '@/components/SharedComponents';
import { readRow } from '@/services/factories';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import type { useAddOnGroups } from './useAddOnGroups';

type Group = GrabFoodAddOnGroupRecord;
/**
 * Without an item the change concerns the group itself.
 */
type Change = { group: Group; item?: GrabFoodAddOnItemRecord; is_available: 0 | 1 };

/**
 * Builds the full request body from a group, renaming is_must_selected to must_be_selected on the
 * way.
 */
export const groupForm = (group: Omit<Group, 'id' | 'addon_items'>, store_grabfood_id: Id) => ({
  store_grabfood_id,
  name: group.name,
  must_be_selected: group.is_must_selected,
  selected_item_min: group.selected_item_min,
  selected_item_max: group.selected_item_max,
  is_available: group.is_available,
  view_sort: group.view_sort,
});

/**
 * Returns a new list in which only the affected group, and within it the affected item, is copied;
 * the others keep their identity.
 */
const withChange = (groups: readonly Group[], { group, item, is_available }: Change) =>
  groups.map((one) => {
    if (!sameId(one.id, group.id)) return one;
    if (!item) return { ...one, is_available };
    const addon_items = one.addon_items.map((other) =>
      sameId(other.id, item.id) ? { ...other, is_available } : other,
    );
    return { ...one, addon_items };
  });

/**
 * Builds the body from the freshly read group, so that a switch does not write back outdated
 * names, prices or sort numbers.
 */
const save = ({ group, item, is_available }: Change, store_grabfood_id: Id) =>
  saveLatest(
    () => readRow(GET_GRAB_FOOD_ADD_ON_ACTION(), group.id),
    (latest: Group) => {
      if (!item) {
        // The wanted state comes after the spread so that it overrides the stored one.
        const form = { ...groupForm(latest, store_grabfood_id), is_available };
        return UPDATE_GRAB_FOOD_GROUP_ADD_ON_ACTION(form, group.id);
      }
      // If the item is not in the group just read, the values of the item passed in are used.
      const { alias_price, price, view_sort } =
        latest.addon_items.find(({ id }) => sameId(id, item.id)) ?? item;
      return UPDATE_GRAB_FOOD_ADD_ON_ITEM_ACTION(
        { store_grabfood_id, alias_price: alias_price ?? price, is_available, view_sort },
        item.id,
      );
    },
  );

/** Toggles the availability of groups and items, optimistically. */
export function useAddOnSwitches(record: ReturnType<typeof useAddOnGroups>, store_grabfood_id: Id) {
  const [change, setChange] = useState<Change>();
  const [isAsking, setAsking] = useState(false);
  const stored = record.data ?? [];
  const groups = change ? withChange(stored, change) : stored;

  // The pending change is cleared only after the reload, or the switch would briefly jump back.
  // After a failed save the record is not patched, so clearing the change shows the stored state
  // again.
  const [send, isSending] = useSingleFlight(async (wanted: Change) => {
    const { status } = await save(wanted, store_grabfood_id);
    if (status) record.replace(withChange(stored, wanted));
    await record.reload();
    setChange(undefined);
  });

  function start(group: Group, on: boolean, item?: GrabFoodAddOnItemRecord) {
    // There is room for one pending change, so a second toggle is ignored while one is being sent.
    if (isSending) return;
    const wanted: Change = { group, item, is_available: on ? 1 : 0 };
    setChange(wanted);
    if (on) void send(wanted);
    else setAsking(true);
  }

  return {
    groups,
    start,
    question: {
      target:
        isAsking && change
          ? {
              kind: change.item ? ('item' as const) : ('group' as const),
              name: (change.item ?? change.group).name,
            }
          : undefined,
      onClose: () => {
        setAsking(false);
        setChange(undefined);
      },
      // Here change is the value from the render that created this handler, so it is still set
      // even though closing has cleared the state.
      onConfirm: () => {
        if (!change) return;
        // Closing the dialog reverted the optimistic change, so apply it again.
        setChange(change);
        afterDialog(() => void send(change), 500);
      },
    },
  };
}
