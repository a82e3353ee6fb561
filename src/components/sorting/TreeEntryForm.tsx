import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import { isOn, sameId } from '@/utils/values';
import { DeleteRecord } from '../forms/DeleteRecord';
import { FormScreen } from '../forms/FormScreen';
import { saveLatest } from '../forms/saveLatest';
import { useDraft } from '../forms/useDraft';
import { Input } from '../inputs/Input';
import { InputList } from '../pickers/InputList';
import { liveError } from '../inputs/liveError';
import { isSameOption } from '../inputs/options';
import type { SortedId } from './order';
import { buildParentOptions, flattenTree, moveTreeEntry, type TreeNode } from './tree';

type Result = Promise<{ status: boolean }>;

export type TreeActions = {
  read: (query: ListQuery) => Promise<ListResult<TreeNode>>;
  add: (body: { name: string; parent_id?: Id }) => Result;
  /** A silent update leaves the overlay and the toast to the sort request that follows. */
  update: (body: { name: string }, id: Id, isSilent: boolean) => Result;
  sort: (body: { sorted_ids: SortedId[] }, query: ListQuery) => Result;
  remove: (id: Id) => Result;
};

type Props = {
  /** The name field's title. */
  title: string;
  actions: TreeActions;
  tree: readonly TreeNode[];
  /** Validates the name. */
  errorOf?: (name: string) => string | undefined;
  /** Omit to create a new entry. */
  entry?: TreeNode & { with_children?: unknown };
  mayDelete?: boolean;
  /** Reloads the opener's list. */
  reload?: () => void;
};

/** The form for an entry of a two-level tree: its name and its parent. */
export function TreeEntryForm({ title, actions, tree, errorOf, entry, mayDelete = true, reload }: Props) {
  const places = buildParentOptions(tree, entry?.id);
  const above = tree.find(({ children = [] }) => children.some(({ id }) => sameId(id, entry?.id)));
  const before = places.find(({ id }) => sameId(id, above?.id)) ?? places[0];
  const draft = useDraft({ name: entry?.name ?? '', place: before });
  const { name, place } = draft.values;
  // An entry with children stays at the top level.
  const isParent = isOn(entry?.with_children);

  const parent = place?.id ?? null;
  const add = () => actions.add({ name, ...(parent !== null && { parent_id: parent }) });

  async function update(id: Id, latest: readonly TreeNode[]) {
    const inStore = pinStore();
    const stored = flattenTree(latest).all.find((one) => sameId(one.id, id));
    const isMoved = !isParent && !stored?.children?.length && !isSameOption(place, before);
    const named = { name: draft.changes.name ?? stored?.name ?? name };
    const updated = await actions.update(named, id, isMoved);
    if (!updated.status || !isMoved) return updated;
    const sorted = await inStore(() =>
      actions.sort({ sorted_ids: moveTreeEntry(latest, id, parent) }, { per_page: 100 }),
    );
    // The form stays open, but the new name is already stored.
    if (!sorted.status) reload?.();
    return sorted;
  }

  const save = () =>
    entry
      ? saveLatest<TreeNode[], { status: boolean }>(
          () => actions.read({ per_page: 999 }),
          (latest) => update(entry.id, latest),
        )
      : add();

  return (
    <FormScreen reload={reload} onSave={name && !errorOf?.(name) ? save : undefined}>
      <Input title={title} {...liveError(errorOf?.(name))} {...draft.text('name')} />
      {!isParent && (
        <InputList
          title={language.modProduct.setHierarchy}
          maxHeight={190}
          data={places}
          value={place}
          onChange={(chosen) => draft.set({ place: chosen })}
        />
      )}
      {entry && mayDelete && <DeleteRecord reload={reload} onDelete={() => actions.remove(entry.id)} />}
    </FormScreen>
  );
}
