import { useState } from 'react';
import {
  DELETE_GRAB_FOOD_MENU_ACTION,
  type GrabFoodAddOnGroupRecord,
  type GrabFoodAddOnItemRecord,
  type GrabFoodItemRecord,
  type GrabFoodNewItem,
  type GrabFoodPriceValues,
} from '@/actions/ServiceFacade';
import { useDraft, type useParams } from '@/components/SharedComponents';
import { useSelectedStore } from '@/state/hooks';
import { copyObject, toMoney } from '@/utils';
import { addOnEntry, offeredAddOns } from '../shared/menuItems';
import { savingItem } from '../shared/saveMenu';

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

const PRICE = ['formula_type', 'is_percentage', 'percentage', 'amount', 'alias_price'] as const;

const valuesOf = (menu: GrabFoodItemRecord | GrabFoodNewItem, addOns: AddOn[]) => ({
  ...priceOf(menu),
  description: menu.description,
  addOns,
});

/** Edit state of a menu item, either a saved one or one that is still being added. */
export function useEditedItem(params: Params) {
  const currency = useSelectedStore().currency_id;
  const draft = useDraft(
    valuesOf(params.menu, params.modeAdd ? (params.menu.addon_item ?? []) : offeredAddOns(params.menu)),
  );
  const { addOns, description, ...price } = draft.values;
  const isPriceChanged = PRICE.some((name) => name in draft.changes);
  /** The groups as last loaded by the add-on screen. */
  const [groups, setGroups] = useState<GrabFoodAddOnGroupRecord[]>();

  const saveItem = savingItem({
    values: (item) => valuesOf(item, offeredAddOns(item)),
    entry: ({ addOns: chosen, ...values }, stored) => ({
      ...values,
      ...addOnEntry(stored.item, chosen, groups),
    }),
    choices: [PRICE],
  });

  /** An item that is still being added is passed back to the opener, without a request. */
  async function save() {
    if (!params.modeAdd) return saveItem(draft, { id: params.menu.id });
    const { addon_item: _before, ...entry } = copyObject(params.menu);
    const addon_item = addOns.map(({ id, name }) => ({ id, name }));
    params.onSaveEdit?.({
      ...entry,
      ...price,
      description: description ?? '',
      ...(addon_item.length > 0 && { addon_item }),
    });
    return { status: true };
  }

  async function remove() {
    if (!params.modeAdd) return DELETE_GRAB_FOOD_MENU_ACTION(params.menu.id);
    params.onDeleteItem?.();
    return { status: true };
  }

  return {
    product: productOf(params, currency),
    price,
    priceText:
      (!params.modeAdd && !isPriceChanged && params.menu.falias_price) ||
      toMoney(price.alias_price, 2, currency),
    setPrice: (next: GrabFoodPriceValues) => draft.set(next),
    description: {
      value: description ?? '',
      onChangeText: (text: string) => draft.set({ description: text }),
    },
    addOns,
    setAddOns: (chosen: AddOn[]) => draft.set({ addOns: chosen }),
    setGroups,
    save,
    remove,
  };
}
