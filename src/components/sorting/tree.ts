import { language } from '@/languages';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';
import type { ListOption } from '../inputs/options';
import type { SortedId } from './order';

/** An entry of a two-level tree; children have no children. */
export type TreeNode = { id: Id; name?: string; children?: readonly TreeNode[] };

/** `parent` is true for top-level rows. */
export type TreeRow<Node> = Node & { parent: boolean };

/** Returns the top-level rows, and all rows with each parent followed by its children. */
export function flattenTree<Node extends TreeNode>(tree: readonly Node[]) {
  const tops = tree.map((node): TreeRow<Node> => ({ ...node, parent: true }));
  const all = tops.flatMap((top) => [
    top,
    ...(top.children ?? []).map((child) => ({ ...(child as Node), parent: false })),
  ]);
  return { tops, all };
}

/** Compares two parent ids; null or undefined means the top level. */
export const isSamePlace = (a?: Id | null, b?: Id | null) => (a == null ? b == null : sameId(a, b));

/** An entry's possible parents: the top level, or any other top-level entry. */
export function buildParentOptions(tree: readonly TreeNode[], id?: Id): ListOption[] {
  const [before, after] = language.modProduct.under;
  return [
    { id: null, value: language.modProduct.topLevel },
    ...tree
      .filter((node) => id === undefined || !sameId(node.id, id))
      .map((node) => ({ id: node.id, value: `${before} ${node.name} ${after}`.trim() })),
  ];
}

/**
 * The full order with one entry, new or existing, placed last under `parent`, or last at the top level if there is no
 * such parent.
 */
export function moveTreeEntry(tree: readonly TreeNode[], id: Id, parent?: Id | null): SortedId[] {
  const others = (nodes: readonly TreeNode[] = []) => nodes.filter((node) => !sameId(node.id, id));
  const isBelow = parent != null && others(tree).some((top) => sameId(top.id, parent));
  const sorted = others(tree).map((top) => {
    const children = others(top.children).map((child) => ({ id: child.id }));
    if (isBelow && sameId(top.id, parent)) children.push({ id });
    return children.length ? { id: top.id, children } : { id: top.id };
  });
  return isBelow ? sorted : [...sorted, { id }];
}
