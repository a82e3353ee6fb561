import type { ReactNode } from 'react';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/makers';
import { SearchSheet } from '../inputs/SearchSheet';
import { usePagedList } from '../lists/usePagedList';

type Props<Item> = {
  isVisible: boolean;
  /** With the record that was picked, or with none. */
  onClose: (item?: Item) => void;
  action: (query: ListQuery) => Promise<ListResult<Item>>;
  query?: ListQuery;
  /** What a search without a result says. */
  empty?: string;
  /** Draws a row. */
  children: (item: Item, pick: () => void) => ReactNode;
};

/** Searches a list of the service and picks one record of it. It keeps its list and its search while it is closed. */
export function PickSheet<Item>({ isVisible, onClose, action, query, empty, children }: Props<Item>) {
  const list = usePagedList(action, { query });
  return (
    <SearchSheet
      isVisible={isVisible}
      onClose={() => onClose()}
      data={list.items}
      empty={empty}
      loading={list.phase === 'loading'}
      failed={list.phase === 'failed'}
      onRetry={list.retry}
      refreshing={list.isRefreshing}
      onRefresh={list.refresh}
      loadmore={list.more === 'loading'}
      onLoadMore={list.loadMore}
      onSearch={(_submitted, text) => list.setSearch(text)}
    >
      {(item) => children(item, () => onClose(item))}
    </SearchSheet>
  );
}
