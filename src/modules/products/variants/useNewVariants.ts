import { ADD_PRODUCT_VARIANT_ACTION, type VariantBody, type StoreScopeBody } from '@/actions/ServiceFacade';
import { useParentProduct } from '../shared/useOpenProduct';
import { variantLabel, type VariantRow, type VariantType } from '../shared/variants';
import { useParams } from '@/components/SharedComponents';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils/values';
import { optionsOf, typesOf } from './knownTypes';

export function useNewVariants() {
  const {
    productId,
    variantTypes,
    variants = [],
    reload,
  } = useParams('PRODUCT_NAVIGATOR', 'VARIANT_FORM_SCREEN');
  const { product, record } = useParentProduct(productId);
  const hasPoints = isOn(useSelectedStore().with_lpoint);
  const names = new Set(variants.map(({ name }) => name?.toLowerCase()));

  const save =
    <Values>(scope: StoreScopeBody, toBody: (row: VariantRow<Values>) => VariantBody) =>
    (rows: VariantRow<Values>[], types: VariantType[]) => {
      const variant_label = variantLabel(types);
      const variant = rows.map((row) => ({
        name: row.variant_types.join(','),
        label: variant_label,
        product_id: productId,
        ...toBody(row),
        ...(hasPoints && { lpoint: product.loyalty_points || null }),
      }));
      return ADD_PRODUCT_VARIANT_ACTION({ product: { variant_label }, ...scope, variant }, productId);
    };

  return {
    product,
    save,
    setup: {
      types: variantTypes && typesOf(variantTypes),
      optionsOf: optionsOf(variantTypes),
      isKnown: (options: string[]) => names.has(options.join().toLowerCase()),
      needsRows: true,
      neededTypes: variants.length > 0 ? Object.keys(variantTypes ?? {}) : [],
      record,
      reload,
    },
  };
}
