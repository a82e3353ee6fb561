import { useState } from 'react';
import {
  DELETE_GRAB_FOOD_MENU_ACTION,
  type GrabFoodAddOnGroupRecord,
  type GrabFoodAddOnItemRecord,
  type GrabFoodPriceValues,
} from '@/actions/ServiceFacade';
import type { useParams } from '@/components/SharedComponents';
import { useSelectedStore } from '@/state/hooks';
import { copyObject, toMoney } from '@/utils';
import { addOnChoices, addOnsOf, addOnsOver, keepKnown, offeredAddOns } from '../shared/menuItems';
import { saveMenuItem } from '../shared/saveMenuItem';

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

const priceOf = (menu: Partial<GrabFoodPriceValues> & Pick<GrabFoodPriceValues, 'alias_price'>) => ({
  formula_type: menu.formula_type ?? 1,
  is_percentage: menu.is_percentage ?? 0,
  percentage: menu.percentage ?? 0,
  amount: menu.amount ?? 0,
  alias_price: menu.alias_price,
});

/** Edit state of a menu item, either a saved one or one that is still being added. */
export function useEditedItem(params: Params) {
  const { menu } = params;
  const currency = useSelectedStore().currency_id;
  const [newPrice, setPrice] = useState<GrabFoodPriceValues>();
  const [newDescription, setDescription] = useState<string>();
  const description = newDescription ?? menu.description ?? '';
  const [newAddOns, setAddOns] = useState<AddOn[]>();
  const before: AddOn[] = params.modeAdd ? (params.menu.addon_item ?? []) : offeredAddOns(params.menu);
  const addOns = newAddOns ?? before;
  /** The groups as last loaded by the add-on screen. */
  const [groups, setGroups] = useState<GrabFoodAddOnGroupRecord[]>();

  const price: GrabFoodPriceValues = { ...priceOf(menu), ...newPrice };
  const stored = newPrice || params.modeAdd ? undefined : params.menu.falias_price;

  /** An item that is still being added is passed back to the opener, without a request. */
  async function save() {
    if (params.modeAdd) {
      const { addon_item: _before, ...entry } = copyObject(params.menu);
      const addon_item = addOns.map(({ id, name }) => ({ id, name }));
      params.onSaveEdit?.({ ...entry, ...price, description, ...(addon_item.length > 0 && { addon_item }) });
      return { status: true };
    }
    const { grabFoodStore, section, category } = params;
    return saveMenuItem(
      params.menu.id,
      { store_grabfood_id: grabFoodStore.id, section, category },
      (latest) => {
        const known = groups ? keepKnown(addOnsOf(latest), groups) : addOnsOf(latest);
        const addon_item = addOnChoices(known, addOnsOver(offeredAddOns(latest), before, addOns));
        return {
          ...priceOf(latest),
          ...newPrice,
          description: newDescription ?? latest.description,
          ...(addon_item && { addon_item }),
        };
      },
    );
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
