import { byId } from '../engine/relations';
import type { Call, Row } from '../engine/types';

/** What can move stock; the report of movements has a column for each. */
export type MoveKind = 'sale' | 'return' | 'in' | 'out' | 'opname' | 'production';

/** Changes the stock of a product or variant and remembers why. Products without stock stay as they are. */
export function moveStock(call: Call, line: Row, qty: number, kind: MoveKind, ref: string) {
  const product = byId(call, 'product', line.product_id);
  if (!product || Number(product.track_inventory) !== 1 || !qty) return;
  const own = byId(call, 'productvariants', line.product_variant_id) ?? product;
  own.stock_qty = (Number(own.stock_qty) || 0) + qty;
  const { id: product_id } = product;
  call.db.insert('stockledger', { date: call.db.today(), product_id, product_variant_id: line.product_variant_id || 0, qty, kind, ref }, call.store);
}
