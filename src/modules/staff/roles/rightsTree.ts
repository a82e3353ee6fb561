import type { Access, PermissionChange, RightsNode } from '@/actions/ServiceFacade';
import { isOn, sameId } from '@/utils';

/** `isAll` is the branch's select-all checkbox; the service has no such field. */
export type EditedNode = Omit<RightsNode, 'child'> & { isAll?: boolean; child: EditedNode[] };

/** Immutable update of one node; untouched branches keep their identity. */
function change(nodes: EditedNode[], id_key: unknown, edit: (node: EditedNode) => EditedNode): EditedNode[] {
  const next = nodes.map((node) => {
    if (sameId(node.id_key, id_key)) return edit(node);
    const child = change(node.child, id_key, edit);
    return child === node.child ? node : { ...node, child };
  });
  return next.some((node, index) => node !== nodes[index]) ? next : nodes;
}

const granted = (access: Access, isGranted: boolean): Access => ({
  ...access,
  can_access: isGranted ? 1 : 0,
});

export const tickRight = (tree: EditedNode[], id_key: unknown, name: string, isGranted: boolean) =>
  change(tree, id_key, (node) => ({
    ...node,
    accesses: node.accesses.map((access) => (access.name === name ? granted(access, isGranted) : access)),
  }));

function tickBranch(node: EditedNode, isGranted: boolean): EditedNode {
  const isFree = (access: Access) => !isOn(node.have_child) && !isOn(access.lock) && !isOn(access.is_hidden);
  return {
    ...node,
    isAll: isGranted,
    accesses: node.accesses.map((access) => (isFree(access) ? granted(access, isGranted) : access)),
    child: node.child.map((child) => tickBranch(child, isGranted)),
  };
}

/** Grants or revokes all rights of a branch, except locked and hidden ones. */
export const tickAll = (tree: EditedNode[], id_key: unknown, isGranted: boolean) =>
  change(tree, id_key, (node) => tickBranch(node, isGranted));

const isNamed = (node: EditedNode, text: string): boolean =>
  (node.name ?? '').toLowerCase().includes(text) || node.child.some((child) => isNamed(child, text));

/** The modules in which any name matches the text, each with all its children. */
export const findModules = (tree: EditedNode[], text: string) =>
  tree.filter((module) => isNamed(module, text.toLowerCase()));

/** The features whose rights changed, each with its full list of granted rights. */
export function changesOf(before: EditedNode[], after: EditedNode[]): PermissionChange[] {
  return after.flatMap((node, index) => {
    const old = before[index];
    if (!old || old === node) return [];
    const isChanged = old.accesses.some(
      ({ can_access }, place) => isOn(can_access) !== isOn(node.accesses[place]?.can_access),
    );
    const access = node.accesses.filter(({ can_access }) => isOn(can_access)).map(({ name }) => name);
    return [
      ...(isChanged ? [{ id_key: node.id_key, key: node.key, access: access.join(',') }] : []),
      ...changesOf(old.child, node.child),
    ];
  });
}

export type GridRow = { kind: 'module' | 'group' | 'feature'; node: EditedNode; level: number };

const DEEPEST = 3;

function rowsBelow({ child }: EditedNode, level = 1): GridRow[] {
  return child.flatMap((node): GridRow[] =>
    isOn(node.have_child) && level < DEEPEST
      ? [{ kind: 'group', node, level }, ...rowsBelow(node, level + 1)]
      : [{ kind: 'feature', node, level }],
  );
}

/** A module without children gets one feature row for itself. */
export const rowsOf = (tree: EditedNode[]): GridRow[] =>
  tree.flatMap((node): GridRow[] => [
    { kind: 'module', node, level: 0 },
    ...(node.child.length ? rowsBelow(node) : [{ kind: 'feature' as const, node, level: 1 }]),
  ]);
