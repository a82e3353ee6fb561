import { useDraft } from '@/components/SharedComponents';
import type { ProductFormState } from './fields';

/** A product form's draft. Toggling stock tracking clears the out-of-stock flag. */
export function useProductDraft(record: ProductFormState, clearsOutStock = true) {
  const draft = useDraft(record);
  return {
    ...draft,
    set: (change: Partial<ProductFormState>) =>
      draft.set(clearsOutStock && 'trackInventory' in change ? { outStock: 0, ...change } : change),
  };
}
