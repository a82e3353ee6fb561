import type { ProductListItem } from '@/actions/ServiceFacade';
import { counted, language } from '@/languages';
import { BLACK, GRAY_TEXT, ORANGE } from '@/theme';
import { isOn, wholeUnits } from '@/utils';

export type Counted = Pick<
  ProductListItem,
  'track_inventory' | 'has_variant' | 'stock_qty' | 'hold_qty' | 'low_stock_alert'
>;

/** Stock label for a franchisor or an outlet; empty when stock is not tracked. */
export function franchiseStock(product: Counted) {
  const { track_inventory, stock_qty, hold_qty } = product;
  if (isOn(product.has_variant)) return { text: language.referToVariant, color: GRAY_TEXT };
  if (track_inventory !== undefined && !isOn(track_inventory)) return {};
  if (Number(hold_qty ?? 0) !== 0) {
    const isMarked = wholeUnits(product.low_stock_alert) >= wholeUnits(stock_qty);
    const text = counted(`${stock_qty ?? 0} (${hold_qty})`, 'stock');
    return { text, color: isMarked ? ORANGE : BLACK, isMarked };
  }
  if (Number(stock_qty) > 0) return { text: counted(stock_qty, 'stock') };
  return { text: language.outOfStock, color: GRAY_TEXT };
}
