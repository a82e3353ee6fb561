import type { Amount, Goods, InventoryDocumentLine } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';

export type GoodsUnit = { id: Id; uom_name?: string; uom_id?: Id };

/** A product or variant as the searches of the drafts find it, in one of its units where it has some. */
export type StockGoods = Goods & {
  variant_id?: Id | null;
  variant_name?: string | null;
  barcode?: string | null;
  stock_qty?: Amount | null;
  product_uom?: (GoodsUnit & { uoms?: GoodsUnit[]; default_uom?: GoodsUnit | null }) | null;
  expired_fifo?: InventoryDocumentLine['expired_fifo'];
};

/** What all of them are looked for among: goods whose stock is kept. */
export const inStock = {
  sort_column: 'name',
  sort_type: 'asc',
  search_column: 'track_inventory',
  search_text: '1',
};

export const countedUnit = ({ product_uom }: StockGoods) => product_uom?.default_uom;

/** One entry for each of the goods, in their order. */
const joined = (goods: StockGoods[], of: (one: StockGoods) => unknown) => goods.map(of).join(',');

export const productIds = (goods: StockGoods[]) => joined(goods, ({ product_id }) => product_id);
export const unitIds = (goods: StockGoods[]) => joined(goods, ({ product_uom }) => product_uom?.id ?? 'null');
export const countedUnitIds = (goods: StockGoods[]) => joined(goods, (one) => countedUnit(one)?.id ?? 'null');

/** How a stock count names goods and how many there are of them. */
export const counted = (goods: StockGoods[], qty: Amount) =>
  joined(goods, ({ id, variant_id }) => `${id}|${variant_id || ''}|${qty}`);

/** The same product in another unit is something else; a stock count knows variants, not units. */
export const keyOf = ({ product_id, product_uom }: StockGoods) =>
  `${product_id}|${product_uom?.id ?? 'null'}`;
export const countKeyOf = ({ id, variant_id }: StockGoods) => `${id}|${variant_id || ''}`;

export const nameWithUnit = ({ name, product_uom }: StockGoods) =>
  product_uom?.uom_name ? `${name} (${product_uom.uom_name})` : name;
