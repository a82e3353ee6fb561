import { useState } from 'react';
import {
  DELETE_GRAB_FOOD_MENU_ACTION,
  UPDATE_GRAB_FOOD_MENU_ACTION,
  type GrabFoodAddOnGroupRecord,
  type GrabFoodAddOnItemRecord,
  type GrabFoodPriceValues,
} from '@/actions/ServiceFacade';
import type { useParams } from '@/components/SharedComponents';
import { useSelectedStore } from '@/state/hooks';
import { copyObject, toMoney } from '@/utils';
import { addOnChoices, addOnsOf, entryOf, keepKnown, offeredAddOns } from '../shared/menuItems';

type Params = ReturnType<typeof useParams<'FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_EDIT_ITEM_SCREEN'>>;
type AddOn = Pick<GrabFoodAddOnItemRecord, 'id' | 'name'>;

/** The item's underlying product, with its in-store price. */
function productOf(params: Params, currency?: string) {
  if (!params.modeAdd) {
    const { linkProduct, menu } = params;
    return {
      name: linkProduct?.name ?? menu.alias_name,
      photo_md: linkProduct?.default_photo,
      original_price: menu.original_price,
      foriginal_price: menu.foriginal_price,
    };
  }
  const { name, photo_md, sell_price_pos } = params.linkProduct;
  const foriginal_price = toMoney(sell_price_pos, 2, currency);
  return { name, photo_md, original_price: sell_price_pos, foriginal_price };
}

/** Edit state of a menu item, either a saved one or one that is still being added. */
export function useEditedItem(params: Params) {
  const { menu } = params;
  const currency = useSelectedStore().currency_id;
  const [newPrice, setPrice] = useState<GrabFoodPriceValues>();
  const [description, setDescription] = useState(menu.description ?? '');
  const [addOns, setAddOns] = useState<AddOn[]>(() =>
    params.modeAdd ? (params.menu.addon_item ?? []) : offeredAddOns(params.menu),
  );
  /** The groups as last loaded by the add-on screen. */
  const [groups, setGroups] = useState<GrabFoodAddOnGroupRecord[]>();

  const price: GrabFoodPriceValues = {
    formula_type: menu.formula_type ?? 1,
    is_percentage: menu.is_percentage ?? 0,
    percentage: menu.percentage ?? 0,
    amount: menu.amount ?? 0,
    alias_price: menu.alias_price,
    ...newPrice,
  };
  const stored = newPrice || params.modeAdd ? undefined : params.menu.falias_price;

  /** An item that is still being added is passed back to the opener, without a request. */
  async function save() {
    if (params.modeAdd) {
      const { addon_item: _before, ...entry } = copyObject(params.menu);
      const addon_item = addOns.map(({ id, name }) => ({ id, name }));
      params.onSaveEdit?.({ ...entry, ...price, description, ...(addon_item.length > 0 && { addon_item }) });
      return { status: true };
    }
    const before = groups ? keepKnown(addOnsOf(params.menu), groups) : addOnsOf(params.menu);
    const addon_item = addOnChoices(before, addOns);
    const entry = {
      ...entryOf(params.menu, params.section, params.category),
      ...price,
      description: description || (params.menu.description && ''),
      ...(addon_item && { addon_item }),
    };
    return UPDATE_GRAB_FOOD_MENU_ACTION({ store_grabfood_id: params.grabFoodStore.id, menu: [entry] });
  }

  async function remove() {
    if (!params.modeAdd) return DELETE_GRAB_FOOD_MENU_ACTION(params.menu.id);
    params.onDeleteItem?.();
    return { status: true };
  }

  return {
    product: productOf(params, currency),
    price,
    priceText: stored || toMoney(price.alias_price, 2, currency),
    setPrice,
    description: { value: description, onChangeText: setDescription },
    addOns,
    setAddOns,
    setGroups,
    save,
    remove,
  };
}
