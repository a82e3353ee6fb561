import { readAll } from '@/services/factories';
import { createFreshness, FRESH, type Freshness } from '@/services/freshness';
import { messageOf } from '@/utils/values';

/** Only a successful result's data has to match `Data`. */
export type ReadResult<Data> = ({ status: true; data: Data } | { status: false; data?: unknown }) & {
  next?: () => Promise<ReadResult<Data>>;
};
export type ReadRecord<Data> = () => Promise<ReadResult<Data>>;

type State<Data> = Freshness & {
  /** The serialised key and store that this state belongs to. */
  identity?: string;
  phase: 'loading' | 'ready' | 'failed';
  data?: Data;
};

/** Treats an exception, such as from mapping a sparse response, as a failed read. */
export async function attempt<Result>(read: () => Promise<Result>) {
  try {
    return await read();
  } catch (error) {
    console.log('[read]: ', messageOf(error));
    return undefined;
  }
}

/** The state behind `useRecord`. Calls with an outdated `identity` are ignored. */
export function createRecordLoader<Data>() {
  const initial: State<Data> = { phase: 'loading', ...FRESH };
  const freshness = createFreshness();
  const listeners = new Set<() => void>();
  let state = initial;
  let latestRequest = 0;
  let latestRead = Promise.resolve();
  let waitingForRead: (() => void)[] = [];

  function set(change: Partial<State<Data>>) {
    state = { ...state, ...change };
    state = { ...state, ...(state.phase === 'ready' ? freshness.get() : FRESH) };
    listeners.forEach((listener) => listener());
  }

  function show(data: Data) {
    set({ phase: 'ready', data });
    waitingForRead.splice(0).forEach((next) => next());
  }

  async function load(read: ReadRecord<Data>, options?: { marksStale: boolean }) {
    const request = ++latestRequest;
    const reading = freshness.read(() => attempt(() => readAll(read())), options);
    set(state.phase === 'failed' ? { phase: 'loading' } : {});
    const result = await reading.result;
    // A caller awaiting a superseded request waits for the latest one instead.
    if (request !== latestRequest) return latestRead;
    reading.end(Boolean(result?.status), result?.data);
    if (result?.status) show(result.data);
    else set(state.phase === 'ready' ? {} : { phase: 'failed' });
  }

  async function reload(identity: string, read: ReadRecord<Data>, options?: { marksStale: boolean }) {
    if (identity !== state.identity) return;
    latestRead = load(read, options);
    await latestRead;
  }

  return {
    initial,
    get: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    freshness,
    reload,

    reloadThen(identity: string, read: ReadRecord<Data>, next: () => void) {
      if (identity === state.identity) waitingForRead.push(next);
      return reload(identity, read);
    },

    open(identity: string, read: ReadRecord<Data>) {
      if (identity !== state.identity) {
        state = { ...initial, identity };
        waitingForRead = [];
      }
      return reload(identity, read, { marksStale: false });
    },

    replace(identity: string, data: Data) {
      if (identity !== state.identity) return;
      latestRequest += 1;
      latestRead = Promise.resolve();
      freshness.renew();
      show(data);
    },
  };
}
