import { isOn, wholeUnits } from '@/utils/values';

/** The stock fields of a product or variant. */
export type Stocked = {
  track_inventory?: unknown;
  has_variant?: unknown;
  is_out_stock?: unknown;
  stock_qty?: number | string | null;
  low_stock_alert?: number | string | null;
  /** Reserved for orders. */
  hold_qty?: number | string | null;
};

/** The parent product's flags, which override a variant's. */
export type Parent = { track_inventory?: unknown; is_out_stock?: unknown };

export type StockState =
  { kind: 'out' | 'variants' | 'endless' } | { kind: 'held' | 'none' | 'low' | 'enough'; quantity: string };

export function stockOf(product: Stocked, parent: Parent = {}): StockState {
  const { stock_qty, hold_qty } = product;
  if (isOn(parent.is_out_stock ?? product.is_out_stock)) return { kind: 'out' };
  if (!isOn(parent.track_inventory ?? product.track_inventory)) return { kind: 'endless' };
  if (isOn(product.has_variant)) return { kind: 'variants' };
  if (Number(hold_qty ?? 0) !== 0) return { kind: 'held', quantity: `${stock_qty ?? 0} (${hold_qty})` };
  const quantity = String(stock_qty ?? 0);
  if (wholeUnits(stock_qty) <= wholeUnits(product.low_stock_alert)) return { kind: 'low', quantity };
  return { kind: Number(stock_qty) > 0 ? 'enough' : 'none', quantity };
}
