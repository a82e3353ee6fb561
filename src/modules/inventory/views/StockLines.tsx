import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { InventoryDocumentLine } from '@/actions/ServiceFacade';
import { LineRow, NoLines, Section, useStack, withUnit } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { TextStyles } from '@/theme';
import type { LineLayout } from '../lineLayouts';

type Line = InventoryDocumentLine;

type Props = {
  look: LineLayout;
  /** The document's id. */
  id: Id;
  lines?: Line[];
  title?: string;
  /** `top` and `total` are rendered only when there are lines. */
  top?: ReactNode;
  total?: ReactNode;
};

export function StockLines({ look, id, lines = [], title = language.product, top, total }: Props) {
  const stack = useStack('INVENTORY_NAVIGATOR');
  const open = (item: Line) =>
    stack.navigate(look.screen, { id, title: language.modGlobal.detailProduct, item });
  if (lines.length === 0) {
    return (
      <Section title={language.product}>
        <NoLines />
      </Section>
    );
  }
  return (
    <Section title={`${title} (${lines.length})`}>
      {top}
      {lines.map((line, index) => (
        <LineRow
          key={line.id ?? index}
          hasPreview
          title={line.product_name}
          image={line.product_photo_md}
          details={look.details?.(line)}
          backgroundColor={look.backgroundColor?.(line, index)}
          right={look.right ? look.right(line) : <Quantity line={line} />}
          onPress={() => open(line)}
        >
          {look.more?.(line)}
        </LineRow>
      ))}
      {total}
    </Section>
  );
}

const Quantity = ({ line: { qty, uom_name } }: { line: Line }) => (
  <Text style={[TextStyles.semiBold, styles.quantity]}>{withUnit(qty, uom_name)}</Text>
);

const styles = StyleSheet.create({ quantity: { flexShrink: 0, textAlign: 'right' } });
