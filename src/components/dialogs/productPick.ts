import type { Goods } from '@/actions/productParts';
import type { PacketComponentRecord, ProductComboRecord } from '@/actions/structures';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

/** A product or variant in one of its units, from a search response. */
export type PickedGoods = Goods & {
  photo_md?: string | null;
  fsell_price_pos?: string;
  product_uom?: { id: Id; uom_name?: string; fsell_price_pos?: string } | null;
};

/** One group of a bundle: `product` is the selected choice, `products` all choices. */
export type PacketGroup = {
  group: PacketComponentRecord;
  product: PacketComponentRecord;
  products: PacketComponentRecord[];
};

export type ProductPickResult = {
  products: PickedGoods[];
  combo: { id: Id; products: PacketComponentRecord[] } | null;
  qty: number;
};

/** The same product can be added again in another unit; one without a unit only once. */
export const isPicked = (products: readonly PickedGoods[], item: PickedGoods) =>
  products.some(
    ({ product_id, product_uom }) =>
      sameId(product_id, item.product_id) &&
      (!item.product_uom || sameId(product_uom?.id, item.product_uom.id)),
  );

export const groupsOf = (packet: Partial<ProductComboRecord>): PacketGroup[] =>
  (packet.items?.data ?? []).map((group) => ({
    group,
    product: group,
    products: [group, ...(group.children?.data ?? [])],
  }));

export const nameOfChoice = ({ product_name, uom_name }: PacketComponentRecord) =>
  uom_name ? `${product_name} (${uom_name})` : product_name;
