import { language } from '@/languages';
import { isOn } from '@/utils';

type Quantity = number | string | null;
type Stocked = {
  track_inventory?: unknown;
  has_variant?: unknown;
  stock_qty?: Quantity;
  low_stock_alert?: Quantity;
  /** Reserved for orders. */
  hold_qty?: Quantity;
};

export function stockText(product: Stocked): { text?: string; isLow?: boolean } {
  const { stock_qty, low_stock_alert, hold_qty } = product;
  const { unlimited, referToVariant, outOfStock } = language.modGlobal;
  const left = Number(stock_qty ?? 0);
  if (!isOn(product.track_inventory)) return { text: unlimited };
  if (isOn(product.has_variant)) return { text: referToVariant };
  if (left <= 0) return { text: outOfStock };
  if (low_stock_alert == null || low_stock_alert === '') return {};
  if (left <= Number(low_stock_alert)) return { text: String(stock_qty), isLow: true };
  return { text: Number(hold_qty ?? 0) ? `${stock_qty} (${hold_qty})` : String(stock_qty) };
}
