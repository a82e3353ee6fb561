import type { InventoryDocumentLine } from '@/actions/inventory';
import { language } from '@/languages';
import { isOn } from '@/utils/values';

/** Formats a quantity such as "12 pcs". */
export const withUnit = (qty?: number | string | null, unit?: string | null) =>
  [qty, unit].filter((part) => part != null && part !== '').join(' ');

/** A line's serial numbers with their label; undefined for a product without serials. */
export function serialsText({ order_with_serial, serials }: InventoryDocumentLine) {
  if (!isOn(order_with_serial)) return undefined;
  return `${language.modInventory.serials}:${serials?.includes('\n') ? '\n' : ' '}${serials ?? ''}`;
}
