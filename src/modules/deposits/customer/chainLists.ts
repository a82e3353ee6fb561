import type { usePagedList } from '@/components/SharedComponents';

type List<Item> = ReturnType<typeof usePagedList<Item>>;

export const isAtEnd = ({ phase, meta }: Pick<List<unknown>, 'phase' | 'meta'>) =>
  phase === 'ready' && (meta.current_page ?? 1) >= (meta.last_page ?? 1);

/** Concatenates two paged lists: the second starts after the last page of the first. */
export function chainLists<Item>(first: List<Item>, second: List<Item>): List<Item> {
  if (!isAtEnd(first)) return first;
  const hasFailed = second.phase === 'failed';
  return {
    ...first,
    hasReloadFailed: first.hasReloadFailed || second.hasReloadFailed,
    // While the second list loads, it still holds the rows of its previous query.
    items: second.phase === 'ready' ? [...first.items, ...second.items] : first.items,
    more: hasFailed ? 'failed' : second.phase === 'loading' ? 'loading' : second.more,
    loadMore: hasFailed ? second.retry : second.loadMore,
    refresh: () => {
      first.refresh();
      second.refresh();
    },
  };
}
