import { createFreshness, FRESH, type Freshness } from '@/services/freshness';
import type { ListResult, PagingMeta } from '@/services/factories';
import { attempt } from '../hooks/recordLoader';

export type PagerState<Item> = Freshness & {
  /** "failed" only when there is nothing to show: a failed reload keeps the rows. */
  phase: 'loading' | 'ready' | 'failed';
  items: Item[];
  meta: PagingMeta;
  summary: Record<string, unknown>;
  isRefreshing: boolean;
  /** The state of the next page's request. */
  more: 'idle' | 'loading' | 'failed';
};

type ReadPage<Item> = (page: number) => Promise<ListResult<Item>>;

/** The paging state of one list. Responses to superseded requests are dropped. */
export function createPager<Item>() {
  let state: PagerState<Item> = {
    phase: 'loading',
    items: [],
    meta: {},
    summary: {},
    isRefreshing: false,
    more: 'idle',
    ...FRESH,
  };
  let latestRequest = 0;
  let waitingForRows: ((items: Item[]) => void)[] = [];
  const freshness = createFreshness();
  const listeners = new Set<() => void>();

  function set(change: Partial<PagerState<Item>>) {
    state = { ...state, ...change };
    state = { ...state, ...(state.phase === 'ready' ? freshness.get() : FRESH) };
    listeners.forEach((listener) => listener());
  }

  return {
    get: () => state,
    freshness,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Runs `next` with the rows of the next successful read. */
    afterRead: (next: (items: Item[]) => void) => void waitingForRows.push(next),

    /** Fetches the first page. With `keepRows` the old rows stay until it arrives. */
    async load(readPage: ReadPage<Item>, keepRows = false) {
      const request = ++latestRequest;
      const reading = freshness.read(() => attempt(() => readPage(1)));
      const keeps = keepRows && state.phase === 'ready';
      set({ phase: keeps ? 'ready' : 'loading', isRefreshing: keeps, more: 'idle' });
      const page = await reading.result;
      if (request !== latestRequest) return;
      reading.end(Boolean(page?.status));
      if (page?.status) {
        set({
          phase: 'ready',
          items: page.data,
          meta: page.meta,
          summary: page.summary,
          isRefreshing: false,
        });
        waitingForRows.splice(0).forEach((next) => next(page.data));
      } else if (keeps) set({ isRefreshing: false });
      else set({ phase: 'failed', items: [], meta: {}, summary: {}, isRefreshing: false });
    },

    async loadMore(readPage: ReadPage<Item>) {
      const { current_page = 1, last_page = 1 } = state.meta;
      if (state.phase !== 'ready' || state.more === 'loading' || current_page >= last_page) return;
      // The next page would be appended to rows that are about to be replaced.
      if (state.isRefreshing || state.isStale) return;
      const request = latestRequest;
      set({ more: 'loading' });
      const page = await attempt(() => readPage(current_page + 1));
      if (request !== latestRequest) return;
      set(
        page?.status
          ? { items: [...state.items, ...page.data], meta: page.meta, more: 'idle' }
          : { more: 'failed' },
      );
    },

    /** Updates the rows locally, without a request. */
    change: (edit: (items: Item[]) => Item[]) => set({ items: edit(state.items) }),
  };
}
