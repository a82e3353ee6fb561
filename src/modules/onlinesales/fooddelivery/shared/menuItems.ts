import type {
  GrabFoodAddOnChoice,
  GrabFoodAddOnGroupRecord,
  GrabFoodAddOnItemRecord,
  GrabFoodCategoryRecord,
  GrabFoodItemRecord,
  GrabFoodMenuEntry,
  GrabFoodSectionRecord,
} from '@/actions/ServiceFacade';
import { isOn, sameId } from '@/utils';

const KINDS: Record<string, GrabFoodMenuEntry['product_type']> = { Product: 'P', Variant: 'V' };
const kindOf = (type: string) => KINDS[type] ?? 'C';

type Sold = Pick<GrabFoodItemRecord, 'product_id' | 'product_type'>;

/** An id is unique only among products of the same kind. */
export const isSameProduct = (one: Sold, other: Sold) =>
  sameId(one.product_id, other.product_id) && kindOf(one.product_type) === kindOf(other.product_type);

type Placed = { item: GrabFoodItemRecord; section: GrabFoodSectionRecord; category: GrabFoodCategoryRecord };

/** What every save of an item carries. */
export const entryOf = ({ item, section, category }: Placed): GrabFoodMenuEntry => ({
  id: item.id,
  group_id: section.id,
  category: categoryRef(category),
  product_id: item.product_id,
  product_type: kindOf(item.product_type),
  alias_name: item.alias_name,
  alias_price: item.alias_price,
  is_available: item.is_available,
  description: item.description,
  formula_type: item.formula_type,
});

export const categoryRef = ({ id, is_alias, name }: GrabFoodCategoryRecord) => ({ id, is_alias, name });

/** All add-ons of an item's groups, offered or not. */
export const addOnsOf = ({ addon_group }: Pick<GrabFoodItemRecord, 'addon_group'>) =>
  (addon_group ?? []).flatMap(({ addon_items }) => addon_items ?? []);

export const offeredAddOns = (item: Pick<GrabFoodItemRecord, 'addon_group'>) =>
  addOnsOf(item).filter(({ available_for_menu }) => isOn(available_for_menu));

/** Whether a group of the item needs more add-ons than it has. */
export const lacksAddOns = ({ addon_group }: Pick<GrabFoodItemRecord, 'addon_group'>) =>
  (addon_group ?? []).some(({ needed_items }) => Number(needed_items) > 0);

export type AddOn = Pick<GrabFoodAddOnItemRecord, 'id' | 'deleted'>;

export const includesAddOn = (items: readonly AddOn[], { id }: AddOn) =>
  items.some((one) => sameId(one.id, id));

/** Drops add-ons that are no longer in any group. */
export const keepKnown = <Item extends AddOn>(
  items: readonly Item[],
  groups: readonly GrabFoodAddOnGroupRecord[],
) => items.filter((item) => groups.some(({ addon_items }) => includesAddOn(addon_items, item)));

/** An item's add-ons for the request; undefined if it had none and gets none. */
export function addOnChoices(before: readonly AddOn[], now: readonly AddOn[]) {
  const say = (list: readonly AddOn[], is_hide: 0 | 1): GrabFoodAddOnChoice[] =>
    list.map(({ id }) => ({ id, is_hide }));
  if (now.length === 0) return before.length ? say(before, 0) : undefined;
  const known = before.filter(({ deleted }) => !isOn(deleted));
  const kept = known.filter((one) => includesAddOn(now, one));
  const withdrawn = known.filter((one) => !includesAddOn(now, one));
  const added = now.filter((one) => !includesAddOn(before, one));
  return [...say(kept, 1), ...say(withdrawn, 0), ...say(added, 1)];
}

/** An item's add-ons for the request. `groups` drops those that no longer are in any group. */
export function addOnEntry(
  item: GrabFoodItemRecord,
  chosen: readonly AddOn[],
  groups?: readonly GrabFoodAddOnGroupRecord[],
) {
  const known = (list: readonly AddOn[]) => (groups ? keepKnown(list, groups) : list);
  const addon_item = addOnChoices(known(addOnsOf(item)), known(chosen));
  return addon_item && { addon_item };
}
