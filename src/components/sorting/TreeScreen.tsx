import { useState, type ReactNode } from 'react';
import { RefreshControl, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { language, type TextKey } from '@/languages';
import { BLUE_LIGHT2, SPACE, TextStyles, WHITE, type Picture } from '@/theme';
import { AddButton } from '../buttons/AddButton';
import { SideButton } from '../buttons/Button';
import { useSingleFlight } from '../hooks/useSingleFlight';
import type { LoadedRecord } from '../hooks/useRecord';
import { useScreen } from '../hooks/useScreen';
import { Page } from '../layout/Page';
import { RecordFrame } from '../layout/RecordFrame';
import { EmptyOrError } from '../feedback/EmptyOrError';
import { OpenableRow } from '../lists/OpenableRow';
import { Shadowed } from '../layout/Shadowed';
import { DragHandle } from './DragHandle';
import { dragged, type Order } from './saveOrder';
import { SortableList } from './SortableList';
import { flattenTree, type TreeNode, type TreeRow } from './tree';

type Props<Node> = {
  record: Omit<LoadedRecord<unknown>, 'data'>;
  tree: readonly Node[];
  /** Renders the content of an entry's card. */
  children: (row: TreeRow<Node>, isFolded: boolean) => ReactNode;
  /** Saves the order after each drop. Omit when the user may not reorder. */
  onSort?: (order: Order) => unknown;
  /** Enables pull to refresh. */
  canRefresh?: boolean;
  title: string;
  /** Rendered beside the title. */
  action?: ReactNode;
  empty: string;
  emptyPicture?: Picture;
  onAdd?: () => void;
  addLabel?: TextKey;
};

/** A screen for a two-level tree with drag to reorder, collapsed to the parents or fully expanded. */
export function TreeScreen<Node extends TreeNode>(props: Props<Node>) {
  const { record, tree, onSort } = props;
  const { sideMargin } = useScreen();
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  const [refresh, isRefreshing] = useSingleFlight(record.reload);
  const { tops, all } = flattenTree(tree);
  const rows = isOpen ? all : tops;

  const list = (
    <RecordFrame record={record}>
      {(rows.length > 0 || props.action) && (
        <View style={[styles.head, { marginHorizontal: SPACE.l + sideMargin }]}>
          <Text role="heading" style={[TextStyles.bold1, styles.title]}>
            {props.title}
          </Text>
          {props.action}
        </View>
      )}
      <SortableList
        key={String(isOpen)}
        data={rows}
        manuallyActivate={!onSort}
        // A parent would leave its children behind, under the parent above them.
        isDragDisabled={isOpen ? ({ parent }) => parent : undefined}
        onChangeOrder={(order) =>
          onSort?.(
            dragged(
              rows,
              order.flatMap((from) => rows[from] ?? []),
              !isOpen,
            ),
          )
        }
        refreshControl={
          props.canRefresh ? <RefreshControl refreshing={isRefreshing} onRefresh={refresh} /> : undefined
        }
        contentContainerStyle={{ paddingHorizontal: SPACE.l + sideMargin, paddingBottom: 88 + bottom }}
        ListEmptyComponent={<EmptyOrError text={props.empty} picture={props.emptyPicture} />}
        renderItem={({ item }) => (
          <OpenableRow list={record} row={item}>
            <TreeCard
              row={item}
              isStack={!isOpen && Boolean(item.children?.length)}
              canMove={Boolean(onSort) && !(isOpen && item.parent)}
              isTinted={isOpen && item.parent}
            >
              {props.children(item, !isOpen)}
            </TreeCard>
          </OpenableRow>
        )}
      />
      {props.onAdd && <AddButton label={props.addLabel} onPress={props.onAdd} />}
    </RecordFrame>
  );

  return (
    <View style={styles.page}>
      {record.phase === 'ready' ? list : <Page record={record} />}
      <View style={[styles.over, { bottom: SPACE.l + bottom }]}>
        <SideButton
          title={isOpen ? language.modGlobal.showLess : language.modGlobal.showAll}
          iconBefore={{ name: 'layers', size: 16 }}
          onPress={() => setOpen(!isOpen)}
          style={styles.toggle}
          textStyle={TextStyles.semiBold}
        />
      </View>
    </View>
  );
}

type CardProps = {
  row: { parent: boolean };
  isStack: boolean;
  canMove: boolean;
  isTinted: boolean;
  children: ReactNode;
};

/** A collapsed parent looks like a stack of cards. */
const TreeCard = ({ row, isStack, canMove, isTinted, children }: CardProps) => (
  <View style={[styles.room, !row.parent && styles.child]}>
    {isStack && <Shadowed style={styles.below}>{null}</Shadowed>}
    <Shadowed style={[styles.card, isTinted && styles.tinted]}>
      {canMove && <DragHandle />}
      {children}
    </Shadowed>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  head: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  title: { flex: 1 },
  room: { paddingBottom: SPACE.s + 2 },
  child: { paddingLeft: SPACE.xl },
  card: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingLeft: SPACE.m,
    paddingRight: SPACE.xs,
    paddingVertical: SPACE.s,
    borderRadius: 10,
  },
  tinted: { backgroundColor: BLUE_LIGHT2 },
  below: { position: 'absolute', left: SPACE.s, right: SPACE.s, bottom: 5, height: 20, borderRadius: 10 },
  over: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  toggle: { borderRadius: 20, paddingHorizontal: SPACE.l },
});
