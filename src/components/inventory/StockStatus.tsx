import type { StyleProp, ViewStyle } from 'react-native';
import { counted, language } from '@/languages';
import { BLACK, GRAY_TEXT, ORANGE } from '@/theme';
import { stockOf, type Stocked } from './stock';
import { StockLabel } from './StockLabel';

type Props = {
  product: Stocked;
  style?: StyleProp<ViewStyle>;
  /** For a variant's row: the parent product's flags. */
  parent_track_inventory?: unknown;
  parent_out_of_stock?: unknown;
};

/** A product's stock as a `StockLabel`. */
export function StockStatus({ product, style, parent_track_inventory, parent_out_of_stock }: Props) {
  const state = stockOf(product, {
    track_inventory: parent_track_inventory,
    is_out_stock: parent_out_of_stock,
  });
  if (state.kind === 'endless') return <StockLabel style={style} />;
  const isScarce = state.kind === 'held' || state.kind === 'low';
  const text =
    'quantity' in state
      ? counted(state.quantity, 'stock')
      : state.kind === 'out'
        ? language.outOfStock
        : language.referToVariant;
  return (
    <StockLabel
      text={text}
      color={isScarce ? ORANGE : state.kind === 'enough' ? BLACK : GRAY_TEXT}
      isMarked={isScarce || (state.kind === 'variants' && Number(product.hold_qty ?? 0) !== 0)}
      style={style}
    />
  );
}
