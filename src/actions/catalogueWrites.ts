import type { Endpoint, Ids } from '@/services/endpoint';
import type { Body } from '@/services/http';
import { byBodyStatus, write, type Prepared } from '@/services/factories';
import type { Id } from '@/state/records';

export const added = { done: 'successfully_added' } as const;
export const changed = { done: 'successfully_updated' } as const;
export const ordered = { judge: byBodyStatus, ...changed } as const;

/** For a write that a sort request follows: the sort hides the overlay and shows the toast. */
export const beforeSort = { overlay: 'keep', done: undefined } as const;

export type SortedTree = { id?: Id; children?: { id?: Id }[] }[];

export const sortTree = (endpoint: Endpoint) =>
  write<unknown, Prepared<{ sorted_ids: SortedTree }>>('POST', endpoint, ordered);

/** Updates an entry of a tree; silently when a sort request follows to move it. */
export function updateTreeEntry<Entry, Sent extends Body>(endpoint: Endpoint) {
  const update = write<Entry, Sent>('PUT', endpoint, changed);
  return (body: Prepared<Sent>, id?: Ids, isSilent = false) => update(body, id, isSilent ? beforeSort : {});
}
