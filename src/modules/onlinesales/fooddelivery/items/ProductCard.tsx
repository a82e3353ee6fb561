import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ImageFallback, Shadowed } from '@/components/SharedComponents';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  photo?: string | null;
  name?: string;
  facts: { label: string; value?: ReactNode }[];
};

export const ProductCard = ({ photo, name, facts }: Props) => (
  <Shadowed style={styles.card}>
    <View style={styles.row}>
      <ImageFallback uri={photo} disabled={!photo} style={styles.photo} />
      <Text numberOfLines={2} style={[TextStyles.bold1, styles.grows]}>
        {name || '-'}
      </Text>
    </View>
    <View style={styles.row}>
      {facts.map(({ label, value }) => (
        <View key={label} style={styles.grows}>
          <Text style={TextStyles.regularSmallGreyDark}>{label}</Text>
          {typeof value === 'object' ? value : <Text style={TextStyles.semiBold}>{value || '-'}</Text>}
        </View>
      ))}
    </View>
  </Shadowed>
);

const styles = StyleSheet.create({
  card: { padding: SPACE.m, gap: SPACE.m, borderRadius: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  photo: { borderRadius: 8 },
  grows: { flex: 1, gap: 2 },
});
