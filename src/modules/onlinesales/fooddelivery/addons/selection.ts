import type { GrabFoodAddOnGroupRecord, GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { sameId, tryParseInt } from '@/utils';
import { includesAddOn } from '../shared/menuItems';

type Item = GrabFoodAddOnItemRecord;
type Group = GrabFoodAddOnGroupRecord;

export const toggleItem = (chosen: readonly Item[], item: Item) =>
  includesAddOn(chosen, item) ? chosen.filter(({ id }) => !sameId(id, item.id)) : [...chosen, item];

/** Selects or deselects all items of a group. */
export const toggleGroup = (chosen: readonly Item[], { addon_items }: Group) =>
  addon_items.some((item) => includesAddOn(chosen, item))
    ? chosen.filter((item) => !includesAddOn(addon_items, item))
    : [...chosen, ...addon_items];

/** The first group with some items selected, but fewer than customers may choose. */
export const underfilledGroup = (chosen: readonly Item[], groups: readonly Group[]) =>
  groups.find(({ addon_items, selected_item_max }) => {
    const count = addon_items.filter((item) => includesAddOn(chosen, item)).length;
    return count > 0 && count < tryParseInt(selected_item_max);
  });
