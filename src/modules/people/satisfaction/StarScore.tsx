import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { ORANGE, SPACE, TextStyles } from '@/theme';

export const StarScore = ({ value }: { value?: string | null }) => (
  <View style={styles.stars}>
    <Icon name="star" source="ii" size={16} color={ORANGE} container={styles.icon} />
    <Text style={TextStyles.semiBold}>{value || '-'}</Text>
  </View>
);

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  icon: { width: 20, height: 20 },
});
