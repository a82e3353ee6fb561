import { useState } from 'react';
import {
  UPDATE_GRAB_FOOD_CATEGORY_ACTION,
  type GrabFoodCategoryRecord,
  type GrabFoodItemRecord,
  type GrabFoodSectionRecord,
} from '@/actions/ServiceFacade';
import { afterDialog } from '@/components/SharedComponents';
import { useListing } from '../shared/listing';
import { changeCategory, changeItem } from './section';
import { saveMenuItem } from '../shared/saveMenuItem';

export type AvailabilityTarget = { category: GrabFoodCategoryRecord; item?: GrabFoodItemRecord };

/** Toggles the availability of items and categories; switching off needs a confirmation. */
export function useAvailability(section: GrabFoodSectionRecord) {
  const { store, replace } = useListing();
  const [pending, setPending] = useState<AvailabilityTarget>();

  async function send({ category, item }: AvailabilityTarget, is_available: 0 | 1) {
    const { id, is_alias, name, origin_category_id } = category;
    const { status } = item
      ? await saveMenuItem(
          item.id,
          { store_grabfood_id: store.id, section, category: { id, is_alias } },
          ({ formula_type_label, is_percentage }) => ({ is_available, formula_type_label, is_percentage }),
        )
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
