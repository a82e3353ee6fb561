import { useDraft } from '../forms/useDraft';
import type { ProductFormState } from './fields';

/** A product in a form; whoever starts or stops tracking its stock no longer says that it is out. */
export function useProductDraft(record: ProductFormState, clearsOutStock = true) {
  const draft = useDraft(record);
  return {
    ...draft,
    set: (change: Partial<ProductFormState>) =>
      draft.set(clearsOutStock && 'trackInventory' in change ? { outStock: 0, ...change } : change),
  };
}
