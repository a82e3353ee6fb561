import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { UPDATE_LAYOUT_RESTO_GRID_ACTION, UPDATE_LAYOUT_RESTO_LAYOUT_ACTION } from '@/actions/ServiceFacade';
import {
  InputMultiplier,
  Page,
  Pair,
  SideButton,
  useSingleFlight,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { SPACE, TextStyles } from '@/theme';
import { fit, MAX_GRID_SIZE, move, moved, NOWHERE, sizeOf, tableAt, undo, type Cell } from './grid';
import { TableGrid } from './TableGrid';
import { TableSheet } from './TableSheet';

const inRange = (count: number) => Math.min(Math.max(Math.round(count) || 1, 1), MAX_GRID_SIZE);

/** Grid editor for a room's tables. Each move is saved at once. */
export function ViewLayout() {
  const { id, reload, ...layout } = useParams('POS_NAVIGATOR', 'VIEW_LAYOUT_SCREEN');
  const [size, setSize] = useState(() => sizeOf(layout));
  const [typed, setTyped] = useState(size);
  const [tables, setTables] = useState(() => fit(layout.items ?? [], size));
  const [cell, setCell] = useState<Cell>(NOWHERE);
  const [isChoosing, setChoosing] = useState(false);
  const present = tableAt(tables, cell);

  const [apply] = useSingleFlight(async () => {
    // Clamp here too: on a device the field stays focused, so its value has not been clamped yet.
    const wanted = { cols: inRange(typed.cols), rows: inRange(typed.rows) };
    const { status, data } = await UPDATE_LAYOUT_RESTO_GRID_ACTION({ id, ...wanted });
    if (!status) return;
    const stored = sizeOf({ ...wanted, ...data });
    setSize(stored);
    setTables((now) => fit(now, stored));
    reload?.();
  });

  async function put(table: Id, to: Cell) {
    setChoosing(false);
    const after = move(tables, table, to);
    setTables(after);
    // Also sends a displaced table, or both would be on the same cell after a reload.
    const { status } = await UPDATE_LAYOUT_RESTO_LAYOUT_ACTION({ id, items: moved(tables, after) });
    if (status) reload?.();
    else setTables((now) => undo(now, tables, after));
  }

  const count = (name: 'rows' | 'cols', placeholder: string) => (
    <InputMultiplier
      title={placeholder}
      decimal
      whole
      minNumber={1}
      maxNumber={MAX_GRID_SIZE}
      value={typed[name]}
      onChangeText={(value) => setTyped((before) => ({ ...before, [name]: value }))}
      onEndEditing={(_submitted, value) => setTyped((before) => ({ ...before, [name]: inRange(value) }))}
    />
  );

  return (
    <Page>
      <View style={styles.size}>
        <Text style={TextStyles.semiBold}>{language.layoutSize}</Text>
        <Pair>
          {count('rows', language.row)}
          {count('cols', language.column)}
        </Pair>
        <SideButton
          title={language.apply}
          iconBefore={{ name: 'refresh-cw', size: 16 }}
          onPress={() => void apply()}
        />
      </View>
      <TableGrid
        size={size}
        tables={tables}
        onPress={(pressed) => {
          setCell(pressed);
          setChoosing(true);
        }}
      />
      <TableSheet
        isVisible={isChoosing}
        onClose={() => setChoosing(false)}
        tables={tables.filter((table) => table.name !== present?.name)}
        onChoose={(table) => void put(table.id, cell)}
        onClear={present && (() => void put(present.id, NOWHERE))}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ size: { gap: SPACE.s } });
