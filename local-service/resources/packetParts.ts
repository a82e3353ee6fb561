/*
 * Creates the parts of product packets, finds the goods behind them and carries parts from one
 * store to another. A part holds little more than ids and a quantity; names, photos and units are
 * looked up through `goodsOf` when needed. Between stores, products and variants are matched by
 * name, and the ids are then replaced by those of the receiving store.
 */
import { idList } from '../engine/lists';
import { grouped } from '../engine/relations';
import type { Call, Row } from '../engine/types';
import { resolveRef, unitsOf } from './productSearch';

/**
 * New parts and copied parts share this counter, so their ids do not collide; the first one given
 * out is 100001.
 */
let lastPart = 100_000;

/** `units` lists one unit id for each of `refs`, or "null". */
export function newParts(refs: unknown, units: unknown, qty = 1): Row[] {
  const unitIds = String(units ?? '').split(',');
  return idList(refs).map((ref, index) => {
    // "12|5" gives product 12 with variant 5, and "12" gives variant 0. The unit text "null" is
    // not a number, so it becomes null.
    const [product, variant] = ref.split('|');
    return {
      id: ++lastPart,
      product_id: Number(product),
      product_variant_id: Number(variant) || 0,
      product_uom_id: Number(unitIds[index]) || null,
      qty,
      parent_id: null,
    };
  });
}

export function goodsOf(part: Row, call: Call): { product?: Row; variant?: Row; unit?: Row } {
  const found = resolveRef(call, `${part.product_id}|${part.product_variant_id || ''}`);
  const units = found ? unitsOf(call, found.product, found.variant) : [];
  // A part without a matching unit falls back to the first unit of its goods.
  return { ...found, unit: units.find(({ id }) => id === part.product_uom_id) ?? units[0] };
}

const variantsOf = (product: Row, call: Call) =>
  grouped(call, 'productvariants', 'product_id').get(product.id) ?? [];

export function componentOf(part: Row, combo: Row, call: Call): Row {
  const { product = {}, variant, unit } = goodsOf(part, call);
  return {
    ...part,
    product_combo_id: combo.id,
    product_group_name: product.product_group_name,
    product_name: product.name,
    product_sku: product.sku,
    product_variant_name: variant?.name ?? '',
    product_variant_sku: variant?.sku ?? '',
    product_has_variant: product.has_variant,
    variant: variantsOf(product, call).map(({ id, name }) => ({ id, name })),
    photo_md: product.photo_md,
    product_uom: unit ?? null,
    uom_name: unit?.uom_name ?? '',
  };
}

/** The matching product's ids in another store, found by name; undefined if that store lacks it. */
export function twinOf(part: Row, from: Call, to: Call): Row | undefined {
  const source = goodsOf(part, from);
  const product = grouped(to, 'product', 'name').get(source.product?.name)?.[0];
  if (!product) return undefined;
  const variant = variantsOf(product, to).find(({ name }) => name === source.variant?.name);
  const unit = unitsOf(to, product, variant).find(({ uom_id }) => uom_id === source.unit?.uom_id);
  // A part that names no unit keeps that empty value instead of taking the unit found.
  return {
    product_id: product.id,
    product_variant_id: variant?.id ?? 0,
    product_uom_id: part.product_uom_id && unit?.id,
  };
}

/**
 * Parts whose product is lacking in the receiving store are left out of the result.
 */
export function copyParts(parts: Row[], from: Call, to: Call): Row[] {
  const copies = new Map<unknown, Row>();
  for (const part of parts) {
    const goods = twinOf(part, from, to);
    if (goods) copies.set(part.id, { ...part, ...goods, id: ++lastPart });
  }
  // Parents are remapped in a second pass, when all new ids are known, so a child may stand before
  // its parent. If parts 7 and 8 become 100001 and 100002 and 8 lay under 7, the copy lies under
  // 100001. A child whose parent was dropped moves to the top level.
  return [...copies.values()].map((copy) => ({ ...copy, parent_id: copies.get(copy.parent_id)?.id ?? null }));
}
