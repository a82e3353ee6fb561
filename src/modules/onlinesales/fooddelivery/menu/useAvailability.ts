import { useState } from 'react';
import {
  UPDATE_GRAB_FOOD_CATEGORY_ACTION,
  UPDATE_GRAB_FOOD_MENU_ACTION,
  type GrabFoodCategoryRecord,
  type GrabFoodItemRecord,
  type GrabFoodSectionRecord,
} from '@/actions/ServiceFacade';
import { afterDialog } from '@/components/SharedComponents';
import { useListing } from '../shared/listing';
import { entryOf } from '../shared/menuItems';
import { changeCategory, changeItem } from './section';

export type AvailabilityTarget = { category: GrabFoodCategoryRecord; item?: GrabFoodItemRecord };

/** Toggles the availability of items and categories; switching off needs a confirmation. */
export function useAvailability(section: GrabFoodSectionRecord) {
  const { store, replace } = useListing();
  const [pending, setPending] = useState<AvailabilityTarget>();

  async function send({ category, item }: AvailabilityTarget, is_available: 0 | 1) {
    const { id, is_alias, name, origin_category_id } = category;
    const { status } = item
      ? await UPDATE_GRAB_FOOD_MENU_ACTION({
          store_grabfood_id: store.id,
          menu: [
            {
              ...entryOf(item, section, { id, is_alias }),
              is_available,
              formula_type_label: item.formula_type_label,
              is_percentage: item.is_percentage,
            },
          ],
        })
      : await UPDATE_GRAB_FOOD_CATEGORY_ACTION(
          {
            store_grabfood_id: store.id,
            category: { id: origin_category_id ?? undefined, is_alias, is_available, name },
          },
          id,
        );
    if (!status) return;
    const change = item
      ? changeItem(item.id, { is_available })
      : (one: GrabFoodCategoryRecord) => ({ ...one, is_available });
    replace(changeCategory(store, section.id, id, change));
  }

  return {
    set(category: GrabFoodCategoryRecord, isOn: boolean, item?: GrabFoodItemRecord) {
      if (isOn) void send({ category, item }, 1);
      else setPending({ category, item });
    },
    question: {
      target: pending,
      onClose: () => setPending(undefined),
      onConfirm: () => pending && afterDialog(() => void send(pending, 0)),
    },
  };
}
