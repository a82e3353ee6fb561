import { useSelector } from 'react-redux';
import { ADD_PRODUCT_VARIANT_ACTION, type RootState } from '@/actions/ServiceFacade';
import { useOpenProduct } from '@/components/products/useOpenProduct';
import {
  variantLabel,
  type VariantBody,
  type VariantRow,
  type VariantType,
} from '@/components/products/variants';
import { useParams } from '@/components/SharedComponents';
import { isOn } from '@/utils/values';
import { optionsOf, typesOf } from './knownTypes';

/** Variants that are added to the open product, beside those that it has. */
export function useNewVariants() {
  const { variantTypes, variants = [], reload } = useParams('PRODUCT_NAVIGATOR', 'VARIANT_FORM_SCREEN');
  const { product } = useOpenProduct();
  const hasPoints = useSelector((state: RootState) => isOn(state.auth.store.with_lpoint));
  const names = new Set(variants.map(({ name }) => name.toLowerCase()));

  /** Saves the rows, each as `toBody` puts it, for the stores of `scope`. */
  const save =
    <Values>(scope: object, toBody: (row: VariantRow<Values>) => VariantBody) =>
    (rows: VariantRow<Values>[], types: VariantType[]) => {
      const variant_label = variantLabel(types);
      const variant = rows.map((row) => ({
        name: row.variant_types.join(','),
        label: variant_label,
        product_id: product.id,
        ...toBody(row),
        ...(hasPoints && { lpoint: product.loyalty_points || null }),
      }));
      return ADD_PRODUCT_VARIANT_ACTION({ product: { variant_label }, ...scope, variant }, product.id);
    };

  return {
    product,
    save,
    setup: {
      types: variantTypes && typesOf(variantTypes),
      optionsOf: optionsOf(variantTypes),
      isKnown: (options: string[]) => names.has(options.join().toLowerCase()),
      needsRows: true,
      reload,
    },
  };
}
