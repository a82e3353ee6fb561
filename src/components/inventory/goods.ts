import type { Id } from '@/state/records';

/** A product or variant, optionally in one of its units. */
export type GoodsInUnit = {
  product_id: Id;
  name: string;
  product_uom?: { id: Id; uom_name?: string | null } | null;
};

/** The same product in another unit counts as a different item. */
export const keyOf = ({ product_id, product_uom }: GoodsInUnit) =>
  `${product_id}|${product_uom?.id ?? 'null'}`;

// Requests send products and units as two parallel comma-separated lists.
export const productIds = (goods: readonly GoodsInUnit[]) =>
  goods.map(({ product_id }) => product_id).join(',');
export const unitIds = (goods: readonly GoodsInUnit[]) =>
  goods.map(({ product_uom }) => product_uom?.id ?? 'null').join(',');

export const nameWithUnit = ({ name, product_uom }: GoodsInUnit) =>
  product_uom?.uom_name ? `${name} (${product_uom.uom_name})` : name;

const LONG = 25;

/** Truncates a name to fit a chip. */
export const shortName = (name: string) => (name.length < LONG ? name : `${name.slice(0, LONG - 3)}...`);
