import { memo } from 'react';
import type { InventoryDocumentLine } from '@/actions/ServiceFacade';
import { countColor, withUnit } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StockDocumentKind } from '../kinds';
import { LINE_LAYOUTS } from '../lineLayouts';
import { GoodsRow } from './GoodsRow';
import { useQuantity, type Quantities } from './useQuantities';

type Props = {
  kind: StockDocumentKind;
  stored: InventoryDocumentLine;
  quantities: Quantities;
  canEdit: boolean;
  onOpen: (line: InventoryDocumentLine) => void;
  onRemove: (line: InventoryDocumentLine) => void;
};

function Line({ kind, stored, quantities, canEdit, onOpen, onRemove }: Props) {
  const qty = useQuantity(quantities, stored.id, stored.qty);
  const line = { ...stored, qty };
  const isCount = kind === 'opname';
  return (
    <GoodsRow
      title={line.product_name}
      details={[
        ...(LINE_LAYOUTS[kind].details?.(line) ?? []),
        !isCount && `${language.modGlobal.qtyBig}: ${withUnit(stored.fqty ?? stored.qty, line.uom_name)}`,
      ]}
      backgroundColor={isCount ? countColor(line) : undefined}
      qty={qty}
      onQty={canEdit ? (next) => quantities.set(stored.id, next, stored.qty) : undefined}
      onPress={canEdit ? () => onOpen(stored) : undefined}
      onRemove={canEdit ? () => onRemove(stored) : undefined}
    />
  );
}

// Every response brings all lines as new objects, so a line is compared by its content.
const hasSameProps = (before: Props, after: Props) =>
  (Object.keys(after) as (keyof Props)[]).every(
    (name) =>
      before[name] === after[name] ||
      (name === 'stored' && JSON.stringify(before.stored) === JSON.stringify(after.stored)),
  );

export const DraftLine = memo(Line, hasSameProps);
