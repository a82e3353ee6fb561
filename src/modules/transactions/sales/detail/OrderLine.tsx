import { StyleSheet, Text, View } from 'react-native';
import type { OriginalItem, PacketPart, SalesOrderLine } from '@/actions/ServiceFacade';
import { ImageFallback, LineRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN2, ITALIC, RED, SPACE, TextStyles, WHITE2 } from '@/theme';
import { toMoney, readNumber } from '@/utils';
import { lineTitle, quantityText } from '../../shared/lineTexts';

type Props = {
  line: SalesOrderLine;
  currency?: string;
  /** The franchisor requires its outlets to buy this order's products. */
  isObligatory: boolean;
  onPress?: () => void;
};

export function OrderLine({ line, currency = '', isObligatory, onPress }: Props) {
  const discount = Number(line.discount) || 0;
  return (
    <LineRow
      image={line.all_in_one_photo_md}
      title={isObligatory ? lineTitle(line) : <NameWithUnit line={line} />}
      details={[
        !isObligatory && (line.product_sku || line.product_variant_sku),
        ...(line.products ?? []).map((part) => contentText(part, !isObligatory)),
        ...(line.prodaddons ?? []).map(({ name, fprice }) => `+ ${name} @ ${fprice}`),
      ]}
      onPress={onPress}
      hasArrow={isObligatory || !!onPress}
    >
      <View style={styles.price}>
        <Text style={TextStyles.regularSmall}>
          ({quantityText(line.qty)}) {currency} {line.famount || '-'}
        </Text>
        {discount > 0 && (
          <>
            <Text style={[TextStyles.regularSmallGrey, styles.before]}>
              {currency} {toMoney(Number(line.amount || 0) + discount)}
            </Text>
            <Text style={[TextStyles.smallSemiBoldWhite, styles.discount]}>
              {toMoney(line.discount_percentage)}%
            </Text>
          </>
        )}
        {isObligatory && <Text style={[TextStyles.smallSemiBold, styles.obligatory]}>Wajib</Text>}
      </View>
      {line.note ? <Text style={[TextStyles.regularSmall, styles.note]}>"{line.note}"</Text> : null}
      <OriginalItems items={line.original_order_item ?? []} currency={currency} />
    </LineRow>
  );
}

function NameWithUnit({ line }: { line: SalesOrderLine }) {
  const { product_name, product_variant_name, product_combo_name, uom_name } = line;
  const name = product_name
    ? [product_name, product_variant_name].filter(Boolean).join(' - ')
    : product_combo_name || '-';
  return (
    <>
      {name}
      {uom_name ? <Text style={TextStyles.bold}> ({uom_name})</Text> : null}
    </>
  );
}

const contentText = ({ qty, uom_name, product_name }: PacketPart, withUnit: boolean) => {
  const unit = withUnit && uom_name ? ` (${uom_name.toLowerCase()})` : '';
  return `${readNumber(qty)}x${unit} ${product_name ?? '-'}`;
};

const pictureOf = (item: OriginalItem) => {
  if (item.product_combo_id) return item.product_combo_photo_md;
  return item.product_variant_id ? item.photo_variant_md : item.photo_md;
};

/** The items that the customer originally ordered and that this line replaced. */
function OriginalItems({ items, currency }: { items: OriginalItem[]; currency: string }) {
  if (items.length === 0) return null;
  return (
    <View style={styles.originals}>
      <Text style={TextStyles.regularSmallGreyDark}>{language.salesOrder.firstOrdered}</Text>
      {items.slice(0, 3).map((item, index) => (
        <View key={index} style={styles.original}>
          <ImageFallback uri={pictureOf(item)} disabled style={styles.picture} />
          <Text numberOfLines={1} style={[TextStyles.regularSmall, styles.name]}>
            {item.product_name || item.product_combo_name}
          </Text>
          <Text style={TextStyles.regularSmallGreyDark}>
            ({item.qty}) {currency} {item.famount}
          </Text>
        </View>
      ))}
    </View>
  );
}

const badge = { borderRadius: 4, overflow: 'hidden', paddingHorizontal: 6, paddingVertical: 1 } as const;

const styles = StyleSheet.create({
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  before: { textDecorationLine: 'line-through' },
  discount: { ...badge, backgroundColor: RED },
  obligatory: { ...badge, borderWidth: 1, borderColor: GREEN2, color: GREEN2 },
  note: { fontFamily: ITALIC },
  originals: {
    marginTop: SPACE.xs,
    padding: SPACE.s,
    borderRadius: 8,
    backgroundColor: WHITE2,
    gap: SPACE.xs,
  },
  original: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  picture: { width: 24, height: 24 },
  name: { flex: 1 },
});
