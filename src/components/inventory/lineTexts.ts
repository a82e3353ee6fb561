import type { InventoryDocumentLine } from '@/actions/inventory';
import { language } from '@/languages';
import { isOn } from '@/utils/values';

/** "12 pcs". */
export const withUnit = (qty?: number | string | null, unit?: string | null) =>
  [qty, unit].filter((part) => part != null && part !== '').join(' ');

/** The serial numbers of a line: one beside its label, several below it; nothing where the product has none. */
export function serialsText({ order_with_serial, serials }: InventoryDocumentLine) {
  if (!isOn(order_with_serial)) return undefined;
  return `${language.modInventory.serials}:${serials?.includes('\n') ? '\n' : ' '}${serials ?? ''}`;
}
