import type { GrabFoodAddOnGroupRecord, GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { sameId, tryParseInt } from '@/utils';
import { has } from '../menuItems';

type Item = GrabFoodAddOnItemRecord;
type Group = GrabFoodAddOnGroupRecord;

export const toggleItem = (chosen: readonly Item[], item: Item) =>
  has(chosen, item) ? chosen.filter(({ id }) => !sameId(id, item.id)) : [...chosen, item];

/** A group goes in with all its items, and out with all of them. */
export const toggleGroup = (chosen: readonly Item[], { addon_items }: Group) =>
  addon_items.some((item) => has(chosen, item))
    ? chosen.filter((item) => !has(addon_items, item))
    : [...chosen, ...addon_items];

/** The first group of which something is chosen, but less than the most that customers may take. */
export const shortGroup = (chosen: readonly Item[], groups: readonly Group[]) =>
  groups.find(({ addon_items, selected_item_max }) => {
    const count = addon_items.filter((item) => has(chosen, item)).length;
    return count > 0 && count < tryParseInt(selected_item_max);
  });
