import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/actions/ServiceFacade';
import { useOnce, useRecord, type PagedList } from '@/components/SharedComponents';

type Kept = RootState['mobilestore'];
type ListField = { [Field in keyof Kept]: Kept[Field] extends unknown[] ? Field : never }[keyof Kept];

const nothing = () => undefined;
const nameOf = (item: unknown) => String((item as { name?: string }).name ?? '');

type Read = () => Promise<{ status: boolean; data: unknown }>;

/** Rows that the builder's screens share: what one of them saves, the others show. */
export function useKept<Item>(field: ListField, read: Read) {
  const rows = useSelector((state: RootState) => state.mobilestore[field]) as unknown as Item[];
  const { phase, data: _data, ...record } = useRecord(read, { onFocus: true });
  const hasReloadFailed = record.hasReloadFailed || (rows.length > 0 && phase === 'failed');
  return {
    rows,
    record: { ...record, phase: rows.length > 0 ? ('ready' as const) : phase, hasReloadFailed },
  };
}

/** The same as a list; the rows come whole, so a search asks nobody. */
export function useKeptList<Item>(field: ListField, read: Read): PagedList<Item> {
  const { rows, record } = useKept<Item>(field, read);
  const [refresh, isRefreshing] = useOnce(record.reload);
  const [search, setSearch] = useState('');
  const wanted = search.toLowerCase();
  const reload = () => void record.reload();
  return {
    phase: record.phase,
    isStale: record.isStale,
    hasReloadFailed: record.hasReloadFailed,
    items: wanted ? rows.filter((item) => nameOf(item).toLowerCase().includes(wanted)) : rows,
    meta: {},
    summary: {},
    total: rows.length,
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
