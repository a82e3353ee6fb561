import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import { useSelectedStore } from '@/state/hooks';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { createPager, type PagerState } from './pager';

type Options = {
  /**
   * What is asked for beside the search and the page; a change asks anew. Entries are sent in this order:
   * name `search: undefined` here to give the search its place among them. The first page has no `page`
   * unless this names one.
   */
  query?: ListQuery;
  /** What else the rows depend on, such as an id in the path; another one asks anew. */
  key?: unknown;
  /** How a search text is sent, where that is not `search`. */
  searchBy?: (text: string) => ListQuery;
  /** Reads the list again each time its screen comes to the front. */
  reloadOnFocus?: boolean;
  /** Asks only while this holds, for lists that wait for a choice. */
  enabled?: boolean;
  /** A search leaves the total as it was: that of the whole list. */
  keepTotal?: boolean;
};

export type PagedList<Item> = PagerState<Item> & {
  search: string;
  /** Searches; an empty text brings the whole list back. */
  setSearch: (text: string) => void;
  total: number;
  /** Reads the first page again and keeps the rows until it is there. */
  refresh: () => void;
  /** Marks the list as out of date; it is read again once, when its screen is in front. */
  reload: () => void;
  retry: () => void;
  loadMore: () => void;
  change: (edit: (items: Item[]) => Item[]) => void;
};

const searchAsSuch = (search: string): ListQuery => ({ search });

/** A list of the service: its pages, its search, and the order of answers. */
export function usePagedList<Item>(
  action: (query: ListQuery) => Promise<ListResult<Item>>,
  { query = {}, key, searchBy = searchAsSuch, reloadOnFocus, enabled = true, keepTotal }: Options = {},
): PagedList<Item> {
  const [pager] = useState(() => createPager<Item>());
  const state = useSyncExternalStore(pager.subscribe, pager.get, pager.get);
  const [search, setSearch] = useState('');
  const [stale, setStale] = useState(0);
  const shop = useSelectedStore().url_id;
  const isFocused = useIsScreenFocused();

  // Whoever leads back to the list after a change says so with `reload`.
  const params = use(NavigationRouteContext)?.params as { reload?: unknown } | undefined;
  const [followed, setFollowed] = useState(params);
  if (followed !== params) {
    setFollowed(params);
    if (params?.reload === true) setStale(stale + 1);
  }

  async function fetchPage(page: number) {
    const { total } = pager.get().meta;
    const response = await action({ ...query, ...(search && searchBy(search)), ...(page > 1 && { page }) });
    return keepTotal && search ? { ...response, meta: { ...response.meta, total } } : response;
  }
  const load = (keepRows: boolean) => void pager.load(fetchPage, keepRows);
  const loadNow = useEffectEvent(load);

  const requestKey = JSON.stringify([query, key, search, shop, enabled]);
  const lastRequest = useRef({ requestKey: '', stale: 0 });
  useEffect(() => {
    if (!enabled || !isFocused) return;
    const last = lastRequest.current;
    const isNew = last.requestKey !== requestKey;
    if (!isNew && last.stale === stale && !reloadOnFocus) return;
    lastRequest.current = { requestKey, stale };
    loadNow(!isNew);
  }, [requestKey, stale, isFocused, enabled, reloadOnFocus]);

  return {
    ...state,
    search,
    setSearch: (text) => setSearch(text.trim()),
    // Some lists tell their total only as it is written: "1,523".
    total: Number(String(state.meta.total ?? state.meta.ftotal ?? state.items.length).replace(/\D/g, '')),
    refresh: () => load(true),
    retry: () => load(false),
    reload: () => setStale((count) => count + 1),
    // A covered list has no height, so it would reach its end again after every page.
    loadMore: () => void (isFocused && pager.loadMore(fetchPage)),
    change: pager.change,
  };
}
