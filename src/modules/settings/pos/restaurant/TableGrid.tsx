import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { RestoTable } from '@/actions/ServiceFacade';
import { Icon, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, GRAY5, SPACE, TextStyles, WHITE } from '@/theme';
import { tableAt, type Cell, type GridSize } from './grid';

type Props = { size: GridSize; tables: readonly RestoTable[]; onPress: (cell: Cell) => void };

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);

export const TableGrid = ({ size, tables, onPress }: Props) => (
  <ScrollView horizontal contentContainerStyle={styles.area}>
    <View style={styles.grid}>
      {upTo(size.rows).map((row) => (
        <View key={row} style={styles.row}>
          {upTo(size.cols).map((col) => {
            const table = tableAt(tables, { row, col });
            return (
              <Touch
                key={col}
                aria-label={`${language.row} ${row + 1}, ${language.column} ${col + 1}${table ? `: ${table.name}` : ''}`}
                onPress={() => onPress({ row, col })}
                style={[styles.cell, table && styles.taken]}
              >
                {table ? (
                  <Text numberOfLines={1} style={TextStyles.bold1White}>
                    {table.name}
                  </Text>
                ) : (
                  <Icon name="plus" size={16} color={GRAY5} />
                )}
              </Touch>
            );
          })}
        </View>
      ))}
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  area: { flexGrow: 1 },
  grid: { flex: 1, gap: SPACE.s },
  row: { flexDirection: 'row', gap: SPACE.s },
  cell: {
    flex: 1,
    minWidth: 72,
    height: 48,
    paddingHorizontal: SPACE.xs,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: GRAY1,
    backgroundColor: WHITE,
  },
  taken: { borderColor: '#5CB4FF', backgroundColor: '#5CB4FF' },
});
