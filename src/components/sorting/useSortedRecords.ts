import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import { useRecord } from '../hooks/useRecord';
import type { SortedId } from './order';

const ALL = { per_page: 999 };
const NONE: never[] = [];

/** Loads a list or tree in one page, and refetches it after its order is saved. */
export function useSortedRecords<Row>(
  read: (query: ListQuery) => Promise<ListResult<Row>>,
  sort: (body: { sorted_ids: SortedId[] }, query: ListQuery) => Promise<{ status: boolean }>,
) {
  const record = useRecord<Row[]>(() => read(ALL));
  return {
    record,
    rows: record.data ?? NONE,
    reload: () => void record.reload(),
    async saveOrder(sorted_ids: SortedId[]) {
      const { status } = await sort({ sorted_ids }, ALL);
      if (status) await record.reload();
    },
  };
}
