type Named = {
  product_name?: string | null;
  product_variant_name?: string | null;
  product_sku?: string | null;
  product_combo_name?: string | null;
};

/** What a line of an order or of a return is called; a packet has a name of its own. */
export function lineTitle(line: Named) {
  const { product_name, product_variant_name, product_sku, product_combo_name } = line;
  if (!product_name) return product_combo_name || '-';
  return [product_name, product_variant_name, product_sku && `(${product_sku})`].filter(Boolean).join(' ');
}
