import { useState } from 'react';
import {
  GET_LIST_ROLES_V2_ACTION,
  POST_RESET_DEFAULT_ROLE_V2_ACTION,
  UPDATE_LIST_ROLES_V2_ACTION,
  type PermissionChange,
  type RoleOption,
} from '@/actions/ServiceFacade';
import { useOnChange, useRecord, useSave, useSingleFlight } from '@/components/SharedComponents';
import type { Prepared } from '@/services/factories';
import { update } from '@/services/update';
import { useSelectedStore } from '@/state/hooks';
import { changesOf, tickAll, tickRight, type EditedNode } from './rightsTree';

type Tick = (tree: EditedNode[]) => EditedNode[];

const withTicks = (tree: EditedNode[], ticks: Tick[]) => ticks.reduce((now, tick) => tick(now), tree);

/** A role's rights with the unsaved ticks, which are done again to each newer version of the tree. */
export function useRoleRights(role: RoleOption | undefined, onStored: () => void) {
  const role_id = role?.id ?? '';
  const read = () => GET_LIST_ROLES_V2_ACTION({ role_id });
  const record = useRecord<EditedNode[]>(read, { key: role_id, enabled: role !== undefined });
  const [ticks, setTicks] = useState<Tick[]>([]);
  const discard = () => setTicks([]);
  useOnChange(`${useSelectedStore().url_id} ${role_id}`, discard);
  const add = (tick: Tick) => setTicks((before) => [...before, tick]);

  const saveTicks = update(
    (changes: Prepared<PermissionChange[]>) => UPDATE_LIST_ROLES_V2_ACTION(changes, { role_id }),
    {
      read,
      values: (tree: EditedNode[]) => ({ tree }),
      body: ({ tree }, stored) => changesOf(stored, tree),
    },
  );
  const [save, isSaving] = useSave(
    () => saveTicks({ over: ({ tree }) => ({ tree: withTicks(tree, ticks) }) }),
    () => {
      onStored();
      return record.reloadThen(discard);
    },
  );
  const [reset] = useSingleFlight(async () => {
    const { status } = await POST_RESET_DEFAULT_ROLE_V2_ACTION({ role_id }, role?.name);
    if (!status) return;
    onStored();
    discard();
  });

  return {
    record,
    tree: withTicks(record.data ?? [], ticks),
    isChanged: ticks.length > 0,
    tick: (node: EditedNode, name: string, isGranted: boolean) =>
      add((tree) => tickRight(tree, node.id_key, name, isGranted)),
    tickAll: (node: EditedNode, isGranted: boolean) => add((tree) => tickAll(tree, node.id_key, isGranted)),
    discard,
    save,
    isSaving,
    reset,
  };
}
