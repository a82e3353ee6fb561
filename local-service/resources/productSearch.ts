/*
 * Turns stored products into the rows that product pickers show: expand functions build one row
 * per product, per variant or per unit, and the views at the end each pick one of those shapes.
 * Each row comes from searchRow, which takes its units from unitsOf. A variant is identified by
 * the text `product|variant`; searchRow writes that form and resolveRef reads it back, so the two
 * must change together.
 */
import { view, type TableRules } from '../engine/declare';
import { showNumber } from '../engine/display';
import { grouped } from '../engine/relations';
import type { Call, Row } from '../engine/types';

/** The base unit comes first. All variants of a product have it under the same id. */
export function unitsOf(call: Call, product: Row, variant?: Row): Row[] {
  const own = variant ?? product;
  // product.uom may hold a unit's id or its name. The name in base_unit wins, but only while
  // base_unit describes that same unit; then comes the name in the uom table, then the raw value.
  const renamed = product.base_unit?.uom_id === product.uom ? product.base_unit?.uom_name : undefined;
  const known = call.rows('uom').find(({ id, name }) => [id, name].includes(product.uom));
  const base = {
    id: product.id,
    uom_id: known?.id ?? product.uom,
    uom_name: renamed ?? known?.name ?? product.uom,
    converter: 1,
    buy_price: own.buy_price,
    sell_price: own.sell_price,
    sell_price_pos: own.sell_price_pos,
    default: 1,
    product_variant_id: variant?.id ?? 0,
  };
  // Units of a plain product may carry a variant id of 0, null or an empty string, all of which
  // count as 0 here. A variant gets only the units stored under its own id.
  const more = (grouped(call, 'productuom', 'product_id').get(product.id) ?? []).filter(
    (unit) => Number(unit.product_variant_id || 0) === (variant?.id ?? 0),
  );
  // Without a base unit and without extra units the list is empty, and searchRow then sets
  // product_uom to null.
  const units = product.uom ? [base, ...more] : more;
  return units.map((unit) => ({
    ...unit,
    fconverter: showNumber(unit.converter),
    fsell_price_pos: showNumber(unit.sell_price_pos),
  }));
}

/** "12" refers to a product, "12|34" to one of its variants. */
export function resolveRef(call: Call, ref: unknown): { product: Row; variant?: Row } | undefined {
  const [productId, variantId] = String(ref).split('|');
  const product = grouped(call, 'product', 'id').get(Number(productId))?.[0];
  // For "12" the second part is undefined, which Number turns into NaN, so no variant is looked
  // up; "12|0" gives the plain product as well.
  const variant = Number(variantId)
    ? grouped(call, 'productvariants', 'id').get(Number(variantId))?.[0]
    : undefined;
  return product && { product, variant };
}

export const fullName = (product: Row, variant?: Row) =>
  variant ? `${product.name} - ${variant.name}` : product.name;

function searchRow(call: Call, product: Row, variant?: Row): Row {
  // Prices, stock, SKU and photos come from the variant if there is one; the group, tracking and
  // serial settings come from the product in either case.
  const own = variant ?? product;
  const uoms = unitsOf(call, product, variant);
  return {
    id: product.id,
    product_id: variant ? `${product.id}|${variant.id}` : product.id,
    variant_id: variant?.id ?? null,
    product_variant_id: variant?.id ?? 0,
    name: fullName(product, variant),
    product_name: product.name,
    variant_name: variant?.name ?? '',
    sku: own.sku,
    barcode: own.barcode || own.variant_barcode || product.barcode,
    photo: own.photo_md,
    photo_md: own.photo_md,
    photo_xs: own.photo_xs,
    stock_qty: own.stock_qty,
    track_inventory: product.track_inventory,
    order_with_serial: product.order_with_serial,
    expired_fifo: product.expired_fifo,
    buy_price: own.buy_price,
    sell_price: own.sell_price,
    sell_price_pos: own.sell_price_pos,
    product_group_name: product.product_group_name,
    is_product_from_franchisor: product.is_product_from_franchisor,
    product_uom: uoms[0] ? { ...uoms[0], uoms, default_uom: uoms[0] } : null,
  };
}

/** Products and variants in one list, for the product pickers. */
const search: TableRules = {
  search: ['name', 'sku', 'barcode'],
  ignore: ['uom', 'is_simple_paginate', 'store'],
};

const withVariants: TableRules = {
  ...search,
  expand: (product, call) => {
    const variants = grouped(call, 'productvariants', 'product_id').get(product.id);
    return variants
      ? variants.map((variant) => searchRow(call, product, variant))
      : [searchRow(call, product)];
  },
};
/** Variants share their product's ids. */
const withSharedIds: TableRules = {
  ...search,
  expand: (product, call) =>
    withVariants.expand!(product, call).map((row) => ({ ...row, product_id: row.id })),
};
/** Vouchers refer to these rows by `id`, so each variant needs its own. */
const withOwnIds: TableRules = {
  ...search,
  expand: (product, call) =>
    withVariants.expand!(product, call).map((row) => ({ ...row, id: row.product_id })),
};
/** One row per unit of measure. */
const withUnits: TableRules = {
  ...search,
  // Each unit's fields overwrite those of product_uom, while uoms and default_uom still describe
  // the full set. A product with 2 variants of 3 units gives 6 rows; a row with no units stays
  // single.
  expand: (product, call) =>
    withVariants.expand!(product, call).flatMap((row) =>
      row.product_uom
        ? row.product_uom.uoms.map((unit: Row) => ({ ...row, product_uom: { ...row.product_uom, ...unit } }))
        : row,
    ),
};
const alone: TableRules = { ...search, expand: (product, call) => [searchRow(call, product)] };

export const productSearch = [
  view('/productvariantsearch', 'product', withSharedIds),
  view('/productvariantsearch2', 'product', withUnits),
  view('/productvariantonlysearch', 'product', withOwnIds),
  view('/productsearch', 'product', alone),
  view('/productonly', 'product', alone),
  view('/mobile/product/search', 'product', alone),
];
