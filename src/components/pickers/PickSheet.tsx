import type { ReactNode } from 'react';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import { searchSheetProps } from './pickFrom';
import { SearchSheet } from './SearchSheet';
import { usePagedList } from '../lists/usePagedList';

type Props<Item> = {
  isVisible: boolean;
  /** Called with the picked record, or without one when dismissed. */
  onClose: (item?: Item) => void;
  action: (query: ListQuery) => Promise<ListResult<Item>>;
  query?: ListQuery;
  /** Shown when a search has no results. */
  empty?: string;
  children: (item: Item, pick: () => void) => ReactNode;
};

/** Searches a paged list and picks one record. Keeps its results and search text while closed. */
export function PickSheet<Item>({ isVisible, onClose, action, query, empty, children }: Props<Item>) {
  const list = usePagedList(action, { query });
  return (
    <SearchSheet
      {...searchSheetProps(list)}
      isVisible={isVisible}
      onClose={() => onClose()}
      data={list.items}
      empty={empty}
    >
      {(item) => children(item, () => onClose(item))}
    </SearchSheet>
  );
}
