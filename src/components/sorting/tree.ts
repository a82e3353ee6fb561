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

/** The id of an entry's parent; null at the top level. */
export const parentIn = (tree: readonly TreeNode[], id: Id) =>
  tree.find(({ children = [] }) => children.some((child) => sameId(child.id, id)))?.id ?? null;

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

const sortedOf = ({ id, children = [] }: TreeNode): SortedId =>
  children.length ? { id, children: children.map((child) => ({ id: child.id })) } : { id };

/**
 * The full order with one entry, new or existing, placed last under `parent`, or last at the top level if there is no
 * such parent. An entry with children stays where it is.
 */
export function moveTreeEntry(tree: readonly TreeNode[], id: Id, parent?: Id | null): SortedId[] {
  if (tree.some((top) => sameId(top.id, id) && top.children?.length)) return tree.map(sortedOf);
  const others = (nodes: readonly TreeNode[] = []) => nodes.filter((node) => !sameId(node.id, id));
  const isParent = (top: TreeNode) => parent != null && sameId(top.id, parent);
  const isBelow = others(tree).some(isParent);
  const sorted = others(tree).map((top) =>
    sortedOf({ id: top.id, children: [...others(top.children), ...(isParent(top) ? [{ id }] : [])] }),
  );
  return isBelow ? sorted : [...sorted, { id }];
}
