import { useState } from 'react';
import { usePagedList, type PagedList } from '@/components/SharedComponents';

/** A list that comes whole and is searched by name here, as the service has no search for it. */
export function useSearchedList<Item extends { name: string | null }>(
  read: Parameters<typeof usePagedList<Item>>[0],
): PagedList<Item> {
  const list = usePagedList(read);
  const [search, setSearch] = useState('');
  const wanted = search.toLowerCase();
  return {
    ...list,
    search,
    setSearch: (text) => setSearch(text.trim()),
    items: list.items.filter(({ name }) => !wanted || name?.toLowerCase().includes(wanted)),
  };
}
