import type { ListOption } from '@/components/SharedComponents';
import type { StoreKind } from '@/services/rights';
import type { Id } from '@/state/records';

/** Request fields that assign ingredients to the product, to all its variants or to one. */
export function targetOf(kind: StoreKind, productId: Id, hasVariants: boolean, choice?: ListOption | null) {
  const variant = choice && (choice.id ?? 0);
  if (kind !== 'plain')
    return choice
      ? { save_type: 'one', product_ids: `${productId}|${variant}` }
      : { save_type: 'all', product_ids: String(productId) };
  const isOne = !hasVariants || Boolean(variant);
  return { save_type: isOne ? 'one' : 'all', product_ids: `${productId}|${variant ?? ''}` };
}
