import type { Prepared, ReadResult } from '@/services/factories';
import type { Body } from '@/services/http';
import { changing, update, type Edits } from '@/services/update';
import type { Id } from '@/state/records';
import { isSame, listOver } from '@/utils/merge';
import { sortedIds, type Sorted, type SortedId } from './order';
import { flattenTree, moveTreeEntry, parentIn, type TreeNode } from './tree';

/** What a user has dragged: a newer order keeps what others have added, removed and moved. */
export type Order = Edits<{ rows: readonly Sorted[] }>;

/** `isFolded` stands for a tree that showed its parents only. */
export const dragged = (before: readonly Sorted[], after: readonly Sorted[], isFolded = false): Order => ({
  over: ({ rows }) => {
    const latest = isFolded ? rows.filter(({ parent }) => parent) : rows;
    const next = listOver(latest, before, after);
    return { rows: isSame(latest, next) ? rows : next };
  },
});

type Sort<Sent, Result> = (body: Prepared<Sent>) => Promise<Result>;
type Read = () => Promise<ReadResult<readonly TreeNode[]>>;

/** Makes the save of an order by drag and drop, for a list or a tree. */
export const sorting = <Sent extends Body, Result>(
  sort: Sort<Sent, Result>,
  read: Read,
  body: (sorted_ids: SortedId[]) => Sent,
) =>
  update(sort, {
    read: () => read(),
    values: (tree) => ({ rows: flattenTree(tree).all as readonly Sorted[] }),
    body: ({ rows }) => body(sortedIds(rows)),
  });

/** Places an entry under another parent, or at the top level, in the tree as it is by then. */
export const moveEntry = <Sent extends Body, Result>(
  sort: Sort<Sent, Result>,
  read: Read,
  body: (sorted_ids: SortedId[]) => Sent,
  { id, parent }: { id: Id; parent: Id | null },
) =>
  update(sort, {
    read: () => read(),
    values: (tree) => ({ parent: parentIn(tree, id) }),
    body: (values, tree) => body(moveTreeEntry(tree, id, values.parent)),
  })(changing({ parent }));
