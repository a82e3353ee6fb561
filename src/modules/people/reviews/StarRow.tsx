import { View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { GRAY1, YELLOW } from '@/theme';

type Props = { rating: number; count?: number; size?: number; color?: string };

/** Shows whole stars only. */
export const StarRow = ({ rating, count = 5, size = 14, color = YELLOW }: Props) => (
  <View role="img" aria-label={`${rating}/${count}`} style={{ flexDirection: 'row', gap: 2 }}>
    {Array.from({ length: count }, (_, place) => (
      <Icon
        key={place}
        name="star"
        source="fa"
        size={size}
        color={place < rating ? color : GRAY1}
        container={{ width: size + 2, height: size + 2 }}
      />
    ))}
  </View>
);
