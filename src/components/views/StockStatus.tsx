import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { language } from '@/languages';
import { BLACK, GRAY2, GRAY_DARK, GRAY_TEXT, ORANGE, TextStyles } from '@/theme';
import { Icon } from './Icon';
import { stockOf, type Stocked } from './stock';

type Props = {
  product: Stocked;
  style?: StyleProp<ViewStyle>;
  /** In the row of a variant: those of its product. */
  parent_track_inventory?: unknown;
  parent_out_of_stock?: unknown;
};

/** How much is left of a product. */
export function StockStatus({ product, style, parent_track_inventory, parent_out_of_stock }: Props) {
  const state = stockOf(product, {
    track_inventory: parent_track_inventory,
    is_out_stock: parent_out_of_stock,
  });
  if (state.kind === 'endless') {
    return <Icon name="infinity" source="mci" color={GRAY_DARK} container={[styles.endless, style]} />;
  }
  const isScarce = state.kind === 'held' || state.kind === 'low';
  const isMarked = isScarce || (state.kind === 'variants' && Number(product.hold_qty ?? 0) !== 0);
  const color = isScarce ? ORANGE : state.kind === 'enough' ? BLACK : GRAY_TEXT;
  return (
    <View style={[styles.box, isMarked && { borderColor: ORANGE }, style]}>
      <Text numberOfLines={1} style={[TextStyles.regularSmall, { color }]}>
        {'quantity' in state
          ? `${state.quantity} ${state.kind === 'held' ? language.stock.toLowerCase() : language.stock}`
          : state.kind === 'out'
            ? language.outOfStock
            : language.referToVariant}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: GRAY2,
  },
  endless: { width: 24, height: 24 },
});
