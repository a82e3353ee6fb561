import {
  READ_PRODUCT_ACTION,
  UPDATE_PRODUCT_ORDER_NOTES_ACTION,
  type ProductRecord,
} from '@/actions/ServiceFacade';
import { saveLatest } from '@/components/SharedComponents';
import type { Id } from '@/state/records';

/** The notes are stored as one comma-separated string. */
export const notesOf = ({ predefined_order_notes: text }: Partial<ProductRecord>) =>
  text ? text.split(',') : [];

export const saveNotes = (productId: Id, change: (notes: string[]) => string[]) =>
  saveLatest(
    () => READ_PRODUCT_ACTION(productId),
    (latest) =>
      UPDATE_PRODUCT_ORDER_NOTES_ACTION(
        { predefined_order_notes: change(notesOf(latest)).join(',') },
        productId,
      ),
  );
