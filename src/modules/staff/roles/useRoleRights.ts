import { useState } from 'react';
import {
  GET_LIST_ROLES_V2_ACTION,
  POST_RESET_DEFAULT_ROLE_V2_ACTION,
  UPDATE_LIST_ROLES_V2_ACTION,
  type RoleOption,
} from '@/actions/ServiceFacade';
import { saveLatest, useSingleFlight, useRecord } from '@/components/SharedComponents';
import { changesOf, tickAll, tickRight, ticksOver, type EditedNode } from './rightsTree';

type Stored = { status: boolean; data?: unknown };

/** A role's rights with the unsaved edits, which are dropped when the tree reloads. */
export function useRoleRights(role: RoleOption | undefined, onStored: () => void) {
  const role_id = role?.id ?? '';
  const read = () => GET_LIST_ROLES_V2_ACTION({ role_id });
  const record = useRecord<EditedNode[]>(read, {
    key: role_id,
    enabled: role !== undefined,
  });
  const stored = record.data;
  const [edits, setEdits] = useState<{ of?: EditedNode[]; tree: EditedNode[] }>();
  const isChanged = edits !== undefined && edits.of === stored;

  const edit = (change: (tree: EditedNode[]) => EditedNode[]) =>
    setEdits((before) => ({
      of: stored,
      tree: change(before && before.of === stored ? before.tree : (stored ?? [])),
    }));

  function store({ status, data }: Stored) {
    if (!status) return;
    if (Array.isArray(data)) record.replace(data);
    else void record.reload();
    onStored();
  }
  const [save, isSaving] = useSingleFlight(async () => {
    if (!stored || !isChanged) return;
    store(
      await saveLatest<EditedNode[], Stored>(read, (latest) =>
        UPDATE_LIST_ROLES_V2_ACTION(changesOf(latest, ticksOver(latest, stored, edits.tree)), { role_id }),
      ),
    );
  });
  const [reset] = useSingleFlight(async () =>
    store(await POST_RESET_DEFAULT_ROLE_V2_ACTION({ role_id }, role?.name)),
  );

  return {
    record,
    tree: isChanged ? edits.tree : (stored ?? []),
    isChanged,
    tick: (node: EditedNode, name: string, isGranted: boolean) =>
      edit((tree) => tickRight(tree, node.id_key, name, isGranted)),
    tickAll: (node: EditedNode, isGranted: boolean) => edit((tree) => tickAll(tree, node.id_key, isGranted)),
    discard: () => setEdits(undefined),
    save,
    isSaving,
    reset,
  };
}
