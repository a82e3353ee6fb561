import type { ListResult, PagingMeta } from '@/services/makers';

export type PagerState<Item> = {
  /** "failed" only when there is nothing to show: a failed reload keeps the rows. */
  phase: 'loading' | 'ready' | 'failed';
  items: Item[];
  meta: PagingMeta;
  summary: Record<string, unknown>;
  isRefreshing: boolean;
  /** The next page: none asked for, on its way, or failed. */
  more: 'idle' | 'loading' | 'failed';
};

type Ask<Item> = (page: number) => Promise<ListResult<Item>>;

/** The pages of one list. The answer to an older question never replaces that to a newer one. */
export function createPager<Item>() {
  let state: PagerState<Item> = {
    phase: 'loading',
    items: [],
    meta: {},
    summary: {},
    isRefreshing: false,
    more: 'idle',
  };
  let question = 0;
  const listeners = new Set<() => void>();

  function set(change: Partial<PagerState<Item>>) {
    state = { ...state, ...change };
    listeners.forEach((listener) => listener());
  }

  return {
    get: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Asks for the first page; with `keepRows` the old ones stay until it is there. */
    async load(ask: Ask<Item>, keepRows = false) {
      const mine = ++question;
      const keeps = keepRows && state.phase === 'ready';
      set({ phase: keeps ? 'ready' : 'loading', isRefreshing: keeps, more: 'idle' });
      const { status, data, meta, summary } = await ask(1);
      if (mine !== question) return;
      if (status) set({ phase: 'ready', items: data, meta, summary, isRefreshing: false });
      else if (keeps) set({ isRefreshing: false });
      else set({ phase: 'failed', items: [], meta: {}, summary: {}, isRefreshing: false });
    },

    async loadMore(ask: Ask<Item>) {
      const { current_page = 1, last_page = 1 } = state.meta;
      if (state.phase !== 'ready' || state.more === 'loading' || current_page >= last_page) return;
      const mine = question;
      set({ more: 'loading' });
      const { status, data, meta } = await ask(current_page + 1);
      if (mine !== question) return;
      set(status ? { items: [...state.items, ...data], meta, more: 'idle' } : { more: 'failed' });
    },

    /** Changes the rows in place, for what the user has just done to one of them. */
    change: (edit: (items: Item[]) => Item[]) => set({ items: edit(state.items) }),
  };
}
