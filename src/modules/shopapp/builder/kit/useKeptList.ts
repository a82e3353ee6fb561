import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/actions/ServiceFacade';
import { useOnce, useRecord, type PagedList } from '@/components/SharedComponents';

type Kept = RootState['mobilestore'];
type ListField = { [Field in keyof Kept]: Kept[Field] extends unknown[] ? Field : never }[keyof Kept];

const nothing = () => undefined;
const nameOf = (item: unknown) => String((item as { name?: string }).name ?? '');

/**
 * A list that the builder's screens share: what one of them saves, the others show. It comes whole, so a search
 * asks nobody.
 */
export function useKeptList<Item>(
  field: ListField,
  read: () => Promise<{ status: boolean; data: unknown }>,
): PagedList<Item> {
  const kept = useSelector((state: RootState) => state.mobilestore[field]) as unknown as Item[];
  const record = useRecord(read, { onFocus: true });
  const [refresh, isRefreshing] = useOnce(record.reload);
  const [search, setSearch] = useState('');
  const wanted = search.toLowerCase();
  const reload = () => void record.reload();
  return {
    phase: kept.length > 0 ? 'ready' : record.phase,
    items: wanted ? kept.filter((item) => nameOf(item).toLowerCase().includes(wanted)) : kept,
    meta: {},
    summary: {},
    total: kept.length,
    search,
    setSearch: (text) => setSearch(text.trim()),
    isRefreshing,
    refresh: () => void refresh(),
    reload,
    retry: reload,
    more: 'idle',
    loadMore: nothing,
    change: nothing,
  };
}
