import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

export type Pickable = {
  id?: Id | null;
  product_id?: Id | null;
  name?: string | null;
  title?: string | null;
  /** Listed under it, and pickable too. */
  children?: readonly Pickable[] | null;
};

export const pickId = ({ id, product_id }: Pickable) => id || product_id || '';

export const pickLabel = ({ name, title }: Pickable) => name || title || '';

const idIn = (item: Pickable, field: string) => (item as Record<string, unknown>)[field] || pickId(item);

/** Adds a record unless the list has it already, comparing by `field`. */
export const addPick = <Item extends Pickable>(list: readonly Item[], item: Item, field = 'id') =>
  list.some((one) => sameId(idIn(one, field), idIn(item, field))) ? list : [...list, item];
