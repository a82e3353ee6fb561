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
  /** Stands above the rows, with their number. */
  title?: string;
  read: (query: ListQuery) => Promise<ReadResult<Entry[]>>;
  sort: (body: { sorted_ids: { id?: Id }[] }, query: ListQuery) => Promise<{ status: boolean }>;
  onAdd: (reload: () => void) => void;
  addLabel: TextKey;
  children: (entry: Entry, handle: ReactElement | null, reload: () => void) => ReactNode;
};

/** A list that is read whole, in an order that the store sets by dragging. */
export function OrderedList<Entry extends { id: Id }>(props: OrderedListProps<Entry>) {
  const { title, read, sort, onAdd, addLabel, children } = props;
  const record = useRecord<Entry[]>(() => read({ ...ALL, page: 1 }));
  const rows = record.data ?? NONE;
  const reload = () => void record.reload();
  return (
    <SortScreen
      record={record}
      rows={rows}
      count={title && `${title} (${rows.length})`}
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={() => onAdd(reload)}
      addLabel={addLabel}
      onSave={async (sorted_ids) => {
        const { status } = await sort({ sorted_ids }, ALL);
        if (status) await record.reload();
      }}
    >
      {(entry, handle) => children(entry, handle, reload)}
    </SortScreen>
  );
}
