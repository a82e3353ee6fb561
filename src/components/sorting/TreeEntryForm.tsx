import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import { readPart, type Prepared, type ReadResult } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { isOn, sameId } from '@/utils/values';
import { DeleteRecord } from '../forms/DeleteRecord';
import { FormScreen } from '../forms/FormScreen';
import { useDraft } from '../forms/useDraft';
import { Input } from '../inputs/Input';
import { InputList } from '../pickers/InputList';
import { liveError } from '../inputs/liveError';
import { isSameOption } from '../inputs/options';
import { moveEntry } from './saveOrder';
import { buildParentOptions, flattenTree, parentIn, type TreeNode } from './tree';
import type { Sorting } from './useSortedRecords';

type Result = Promise<{ status: boolean }>;

export type TreeActions = {
  read: (query: ListQuery) => Promise<ReadResult<TreeNode[]>>;
  add: (body: { name: string; parent_id?: Id }) => Result;
  /** A silent update leaves the overlay and the toast to the sort request that follows. */
  update: (body: Prepared<{ name: string }>, id: Id, isSilent: boolean) => Result;
  sort: (body: Prepared<Sorting>, query: ListQuery) => Result;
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
};

const ALL = { per_page: 999 };

/** The form for an entry of a two-level tree: its name and its parent. */
export function TreeEntryForm({ title, actions, tree, errorOf, entry, mayDelete = true }: Props) {
  const places = buildParentOptions(tree, entry?.id);
  const above = entry && parentIn(tree, entry.id);
  const before = places.find(({ id }) => sameId(id, above)) ?? places[0];
  const draft = useDraft({ name: entry?.name ?? '', place: before });
  const { name, place } = draft.values;
  // An entry with children stays at the top level.
  const isParent = isOn(entry?.with_children);

  const parent = place?.id ?? null;
  const add = () => actions.add({ name, ...(parent !== null && { parent_id: parent }) });

  async function change({ id }: TreeNode) {
    const inStore = pinStore();
    const isMoved = !isParent && !isSameOption(place, before);
    const rename = update((body: Prepared<{ name: string }>) => actions.update(body, id, isMoved), {
      read: () =>
        readPart(actions.read(ALL), (latest) => flattenTree(latest).all.find((one) => sameId(one.id, id))),
      values: (stored) => ({ name: stored.name ?? '' }),
    });
    const renamed = await rename({ over: (latest) => ({ name: draft.changes.name ?? latest.name }) });
    if (!renamed.status || !isMoved) return renamed;
    return inStore(() =>
      moveEntry(
        (body: Prepared<Sorting>) => actions.sort(body, { per_page: 100 }),
        () => actions.read(ALL),
        (sorted_ids) => ({ sorted_ids }),
        { id, parent },
      ),
    );
  }

  return (
    <FormScreen onSave={name && !errorOf?.(name) ? () => (entry ? change(entry) : add()) : undefined}>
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
      {entry && mayDelete && <DeleteRecord onDelete={() => actions.remove(entry.id)} />}
    </FormScreen>
  );
}
