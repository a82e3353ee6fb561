import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import * as Kit from '@/components/SharedComponents';
import { BLUE_LIGHT, SPACE, TextStyles } from '@/theme';

type Group = { id: string; name: string; parent: boolean };

const groups: Group[] = [
  { id: 'A', name: 'Minuman', parent: true },
  { id: 'a1', name: 'Kopi susu dan minuman hangat lainnya', parent: false },
  { id: 'a2', name: 'Teh', parent: false },
  { id: 'B', name: 'Makanan', parent: true },
  { id: 'b1', name: 'Roti', parent: false },
];
const photos = ['#FFD6A5', '#CAFFBF', '#9BF6FF', '#BDB2FF', '#FFADAD', '#FDFFB6'].map((id) => ({ id }));

export function SortingShown() {
  const sorting = Kit.useSorting(groups);
  const [sent, setSent] = useState('');
  return (
    <View style={styles.lists}>
      <Kit.SortableList
        {...sorting.list}
        nested
        onPressItem={({ item }) => setSent(item.name)}
        renderItem={({ item, isActive }) => (
          <Kit.Shadowed style={[styles.row, !item.parent && styles.child, isActive && styles.held]}>
            <Kit.DragHandle />
            <Text numberOfLines={1} style={item.parent ? TextStyles.semiBold : TextStyles.regular}>
              {item.name}
            </Text>
          </Kit.Shadowed>
        )}
      />
      <View style={styles.buttons}>
        <Kit.MainButton
          title="sorted_ids"
          disabled={!sorting.hasChanged}
          onPress={() => setSent(JSON.stringify(Kit.sortedIds(sorting.order.over({ rows: groups }).rows)))}
        />
        <Kit.SideButton title="reset" onPress={sorting.reset} />
      </View>
      <Text style={TextStyles.regularSmall}>{sent}</Text>
      <Kit.SortableList
        data={photos}
        horizontal={72}
        onChangeOrder={(order) => setSent(order.join(', '))}
        renderItem={({ item }) => <View style={[styles.photo, { backgroundColor: item.id }]} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  lists: { flex: 1, gap: SPACE.m },
  row: {
    height: 48,
    marginVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.s,
    borderRadius: 10,
  },
  child: { marginLeft: 24 },
  held: { backgroundColor: BLUE_LIGHT },
  buttons: { flexDirection: 'row', gap: SPACE.m },
  photo: { width: 72, height: 72, marginRight: 8, borderRadius: 10 },
});
