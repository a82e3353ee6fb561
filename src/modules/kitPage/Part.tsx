import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useScreen } from '@/components/SharedComponents';
import { SPACE, TextStyles } from '@/theme';

type Props = { name: string; children: ReactNode };

/** A titled row of small components. */
export const Part = ({ name, children }: Props) => (
  <View style={styles.part}>
    <Text style={TextStyles.bold1}>{name}</Text>
    <View style={styles.row}>{children}</View>
  </View>
);

/** A titled group of phone-width components; three per row on a tablet. */
export function Group({ name, children }: Props) {
  const { isTablet } = useScreen();
  return (
    <View style={styles.part}>
      <Text style={TextStyles.bold1}>{name}</Text>
      <View style={[styles.list, isTablet && styles.columns]}>
        {Children.map(children, (child) => (
          <View style={[styles.list, isTablet && styles.column]}>{child}</View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: SPACE.m },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.m },
  list: { gap: SPACE.l },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { width: '32%' },
});
