import { language } from '@/languages';
import { pinStore, requestStore } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import type { Id } from '@/state/records';
import { saveLatest } from '../forms/saveLatest';
import { attempt, type ReadRecord } from '../hooks/recordLoader';
import { reloadPages, snapshotOf } from './openPages';

/** Identifies a document within its store, such as `['purchase', 12]`. */
export type DocumentKey = Id | readonly (Id | undefined)[];

export type WriteResult = { status: boolean; isUncertain?: boolean };

type Job = {
  /** Sent by a form, which may be left and opened again before the response. */
  isForm: boolean;
  /** Identifies the control that was pressed, so that a repeat can be dropped. */
  press?: string;
  startedAt: number;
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
export function enqueue<Result>(
  id: string,
  about: Omit<Job, 'done' | 'startedAt'>,
  run: () => Promise<Result>,
) {
  const inStore = pinStore();
  const start = async () => inStore(run);
  const earlier = pendingJobs(id);
  const done = (earlier.at(-1)?.done.then(start, start) ?? start()).finally(() =>
    setJobs(
      id,
      pendingJobs(id).filter((job) => job.done !== done),
    ),
  ) as Promise<Result>;
  setJobs(id, [...earlier, { ...about, startedAt: Date.now(), done }]);
  return done;
}

/** False if the document was unknown before, or is now. */
export function hasChanged(id: string, before?: string) {
  const now = snapshotOf(id);
  return Boolean(before && now) && now !== before;
}

/** Turns a write that was found to be stored into an accepted one, and replaces its error message. */
export function acceptAfterAll<Result extends WriteResult>(result: Result): Result {
  toast.success(language.savedAfterAll);
  return { ...result, status: true };
}

/**
 * Reloads the document after a write that may have been stored despite its failure, and accepts the write if it was:
 * by default, if the document differs from what it showed before.
 */
export async function sendAndCheck<Result extends WriteResult>(
  id: string,
  send: () => Promise<Result>,
  isStored?: () => boolean | Promise<boolean>,
) {
  const before = snapshotOf(id);
  const result = await send();
  if (!result.isUncertain) return result;
  await reloadPages(id);
  return (await (isStored ? isStored() : hasChanged(id, before))) ? acceptAfterAll(result) : result;
}

/**
 * Sends a form's write to a document. The document counts as stale until the response, also on a page that is
 * opened meanwhile, so that the form can't be filled from the old figures and sent again.
 */
export function submitTo<Result extends WriteResult>(key: DocumentKey, send: () => Promise<Result>) {
  const id = queueId(key);
  return enqueue(id, { isForm: true }, () => sendAndCheck(id, send));
}

/**
 * `submitTo` for a body that also carries fields the user didn't change, as in `saveLatest`. Its page may show an older
 * document, or one from another endpoint, so after a lost response the outcomes of `read` are compared.
 */
export function submitLatest<Data, Result extends WriteResult>(
  key: DocumentKey,
  read: ReadRecord<Data>,
  send: (latest: Data) => Promise<Result>,
) {
  const id = queueId(key);
  return enqueue(id, { isForm: true }, () =>
    saveLatest(read, (latest) => {
      const inStore = pinStore();
      const isStored = async () => {
        const now = await attempt(() => inStore(read));
        return Boolean(now?.status) && JSON.stringify(now?.data) !== JSON.stringify(latest);
      };
      return sendAndCheck(id, () => send(latest), isStored);
    }),
  );
}
