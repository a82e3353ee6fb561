import type { ReactElement, ReactNode } from 'react';
import { IMG_NO_PRODUCT } from '@/assets/empty';
import { language, type TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { Id } from '@/state/records';
import type { ReadResult } from '../hooks/recordLoader';
import { useRecord } from '../hooks/useRecord';
import { SortScreen } from './SortScreen';

const ALL = { per_page: 1000 };
const NONE: never[] = [];

export type OrderedListProps<Entry> = {
  /** Shown above the rows, with their count. */
  title?: string;
  read: (query: ListQuery) => Promise<ReadResult<Entry[]>>;
  /** Sent with the read and the sort; by default page 1 of 1000 rows. */
  query?: ListQuery;
  /** Omit when the user may not reorder. */
  sort?: (body: { sorted_ids: { id?: Id }[] }, query: ListQuery) => Promise<{ status: boolean }>;
  onAdd?: (reload: () => void) => void;
  addLabel: TextKey;
  empty?: string;
  children: (entry: Entry, handle: ReactElement | null, reload: () => void) => ReactNode;
};

/** A `SortScreen` that loads all its rows in one request and saves their order. */
export function OrderedList<Entry extends { id: Id }>(props: OrderedListProps<Entry>) {
  const { title, read, query, sort, onAdd, addLabel, children } = props;
  const record = useRecord<Entry[]>(() => read(query ?? { ...ALL, page: 1 }));
  const rows = record.data ?? NONE;
  const reload = () => void record.reload();
  async function save(sorted_ids: { id?: Id }[]) {
    const result = await sort?.({ sorted_ids }, query ?? ALL);
    if (result?.status) await record.reload();
  }
  return (
    <SortScreen
      record={record}
      rows={rows}
      count={title && `${title} (${rows.length})`}
      empty={props.empty ?? language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={onAdd && (() => onAdd(reload))}
      addLabel={addLabel}
      onSave={sort && save}
    >
      {(entry, handle) => children(entry, handle, reload)}
    </SortScreen>
  );
}
