import { language } from '@/languages';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';
import type { ListOption } from '../inputs/options';
import type { SortedId } from './order';

/** An entry of a list with two levels; children have none of their own. */
export type TreeNode = { id: Id; name?: string; children?: readonly TreeNode[] };

/** An entry as a row: `parent` tells the top ones from those below them. */
export type TreeRow<Node> = Node & { parent: boolean };

/** The top rows alone, and all rows, each child right below its parent. */
export function flattenTree<Node extends TreeNode>(tree: readonly Node[]) {
  const tops = tree.map((node): TreeRow<Node> => ({ ...node, parent: true }));
  const all = tops.flatMap((top) => [
    top,
    ...(top.children ?? []).map((child) => ({ ...(child as Node), parent: false })),
  ]);
  return { tops, all };
}

/** Whether two ids name the same parent; none stands for the top. */
export const isSamePlace = (a?: Id | null, b?: Id | null) => (a == null ? b == null : sameId(a, b));

/** Where an entry can lie: on top, or below one of the others. */
export function buildParentOptions(tree: readonly TreeNode[], id?: Id): ListOption[] {
  const [before, after] = language.modProduct.under;
  return [
    { id: null, value: language.modProduct.topLevel },
    ...tree
      .filter((node) => id === undefined || !sameId(node.id, id))
      .map((node) => ({ id: node.id, value: `${before} ${node.name} ${after}`.trim() })),
  ];
}

/** The whole order, with one entry, new or known, as the last below its parent, or as the last on top. */
export function moveTreeEntry(tree: readonly TreeNode[], id: Id, parent?: Id | null): SortedId[] {
  const others = (nodes: readonly TreeNode[] = []) => nodes.filter((node) => !sameId(node.id, id));
  const sorted = others(tree).map((top) => {
    const children = others(top.children).map((child) => ({ id: child.id }));
    if (parent != null && sameId(top.id, parent)) children.push({ id });
    return children.length ? { id: top.id, children } : { id: top.id };
  });
  return parent == null ? [...sorted, { id }] : sorted;
}
