import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { InventoryDocumentLine } from '@/actions/ServiceFacade';
import {
  Icon,
  InputMultiplier,
  ModalConfirmDelete,
  NoLines,
  Section,
  Touch,
  useOnce,
  useStack,
  withUnit,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, RED, SPACE, TextStyles } from '@/theme';
import { KINDS, type Kind } from '../kinds';
import { LOOKS } from '../lineLooks';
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
  const { id, quantities, edit } = draft;
  const stack = useStack('INVENTORY_NAVIGATOR');
  const [leaving, setLeaving] = useState<Line>();
  const [isAsking, setAsking] = useState(false);
  const [remove, isRemoving] = useOnce(async (line: Line) => {
    await quantities.flush();
    await edit('removeitem', {}, { line: line.id });
  });

  function open(item: Line) {
    void quantities.flush();
    stack.navigate(KINDS[kind].line, { id, title: language.modGlobal.detailProduct, item });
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

type RowProps = {
  title?: string | null;
  /** Below the title; empty ones are left out. */
  details: (string | null | undefined | false)[];
  ground?: string;
  qty: number;
  /** Absent where nothing can be changed, as are the others. */
  onQty?: (qty: number) => void;
  onPress?: () => void;
  onRemove?: () => void;
};

/** Goods with how many there are of them. */
export const GoodsRow = ({ title, details, ground, qty, onQty, onPress, onRemove }: RowProps) => (
  <View style={[styles.row, ground ? { backgroundColor: ground } : null]}>
    {onQty && (
      <Icon
        name="x"
        color={RED}
        label="delete"
        disabled={!onRemove}
        onPress={onRemove ?? (() => undefined)}
        container={styles.remove}
      />
    )}
    <Touch onPress={onPress} pressedOpacity={0.7} style={styles.texts}>
      <Text style={TextStyles.semiBold}>{title}</Text>
      {details.filter(Boolean).map((text, index) => (
        <Text key={index} style={TextStyles.regularSmallGreyDark}>
          {text}
        </Text>
      ))}
    </Touch>
    {onQty ? (
      <InputMultiplier value={qty} onChangeText={onQty} container={styles.stepper} />
    ) : (
      <Text style={TextStyles.semiBold}>{qty}</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    marginHorizontal: -SPACE.l,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  remove: { width: 32, marginLeft: -SPACE.s },
  texts: { flex: 1, minHeight: 40, justifyContent: 'center', gap: 2 },
  stepper: { width: 136 },
});
