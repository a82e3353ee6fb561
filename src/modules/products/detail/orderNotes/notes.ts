import type { ProductRecord } from '@/actions/ServiceFacade';

/** The notes lie in one text, with a comma between them. */
export const notesOf = ({ predefined_order_notes: text }: Partial<ProductRecord>) =>
  text ? text.split(',') : [];

export const toText = (notes: readonly string[]) => notes.join(',');
