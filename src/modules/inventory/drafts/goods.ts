import type {
  DecimalValue,
  DraftBody,
  Goods,
  InventoryDocument,
  InventoryDocumentLine,
} from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { readNumber, sameId } from '@/utils';

export { keyOf, nameWithUnit, productIds, unitIds } from '@/components/SharedComponents';

export type GoodsUnit = { id: Id; uom_name?: string; uom_id?: Id };

/** A product search result: a product or variant, in one of its units if it has any. */
export type StockGoods = Goods & {
  product_name?: string | null;
  variant_id?: Id | null;
  variant_name?: string | null;
  barcode?: string | null;
  stock_qty?: DecimalValue | null;
  product_uom?: (GoodsUnit & { uoms?: GoodsUnit[]; default_uom?: GoodsUnit | null }) | null;
  expired_fifo?: InventoryDocumentLine['expired_fifo'];
};

/** Base query of the product searches: only products with tracked inventory. */
export const inStock = {
  sort_column: 'name',
  sort_type: 'asc',
  search_column: 'track_inventory',
  search_text: '1',
};

export const countedUnit = ({ product_uom }: StockGoods) => product_uom?.default_uom;

const joined = (goods: StockGoods[], of: (one: StockGoods) => unknown) => goods.map(of).join(',');

export const countedUnitIds = (goods: StockGoods[]) => joined(goods, (one) => countedUnit(one)?.id ?? 'null');

/** A stock count's request format: "product|variant|qty", comma-separated. */
export const stockCountParam = (goods: StockGoods[], qty: DecimalValue) =>
  joined(goods, ({ id, variant_id }) => `${id}|${variant_id || ''}|${qty}`);

/** A stock count distinguishes variants but not units. */
export const countKeyOf = ({ id, variant_id }: StockGoods) => `${id}|${variant_id || ''}`;

/**
 * Whether a document has got the goods of a request. The service may put them on lines of their own, or raise the line
 * that a product has already. In a stock count, each product brings its own quantity.
 */
export const areAdded = (
  { items: now = [] }: InventoryDocument,
  { items: before = [] }: InventoryDocument,
  { product_ids, qty }: DraftBody,
) =>
  String(product_ids)
    .split(',')
    .every((goods) => {
      const [product, variant, counted = qty] = goods.split('|');
      return now.some((line) => {
        const old = before.find(({ id }) => sameId(id, line.id));
        const raised = readNumber(line.qty) - readNumber(old?.qty);
        const isRaised = raised > 0 && Math.abs(raised - readNumber(counted)) < 0.001;
        const isSame =
          sameId(line.product_id, product) && (!variant || sameId(line.product_variant_id, variant));
        return isSame && (!old || isRaised);
      });
    });
