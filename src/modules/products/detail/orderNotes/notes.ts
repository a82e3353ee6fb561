import type { ProductRecord } from '@/actions/ServiceFacade';

/** The notes are stored as one comma-separated string. */
export const notesOf = ({ predefined_order_notes: text }: Partial<ProductRecord>) =>
  text ? text.split(',') : [];

export const toText = (notes: readonly string[]) => notes.join(',');
