import type { StyleProp, ViewStyle } from 'react-native';
import { StockLabel } from '@/components/SharedComponents';
import { franchiseStock, type Counted } from './franchise';

export const StockStatusFranchisor = ({
  product,
  style,
}: {
  product: Counted;
  style?: StyleProp<ViewStyle>;
}) => <StockLabel {...franchiseStock(product)} style={style} />;
