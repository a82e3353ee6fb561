import type { Amount, Goods, InventoryDocumentLine } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';

export { keyOf, nameWithUnit, productIds, unitIds } from '@/components/SharedComponents';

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

export const countedUnitIds = (goods: StockGoods[]) => joined(goods, (one) => countedUnit(one)?.id ?? 'null');

/** How a stock count names goods and how many there are of them. */
export const counted = (goods: StockGoods[], qty: Amount) =>
  joined(goods, ({ id, variant_id }) => `${id}|${variant_id || ''}|${qty}`);

/** A stock count knows variants, not units. */
export const countKeyOf = ({ id, variant_id }: StockGoods) => `${id}|${variant_id || ''}`;
