import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SPACE, TextStyles } from '@/theme';

type Props = { title: string; count?: string; action?: ReactNode };

export const PartHead = ({ title, count, action }: Props) => (
  <View style={styles.head}>
    <View style={styles.texts}>
      <Text role="heading" style={TextStyles.bold1}>
        {title}
      </Text>
      {count ? <Text style={TextStyles.regularSmallGreyDark}>{count}</Text> : null}
    </View>
    {action}
  </View>
);

const styles = StyleSheet.create({
  head: { minHeight: 40, flexDirection: 'row', alignItems: 'center', marginBottom: SPACE.m },
  texts: { flex: 1, gap: 2 },
});
