import {
  READ_PRODUCT_ACTION,
  UPDATE_PRODUCT_ORDER_NOTES_ACTION,
  type ProductRecord,
} from '@/actions/ServiceFacade';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { listOver } from '@/utils/merge';

/** The notes are stored as one comma-separated string. */
export const notesOf = ({ predefined_order_notes: text }: Partial<ProductRecord>) =>
  text ? text.split(',') : [];

const save = update(UPDATE_PRODUCT_ORDER_NOTES_ACTION, {
  read: (id: Id) => READ_PRODUCT_ACTION(id),
  values: (product) => ({ notes: notesOf(product) }),
  body: ({ notes }) => ({ predefined_order_notes: notes.join(',') }),
});

/** Saves what the user has done to the notes that he saw. */
export const saveNotes = (productId: Id, seen: readonly string[], after: readonly string[]) =>
  save({ over: ({ notes }) => ({ notes: listOver(notes, seen, after) }) }, productId);
