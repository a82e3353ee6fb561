import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SPACE } from '@/theme';

/** Lays out fields side by side in equal widths. */
export const Pair = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    {Children.toArray(children).map((field, index) => (
      <View key={index} style={styles.field}>
        {field}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACE.m },
  field: { flex: 1, minWidth: 0 },
});
