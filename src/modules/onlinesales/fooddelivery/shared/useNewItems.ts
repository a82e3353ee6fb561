import { useState } from 'react';
import type { GrabFoodNewItem, GrabFoodProduct } from '@/actions/ServiceFacade';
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

/** A packet may have the id of a product. */
const isOf = (product: GrabFoodProduct) => (item: NewItem) =>
  sameId(item.product.id, product.id) && item.product.type === product.type;

/** Products staged for adding to the menu. */
export function useNewItems({ isLatestFirst = false } = {}) {
  const [items, setItems] = useState<NewItem[]>([]);
  return {
    items,
    has: (product: GrabFoodProduct) => items.some(isOf(product)),
    add(product: GrabFoodProduct) {
      const item = { product, entry: entryFor(product) };
      setItems((before) => (isLatestFirst ? [item, ...before] : [...before, item]));
    },
    change: (product: GrabFoodProduct, entry: GrabFoodNewItem) =>
      setItems((before) => before.map((item) => (isOf(product)(item) ? { ...item, entry } : item))),
    remove: (product: GrabFoodProduct) => setItems((before) => before.filter((item) => !isOf(product)(item))),
    clear: () => setItems([]),
  };
}

export type NewItems = ReturnType<typeof useNewItems>;
