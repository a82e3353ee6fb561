import { memo, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CheckBox, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT2, GRAY3, SPACE, TextStyles, WHITE, WHITE1 } from '@/theme';
import { isOn } from '@/utils';
import { rowsOf, type EditedNode, type GridRow } from './rightsTree';

type Ticks = {
  onTick: (node: EditedNode, name: string, isGranted: boolean) => void;
  onTickAll: (node: EditedNode, isGranted: boolean) => void;
};
type Props = Ticks & { tree: EditedNode[]; isLocked: boolean };

/** Columns visible on a phone; the cut-off one hints that the grid scrolls. */
const IN_SIGHT = 2.6;
const NAMES_SHARE = 0.55;

export function RightsGrid({ tree, isLocked, onTick, onTickAll }: Props) {
  const { width, height, isTablet, sideMargin } = useScreen();
  // The two columns scroll as one, which rules out a virtualized list: rows are mounted as the scroll nears them.
  const [windows, setWindows] = useState(1);
  const allRows = rowsOf(tree);
  const rows = allRows.slice(0, Math.ceil((windows * height) / ROW));
  const room = width - 2 * SPACE.m;
  const column = isTablet ? undefined : (room * (1 - NAMES_SHARE)) / IN_SIGHT;
  const cells = rows.map((row) => (
    <Rights
      key={keyOf(row)}
      kind={row.kind}
      node={row.node}
      column={column}
      isReadOnly={isLocked}
      onTick={onTick}
    />
  ));
  return (
    <ScrollView
      contentContainerStyle={[
        styles.grid,
        { marginHorizontal: sideMargin / 2, minHeight: allRows.length * ROW + SPACE.xl },
      ]}
      testID="rights"
      onScroll={({ nativeEvent }) => {
        const needed = Math.ceil(nativeEvent.contentOffset.y / height) + 2;
        setWindows((mounted) => Math.max(mounted, needed));
      }}
      scrollEventThrottle={50}
      keyboardShouldPersistTaps="handled"
    >
      <View style={isTablet ? styles.wideNames : { width: room * NAMES_SHARE }}>
        {rows.map((row) => (
          <Name key={keyOf(row)} {...row} isReadOnly={isLocked} onTickAll={onTickAll} />
        ))}
      </View>
      {isTablet ? (
        <View style={styles.rights}>{cells}</View>
      ) : (
        <ScrollView horizontal style={styles.rights}>
          <View>{cells}</View>
        </ScrollView>
      )}
    </ScrollView>
  );
}

const keyOf = ({ kind, node }: GridRow) => `${kind} ${node.id_key}`;

type NameProps = GridRow & Pick<Ticks, 'onTickAll'> & { isReadOnly: boolean };

// Memoised: a tick changes one row out of hundreds.
const Name = memo(({ kind, node, level, isReadOnly, onTickAll }: NameProps) => (
  <View style={[styles.row, styles.name, kind === 'module' && styles.module, indents[level]]}>
    {kind !== 'feature' && (
      <CheckBox
        value={node.isAll}
        disabled={isReadOnly}
        aria-label={`${node.name} ${language.all}`}
        onChange={(isGranted) => onTickAll(node, isGranted)}
      />
    )}
    <Text numberOfLines={2} style={[kind === 'feature' ? TextStyles.regular : TextStyles.bold, styles.text]}>
      {node.name}
    </Text>
  </View>
));

type RightsProps = Pick<GridRow, 'kind' | 'node'> &
  Pick<Ticks, 'onTick'> & { column?: number; isReadOnly: boolean };

const Rights = memo(({ kind, node, column, isReadOnly, onTick }: RightsProps) => {
  const { view, detail, add, edit, remove } = language.modGlobal;
  const titles = [view, detail, add, edit, remove];
  const cell = [styles.cell, column ? { width: column } : styles.grows];
  return (
    <View style={[styles.row, kind === 'module' && styles.module]}>
      {kind === 'module' &&
        titles.map((title) => (
          <View key={title} style={cell}>
            <Text numberOfLines={1} style={TextStyles.smallSemiBoldGreyDark}>
              {title}
            </Text>
          </View>
        ))}
      {kind === 'feature' &&
        titles.map((title, place) => {
          const access = node.accesses[place];
          const isShown = access && !isOn(access.is_hidden);
          const isLocked = isOn(access?.lock);
          return (
            <View key={title} style={[cell, isShown && isLocked && styles.locked]}>
              {isShown && (
                <CheckBox
                  value={isOn(access.can_access)}
                  disabled={isLocked || isReadOnly}
                  aria-label={`${node.name} ${title}`}
                  onChange={(isGranted) => onTick(node, access.name, isGranted)}
                />
              )}
            </View>
          );
        })}
    </View>
  );
});

const ROW = 40;
const indents = [0, 1, 2, 3].map((level) => ({ paddingLeft: SPACE.s + Math.max(0, level - 1) * SPACE.m }));

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', paddingHorizontal: SPACE.m, paddingBottom: SPACE.xl },
  wideNames: { flex: 1.3 },
  rights: { flex: 1 },
  row: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: GRAY3,
    backgroundColor: WHITE,
  },
  name: { gap: SPACE.s, paddingRight: SPACE.s },
  text: { flex: 1 },
  module: { backgroundColor: BLUE_LIGHT2 },
  cell: { height: ROW - 1, alignItems: 'center', justifyContent: 'center' },
  grows: { flex: 1 },
  locked: { backgroundColor: WHITE1 },
});
