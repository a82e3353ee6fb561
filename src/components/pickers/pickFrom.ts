import type { PagedList } from '../lists/usePagedList';

/** The loading, search and paging props of a `SearchSheet` that shows a paged list. */
export const searchSheetProps = <Item>(list: PagedList<Item>) => ({
  loading: list.phase === 'loading',
  failed: list.phase === 'failed',
  onRetry: list.retry,
  refreshing: list.isRefreshing,
  onRefresh: list.refresh,
  searched: list.search,
  onSearch: (_submitted: boolean, text: string) => list.setSearch(text),
  loadmore: list.more === 'loading',
  onLoadMore: list.loadMore,
  moves: list.moves,
});

/** `InputList` props for picking from a paged list: `<InputList {...pickFrom(stores)} … />`. */
export const pickFrom = <Item extends object>(
  list: PagedList<Item>,
  textOf: (item: Item) => string = (item) => ('name' in item && item.name ? String(item.name) : ''),
) => ({
  ...searchSheetProps(list),
  search: true,
  data: list.items.map((item) => ({ ...item, value: textOf(item) })),
});
