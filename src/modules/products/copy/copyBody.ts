import type { ProductListItem } from '@/actions/ServiceFacade';
import { toProductBody, type ProductLists } from '../shared/body';
import { productValues, type ProductFormState } from '../shared/fields';
import { isOn } from '@/utils/values';

type CopiedParts = { copyPhotos: boolean; copyPriceTiers: boolean; copyVariants: boolean };

/** New, refurbished and used; other conditions are not copied. */
const CONDITIONS = ['N', 'R', 'U'];

export function copiedValues(source: ProductListItem): ProductFormState {
  const values = productValues(source);
  return {
    ...values,
    // Its variants are copied, not entered.
    hasVariant: 0,
    condition: CONDITIONS.includes(String(values.condition)) ? values.condition : 0,
  };
}

export function copyBody(
  source: ProductListItem,
  values: ProductFormState,
  lists: ProductLists,
  parts: CopiedParts,
) {
  const hasVariant = isOn(source.has_variant) && parts.copyVariants;
  return {
    product_id: source.id,
    ...toProductBody('copy', values, lists),
    barcode: values.sku,
    published_date: isOn(values.isReadyPublish) ? values.publishDate : '',
    has_variant: hasVariant,
    copy_photos: parts.copyPhotos ? source.id : '',
    copy_wholesale_prices: parts.copyPriceTiers ? source.id : '',
    copy_variants: hasVariant ? source.id : '',
  };
}
