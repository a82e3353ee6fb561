import type { DecimalValue } from '@/actions/ServiceFacade';
import { toMoney } from '@/utils';

/** Goods are packed by what a line says, so 0.125 kg isn't rounded like an amount. */
export const quantityText = (qty?: DecimalValue) => toMoney(qty || 0, 6);

type Named = {
  product_name?: string | null;
  product_variant_name?: string | null;
  product_sku?: string | null;
  product_combo_name?: string | null;
};

/** The title of an order or return line. Bundles only have `product_combo_name`. */
export function lineTitle(line: Named) {
  const { product_name, product_variant_name, product_sku, product_combo_name } = line;
  if (!product_name) return product_combo_name || '-';
  return [product_name, product_variant_name, product_sku && `(${product_sku})`].filter(Boolean).join(' ');
}
