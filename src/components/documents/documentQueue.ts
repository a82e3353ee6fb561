import { pinStore, requestStore } from '@/services/storeScope';
import type { Id } from '@/state/records';
import { reloadPages } from './openPages';

/** Identifies a document within its store, such as `['purchase', 12]`. */
export type DocumentKey = Id | readonly (Id | undefined)[];

export type WriteResult = { status: boolean; isUncertain?: boolean };

type Job = {
  /** Sent by a form, which may be left and opened again before the response. */
  isForm: boolean;
  /** Identifies the control that was pressed, so that a repeat can be dropped. */
  press?: string;
  done: Promise<unknown>;
};

// Kept outside React: a write outlives the screens of its document.
const queues = new Map<string, Job[]>();
const listeners = new Set<() => void>();

export const queueId = (key: DocumentKey, store = requestStore()) => `${store}/${String(key)}`;

export const pendingJobs = (id: string) => queues.get(id) ?? [];

export function subscribeToQueues(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function setJobs(id: string, jobs: Job[]) {
  if (jobs.length > 0) queues.set(id, jobs);
  else queues.delete(id);
  listeners.forEach((listener) => listener());
}

/** Queues a job behind the document's earlier ones, pinned to the currently selected store. */
export function enqueue<Result>(id: string, about: Omit<Job, 'done'>, run: () => Promise<Result>) {
  const inStore = pinStore();
  const start = async () => inStore(run);
  const earlier = pendingJobs(id);
  const done = (earlier.at(-1)?.done.then(start, start) ?? start()).finally(() =>
    setJobs(
      id,
      pendingJobs(id).filter((job) => job.done !== done),
    ),
  ) as Promise<Result>;
  setJobs(id, [...earlier, { ...about, done }]);
  return done;
}

/**
 * Sends a form's write to a document. The document counts as stale until the response, also on a page that is
 * opened meanwhile, so that the form can't be filled from the old figures and sent again.
 * A write that may have been stored despite its failure reloads the document.
 */
export function submitTo<Result extends WriteResult>(key: DocumentKey, send: () => Promise<Result>) {
  const id = queueId(key);
  return enqueue(id, { isForm: true }, async () => {
    const result = await send();
    if (result.isUncertain) await reloadPages(id);
    return result;
  });
}
