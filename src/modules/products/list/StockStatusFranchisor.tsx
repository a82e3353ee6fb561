import type { StyleProp, ViewStyle } from 'react-native';
import { StockLabel } from '@/components/SharedComponents';
import { franchiseStock, type Counted } from './franchise';

/** How much a franchisor or an outlet has left of a product. */
export const StockStatusFranchisor = ({
  product,
  style,
}: {
  product: Counted;
  style?: StyleProp<ViewStyle>;
}) => <StockLabel {...franchiseStock(product)} style={style} />;
