import { useState, type ReactNode } from 'react';
import type { InventoryDocumentLine } from '@/actions/ServiceFacade';
import {
  ModalConfirmDelete,
  NoLines,
  Section,
  useOnce,
  useStack,
  withUnit,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/storeScope';
import { KINDS, type Kind } from '../kinds';
import { LOOKS } from '../lineLooks';
import { GoodsRow } from './GoodsRow';
import { RULES } from './rules';
import type { DraftDocument } from './useDraftDocument';

type Line = InventoryDocumentLine;

type Props = {
  kind: Kind;
  draft: DraftDocument;
  canEdit: boolean;
  lines?: Line[];
  /** Above the lines. */
  children?: ReactNode;
};

/** The goods of a draft, with quantities that are changed on the spot. */
export function DraftLines({ kind, draft, canEdit, lines = [], children }: Props) {
  const { id, quantities, edit, reload } = draft;
  const stack = useStack('INVENTORY_NAVIGATOR');
  const [leaving, setLeaving] = useState<Line>();
  const [isAsking, setAsking] = useState(false);
  const [remove, isRemoving] = useOnce(async (line: Line) => {
    const inStore = pinStore();
    await quantities.flush();
    await inStore(() => edit('removeitem', {}, { line: line.id }));
  });

  function open(item: Line) {
    void quantities.flush();
    stack.navigate(KINDS[kind].line, { id, title: language.modGlobal.detailProduct, item, reload });
  }
  function ask(line: Line) {
    setLeaving(line);
    setAsking(true);
  }

  return (
    <Section title={lines.length ? `${language.product} (${lines.length})` : language.product}>
      {children}
      {lines.length === 0 && <NoLines />}
      {lines.map((stored, index) => {
        const line = { ...stored, qty: quantities.of(stored.id, stored.qty) };
        return (
          <GoodsRow
            key={line.id}
            title={line.product_name}
            details={[
              ...(LOOKS[kind].details?.(line) ?? []),
              kind !== 'opname' && withUnit(stored.fqty ?? stored.qty, line.uom_name),
            ]}
            ground={kind === 'opname' ? LOOKS[kind].ground?.(line, index) : undefined}
            qty={line.qty}
            onQty={canEdit ? (qty) => quantities.set(line.id, qty) : undefined}
            onPress={canEdit ? () => open(line) : undefined}
            onRemove={canEdit && !isRemoving ? () => ask(stored) : undefined}
          />
        );
      })}
      <ModalConfirmDelete
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={() => leaving && void remove(leaving)}
        text={leaving && RULES[kind].removal(leaving)}
      />
    </Section>
  );
}
