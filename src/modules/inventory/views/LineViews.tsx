import { StyleSheet, View } from 'react-native';
import type { InventoryDocumentLine } from '@/actions/ServiceFacade';
import {
  countColor,
  Fact,
  MISSING,
  Page,
  serialsText,
  useParams,
  withUnit,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, SPACE, WHITE1 } from '@/theme';
import { LineCard } from '../LineCard';
import { trackingOf, stripeColor, type LineLayout } from '../lineLayouts';

type Line = InventoryDocumentLine;
type Value = string | number | null | undefined;
type LineFact = [label: string, value: Value, color?: string];

type Look = {
  /** Shown below the name in the top card; empty values are skipped. */
  card?: (line: Line) => Value[];
  backgroundColor?: (line: Line) => string;
  facts: (line: Line) => (LineFact | false | '' | null | undefined)[];
};

const name = (line: Line): LineFact => [language.modGlobal.productName, line.product_name || '-'];
const variant = (line: Line): LineFact => [language.modGlobal.variant, line.product_variant_name || '-'];
const code = (line: Line): LineFact => [language.modProduct.skuBarcode, line.product_sku || '-'];
const product = (line: Line) => [name(line), variant(line), code(line)];
const quantity = (line: Line): LineFact => [language.modGlobal.qtyFW, withUnit(line.qty, line.uom_name)];
const rack = (line: Line): LineFact => [language.modInventory.rack, line.rack];

const named = (line: Line) => [line.product_variant_name, line.product_sku || '-'];

const incoming: Look = {
  card: (line) => [...named(line), line.qty, serialsText(line)],
  facts: (line) => [
    ...product(line),
    [language.modGlobal.buyPrice, line.fnew_buy_price],
    quantity(line),
    [language.modGlobal.total, line.fnew_buy_amount],
    line.rack && rack(line),
  ],
};

const outgoing: Look = {
  card: incoming.card,
  facts: (line) => [
    ...product(line),
    [language.modGlobal.sellPrice, line.fsell_price],
    quantity(line),
    line.rack && rack(line),
  ],
};

const production: Look = {
  card: (line) => [...named(line), line.qty],
  facts: (line) => [
    ...product(line),
    quantity(line),
    trackingOf(line).rack && rack(line),
    trackingOf(line).date && [language.modCustomer.expiryDate, line.fexpired_date || '-'],
  ],
};

const opname: Look = {
  card: (line) => [...named(line), withUnit(line.qty_sys, line.uom_name)],
  backgroundColor: (line) => countColor(line, WHITE1),
  facts: (line) => [
    name(line),
    code(line),
    [language.modGlobal.time, line.ftime || '-'],
    [language.modInventory.systemQty, withUnit(line.qty_sys, line.uom_name)],
    [language.modInventory.actualQty, withUnit(line.qty, line.uom_name)],
    [language.modGlobal.difference, withUnit(line.qty_diff, line.uom_name)],
  ],
};

const outstanding: Look = {
  facts: ({ inoutitemsextref: transfer }) => [
    [language.modInventory.qtyTransfer, transfer?.qty_send],
    [language.modInventory.qtyReceive, transfer?.qty_received],
    [language.modInventory.qtyRemaining, transfer?.qty_difference, MISSING],
  ],
};

function LineView({ look, screen }: { look: Look; screen: LineLayout['screen'] }) {
  const { item: line } = useParams('INVENTORY_NAVIGATOR', screen);
  const facts = look.facts(line).filter((fact) => !!fact);
  return (
    <Page>
      <LineCard line={line} texts={look.card?.(line)} backgroundColor={look.backgroundColor?.(line)} />
      <View style={styles.table}>
        {facts.map(([label, value, color], index) => (
          <View key={label} style={[styles.fact, { backgroundColor: stripeColor(line, index) }]}>
            <Fact label={label} value={value == null ? '' : String(value)} color={color} />
          </View>
        ))}
      </View>
    </Page>
  );
}

export const InventoryIncomingViewProduct = () => (
  <LineView look={incoming} screen="INVENTORY_INCOMING_VIEW_PRODUCT_SCREEN" />
);
export const InventoryOutgoingViewProduct = () => (
  <LineView look={outgoing} screen="INVENTORY_OUTGOING_VIEW_PRODUCT_SCREEN" />
);
export const InventoryProductionViewProduct = () => (
  <LineView look={production} screen="INVENTORY_PRODUCTION_VIEW_PRODUCT_SCREEN" />
);
export const InventoryOpnameViewProduct = () => (
  <LineView look={opname} screen="INVENTORY_OPNAME_VIEW_PRODUCT_SCREEN" />
);
export const InventoryOutstandingViewProduct = () => (
  <LineView look={outstanding} screen="INVENTORY_OUTSTANDING_VIEW_PRODUCT_SCREEN" />
);

const styles = StyleSheet.create({
  table: { borderWidth: 1, borderColor: GRAY3, borderRadius: 10, overflow: 'hidden' },
  fact: { paddingHorizontal: SPACE.l, marginTop: -1 },
});
