import { sameId } from '@/utils/values';

/** A record to pick: it shows by its name, else by its title, and may bring others along. */
export type Pickable = {
  id?: string | number;
  name?: string | null;
  title?: string | null;
  children?: readonly Pickable[];
};

const valueAt = (item: object, field: string) => (item as Record<string, unknown>)[field];

/** Adds a record unless the list already holds the one that its field names. */
export const addPick = <Item extends object>(list: readonly Item[], item: Item, field: string) =>
  list.some((one) => sameId(valueAt(one, field), valueAt(item, field))) ? list : [...list, item];

/** Whether two lists name the same records in the same order. */
export const samePicks = (a: readonly object[], b: readonly object[], field: string) =>
  a.length === b.length &&
  a.every((item, place) => String(valueAt(item, field)) === String(valueAt(b[place] as object, field)));
