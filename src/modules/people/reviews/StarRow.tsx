import { View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { GRAY1, YELLOW } from '@/theme';

/** Shows whole stars only. */
export const StarRow = ({ rating }: { rating: number }) => (
  <View role="img" aria-label={`${rating}/5`} style={{ flexDirection: 'row', gap: 2 }}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Icon
        key={star}
        name="star"
        source="fa"
        size={14}
        color={star <= rating ? YELLOW : GRAY1}
        container={{ width: 16, height: 16 }}
      />
    ))}
  </View>
);
