import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';
import type { PagedList } from './usePagedList';
import { usePicks } from './usePicks';

/** `usePicks` for rows that one write changes together, after which the list no longer has them. */
export function useBulkPicks<Item>(
  list: Pick<PagedList<Item>, 'reloadThen'>,
  max: number,
  idOf: (item: Item) => Id,
) {
  const picks = usePicks(max, idOf);
  const has = (rows: readonly Item[], row: Item) => rows.some((one) => sameId(idOf(one), idOf(row)));

  function untickGone(rows: Item[], before: Item[]) {
    // New rows at the top may have pushed as many off the end.
    const pushed = Math.max(
      0,
      rows.findIndex((row) => has(before, row)),
    );
    const gone = before.slice(0, before.length - pushed).filter((row) => !has(rows, row));
    picks.untick(gone.map(idOf));
  }

  return {
    ...picks,
    /** Unticks what the write has done. Of a write without an answer, only the list can tell. */
    settle({ status, isUncertain }: { status: boolean; isUncertain?: boolean }) {
      if (status) picks.setPicked([]);
      else if (isUncertain) list.reloadThen(untickGone);
    },
  };
}
