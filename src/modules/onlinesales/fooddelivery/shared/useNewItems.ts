import { useState } from 'react';
import type { GrabFoodNewItem, GrabFoodProduct } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';

export type NewItem = { product: GrabFoodProduct; entry: GrabFoodNewItem };

const entryFor = ({ id, type, name, sell_price_pos }: GrabFoodProduct): GrabFoodNewItem => ({
  product_id: id,
  product_type: type,
  alias_name: name,
  alias_price: sell_price_pos,
  is_available: 1,
  description: '',
});

/** Products staged for adding to the menu. */
export function useNewItems({ isLatestFirst = false } = {}) {
  const [items, setItems] = useState<NewItem[]>([]);
  return {
    items,
    has: (id: Id) => items.some(({ product }) => sameId(product.id, id)),
    add(product: GrabFoodProduct) {
      const item = { product, entry: entryFor(product) };
      setItems((before) => (isLatestFirst ? [item, ...before] : [...before, item]));
    },
    change: (id: Id, entry: GrabFoodNewItem) =>
      setItems((before) => before.map((one) => (sameId(one.product.id, id) ? { ...one, entry } : one))),
    remove: (id: Id) => setItems((before) => before.filter(({ product }) => !sameId(product.id, id))),
    clear: () => setItems([]),
  };
}

export type NewItems = ReturnType<typeof useNewItems>;
