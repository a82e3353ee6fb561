import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import { pinStore } from '@/services/storeScope';
import type { Id } from '@/state/records';
import { isOn, sameId } from '@/utils/values';
import { DeleteRecord } from '../forms/DeleteRecord';
import { FormScreen } from '../forms/FormScreen';
import { useDraft } from '../forms/useDraft';
import { Input } from '../inputs/Input';
import { InputList } from '../pickers/InputList';
import { isSameOption } from '../inputs/options';
import type { SortedId } from './order';
import { buildParentOptions, moveTreeEntry, type TreeNode } from './tree';

type Result = Promise<{ status: boolean }>;

export type TreeActions = {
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
  /** Omit to create a new entry. */
  entry?: TreeNode & { with_children?: unknown };
  mayDelete?: boolean;
  /** Reloads the opener's list. */
  reload?: () => void;
};

/** The form for an entry of a two-level tree: its name and its parent. */
export function TreeEntryForm({ title, actions, tree, entry, mayDelete = true, reload }: Props) {
  const places = buildParentOptions(tree, entry?.id);
  const above = tree.find(({ children = [] }) => children.some(({ id }) => sameId(id, entry?.id)));
  const before = places.find(({ id }) => sameId(id, above?.id)) ?? places[0];
  const draft = useDraft({ name: entry?.name ?? '', place: before });
  const { name, place } = draft.values;
  // An entry with children stays at the top level.
  const isParent = isOn(entry?.with_children);

  async function save() {
    const inStore = pinStore();
    const parent = place?.id ?? null;
    if (!entry) return actions.add({ name, ...(parent !== null && { parent_id: parent }) });
    const isMoved = !isParent && !isSameOption(place, before);
    const stored = await actions.update({ name }, entry.id, isMoved);
    if (!stored.status || !isMoved) return stored;
    const sorted = await inStore(() =>
      actions.sort({ sorted_ids: moveTreeEntry(tree, entry.id, parent) }, { per_page: 100 }),
    );
    // The form stays open, but the new name is already stored.
    if (!sorted.status) reload?.();
    return sorted;
  }

  return (
    <FormScreen reload={reload} onSave={name ? save : undefined}>
      <Input title={title} {...draft.text('name')} />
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
