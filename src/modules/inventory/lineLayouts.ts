import type { ReactNode } from 'react';
import type { InventoryDocumentLine } from '@/actions/ServiceFacade';
import { countColor, serialsText, withUnit } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ScreenName } from '@/services/NavigationService';
import { WHITE, WHITE2 } from '@/theme';
import type { StockDocumentKind } from './kinds';

type Line = InventoryDocumentLine;

export type LineLayout = {
  /** The screen that a line opens. */
  screen: Extract<ScreenName<'INVENTORY_NAVIGATOR'>, `${string}_VIEW_PRODUCT_SCREEN`>;
  details?: (line: Line) => (string | null | undefined)[];
  more?: (line: Line) => ReactNode;
  /** Replaces the quantity on the right. */
  right?: (line: Line) => ReactNode;
  backgroundColor?: (line: Line, index: number) => string;
};

export const stripeColor = (_line: unknown, index: number) => (index % 2 ? WHITE2 : WHITE);

/** `expired_fifo` 1 tracks expiry date and rack, 2 only the rack. */
export const trackingOf = ({ expired_fifo }: Pick<InventoryDocumentLine, 'expired_fifo'>) => ({
  date: String(expired_fifo) === '1',
  rack: ['1', '2'].includes(String(expired_fifo)),
});

const labelled = (label: string, value?: string | null) => (value ? `${label}: ${value}` : undefined);

const variant = (line: Line) => labelled(language.modGlobal.variant, line.product_variant_name);
const sku = (line: Line) => labelled(language.modGlobal.sku, line.product_sku || '-');
const rack = (line: Line) => labelled(language.modInventory.rack, line.rack);
const expiry = (line: Line) => labelled(language.modInventory.edExpiryShort, line.fexpired_date || '-');

export const LINE_LAYOUTS: Record<StockDocumentKind, LineLayout> = {
  incoming: {
    screen: 'INVENTORY_INCOMING_VIEW_PRODUCT_SCREEN',
    details: (line) => [
      variant(line),
      labelled(language.modGlobal.buyPrice, line.fnew_buy_price),
      rack(line),
      serialsText(line),
    ],
    backgroundColor: stripeColor,
  },
  outgoing: {
    screen: 'INVENTORY_OUTGOING_VIEW_PRODUCT_SCREEN',
    details: (line) => [
      variant(line),
      labelled(language.modGlobal.sellPrice, line.fsell_price || '-'),
      rack(line),
      serialsText(line),
    ],
  },
  production: {
    screen: 'INVENTORY_PRODUCTION_VIEW_PRODUCT_SCREEN',
    details: (line) => [
      variant(line),
      sku(line),
      trackingOf(line).rack ? rack(line) : undefined,
      trackingOf(line).date ? expiry(line) : undefined,
    ],
  },
  opname: {
    screen: 'INVENTORY_OPNAME_VIEW_PRODUCT_SCREEN',
    details: (line) => [
      variant(line),
      sku(line),
      labelled(
        language.modInventory.systemQty,
        line.qty_sys == null ? '-' : withUnit(Number(line.qty_sys), line.uom_name),
      ),
    ],
    backgroundColor: (line) => countColor(line),
  },
};
