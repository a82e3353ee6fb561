import { useState } from 'react';
import { POST_GRAB_FOOD_MENU_SORT_ACTION, type GrabFoodCategoryRecord } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';

type CategoryOrder = { id: Id; list: Id[] };

/** Items added since the last drag go last. */
function inOrder(category: GrabFoodCategoryRecord, orders: CategoryOrder[]): GrabFoodCategoryRecord {
  const list = orders.find(({ id }) => sameId(id, category.id))?.list;
  if (!list) return category;
  const place = (id: Id) => (list.includes(id) ? list.indexOf(id) : list.length);
  return { ...category, menus: [...category.menus].sort((a, b) => place(a.id) - place(b.id)) };
}

/** Holds the unsaved item order of a section's categories. */
export function useItemOrder(categories: GrabFoodCategoryRecord[], reload: () => Promise<void>) {
  const [orders, setOrders] = useState<CategoryOrder[]>([]);
  const shown = categories.map((category) => inOrder(category, orders));

  function move({ id, menus }: GrabFoodCategoryRecord, places: number[]) {
    const list = places.map((place) => menus[place]!.id);
    setOrders((before) =>
      before.some((one) => sameId(one.id, id))
        ? before.map((one) => (sameId(one.id, id) ? { id, list } : one))
        : [...before, { id, list }],
    );
  }

  async function save() {
    const sorted_ids = orders.flatMap(({ list }) => list);
    const { status } = await POST_GRAB_FOOD_MENU_SORT_ACTION({ sorted_ids });
    if (!status) return;
    await reload();
    setOrders([]);
  }

  return { shown, move, save, hasChanged: orders.length > 0 };
}
