import type { ListQuery } from '@/services/endpoint';
import type { ListResult, Prepared, ReadResult } from '@/services/factories';
import { useRecord } from '../hooks/useRecord';
import type { SortedId } from './order';
import { sorting } from './saveOrder';
import type { TreeNode } from './tree';

export type Sorting = { sorted_ids: SortedId[] };

const ALL = { per_page: 999 };
const NONE: never[] = [];

/** Loads a list or tree in one page, and saves its order. */
export function useSortedRecords<Row extends TreeNode>(
  read: (query: ListQuery) => Promise<ListResult<Row> | ReadResult<Row[]>>,
  sort: (body: Prepared<Sorting>, query: ListQuery) => Promise<{ status: boolean }>,
  [toRead, toSort]: readonly [ListQuery, ListQuery] = [ALL, ALL],
) {
  const record = useRecord<Row[]>(() => read(toRead));
  return {
    record,
    rows: record.data ?? NONE,
    saveOrder: sorting(
      (body: Prepared<Sorting>) => sort(body, toSort),
      () => read(toRead),
      (sorted_ids) => ({ sorted_ids }),
    ),
  };
}
